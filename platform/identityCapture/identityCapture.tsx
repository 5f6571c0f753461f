import { nanoid } from '@reduxjs/toolkit';
import { guarded } from '../guarded';
import { offerAtConsole, tell } from '../journal';
import { openPages } from '../sdkPages/sdkPages';
import type { OnfidoDocumentType } from './documentType';
import { IdentityCapturePages } from './IdentityCapturePages';

const SDK = 'identityCapture';

/** Either a workflow of the company that checks identities decides what is photographed, or `flowSteps` does. */
export type CaptureConfiguration = { sdkToken: string } & (
  | { workflowRunId: string; flowSteps?: undefined }
  | {
      flowSteps: {
        welcome: false;
        /** `countryCode` is the country's ISO 3166-1 alpha-3 code, such as "GBR". */
        captureDocument: { docType: OnfidoDocumentType; countryCode: string };
        captureFace: { type: 'PHOTO' };
      };
    }
);

interface CaptureResult {
  document: { front: { id: string } };
}

let endOpenCapture: (failure?: string) => void = () => {};

export const identityCapture = guarded(
  SDK,
  {
    /** Lasts as long as the customer takes. If it fails, the error's message tells the app how the capture ended. */
    async start(configuration: CaptureConfiguration): Promise<CaptureResult> {
      tell(SDK, 'start', configuration);
      if (!configuration.sdkToken) throw new Error('Token is missing');
      return new Promise((resolve, reject) =>
        openPages((leave) => {
          endOpenCapture = (failure) =>
            leave(() =>
              failure ? reject(new Error(failure)) : resolve({ document: { front: { id: nanoid() } } }),
            );
          return (
            <IdentityCapturePages
              docType={configuration.flowSteps?.captureDocument.docType}
              onDone={() => endOpenCapture()}
              onClose={() => endOpenCapture('User canceled flow.')}
            />
          );
        }),
      );
    },
  },
  ['start'],
);

/** Ends the open capture, with a failure if one is given: `varbo.endCapture('Unexpected result Intent')` */
const endCapture = (failure?: string) => endOpenCapture(failure);

offerAtConsole({ endCapture });
