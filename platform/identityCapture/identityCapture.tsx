import { nanoid } from '@reduxjs/toolkit';
import { guarded } from '../guarded';
import { offerAtConsole, tell } from '../journal';
import { openPages } from '../sdkPages/sdkPages';
import type { OnfidoDocumentType } from './documentType';
import { IdentityCapturePages } from './IdentityCapturePages';

const SDK = 'identityCapture';

/** What is photographed is said by a workflow of the company's, or by the steps. */
export type CaptureConfiguration = { sdkToken: string } & (
  | { workflowRunId: string; flowSteps?: undefined }
  | {
      flowSteps: {
        welcome: false;
        /** With the country's ISO 3166-1 alpha-3 code. */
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
    /** Lasts as long as the customer takes. Fails with the message by which the app tells one end from another. */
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

/** The capture that is open ends, well or with this failure: `varbo.endCapture('Unexpected result Intent')` */
const endCapture = (failure?: string) => endOpenCapture(failure);

offerAtConsole({ endCapture });
