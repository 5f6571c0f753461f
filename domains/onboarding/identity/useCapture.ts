import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { identityCapture } from '@/platform/identityCapture/identityCapture';
import { PermissionStatus } from '@/platform/permissionStatus';
import { permissions } from '@/platform/permissions';
import { closePages } from '@/platform/sdkPages/sdkPages';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { ddError } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useCountry } from '@/state/app/useCountry';
import { setIdvRequired } from '@/state/customer/actions';
import { fetchCheckApplicant } from '@/state/idv/actions';
import {
  idvApplicantIdSelector,
  idvOnfidoTokenSelector,
  idvWorkflowRunIdSelector,
} from '@/state/idv/selectors';
import { captureEnd } from './captureEnd';
import { errorMessages } from './messages';
import { useLeaveCheck } from './useLeaveCheck';

const FLOW = 'onfido_flow';

/**
 * Opens the camera pages whenever the screen comes to the front. If the customer leaves the screen, the pages close and
 * no check starts.
 */
export function useCapture() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { formatMessage } = useIntl();
  const { countryCode } = useCountry();
  const { docType } = useRouteParams<'OnfidoUploadPage'>();
  const capture = useStartCapture();
  const leave = useLeaveCheck();
  const workflowRunId = useSelector(idvWorkflowRunIdSelector);
  const applicantId = useSelector(idvApplicantIdSelector);

  const goOn = () => {
    const isAwaited = countryCode === CountryCode.US;
    navigation.navigate(isAwaited ? RouteNames.ONFIDO_HOLDING : RouteNames.ONFIDO_SUCCESS, { docType });
    mixpanelTrack(FLOW);
  };

  const handleFailure = (error: unknown) => {
    const message = error instanceof Error ? error.message : '';
    const end = captureEnd(message, workflowRunId !== undefined);
    if (end === 'done') goOn();
    else if (end === 'closed') {
      mixpanelTrack(`${FLOW}_closed`);
      navigation.goBack();
    } else {
      ddError('Onfido', {
        message: `Failed in Onfido SDK with error: ${message}`,
        error,
        context: { workflowRunId, applicantId },
      });
      mixpanelTrack(`${FLOW}_failed`, { error: message });
      toast.error(formatMessage(errorMessages.somethingWentWrong));
      leave();
    }
  };

  const begin = useEffectEvent(async (visit: AbortSignal) => {
    const camera = await permissions.checkCamera().catch(() => PermissionStatus.UNAVAILABLE);
    if (visit.aborted) return;
    // Replaces this screen: going back to it would lead to the page about the camera again.
    if (camera === PermissionStatus.BLOCKED)
      navigation.dispatch(StackActions.replace(RouteNames.ONFIDO_CAMERA_PERMISSION));
    else {
      mixpanelTrack('identity_verification_started');
      mixpanelTimeEvent(FLOW);
      capture().then(goOn, handleFailure);
    }
  });
  useEffect(() => {
    if (!isFocused) return;
    const visit = new AbortController();
    begin(visit.signal);
    return () => {
      visit.abort();
      closePages();
    };
  }, [isFocused]);
}

/** Gives a function that opens the SDK's pages and has the document checked, unless the provider's workflow does it. */
function useStartCapture() {
  const dispatch = useDispatch();
  const { docType = OnfidoDocumentType.DRIVING_LICENCE } = useRouteParams<'OnfidoUploadPage'>();
  const { alpha3Code: countryCode } = useCountry();
  const sdkToken = useSelector(idvOnfidoTokenSelector);
  const workflowRunId = useSelector(idvWorkflowRunIdSelector);

  return async () => {
    if (workflowRunId) {
      await identityCapture.start({ sdkToken, workflowRunId });
      return;
    }
    const photos = await identityCapture.start({
      sdkToken,
      flowSteps: {
        welcome: false,
        captureDocument: { docType, countryCode },
        captureFace: { type: 'PHOTO' },
      },
    });
    dispatch(setIdvRequired(false));
    dispatch(fetchCheckApplicant.start(photos));
  };
}
