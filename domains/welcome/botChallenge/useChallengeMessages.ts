import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { z } from 'zod';
import { mixpanelTrack } from '@/services/analytics';
import { ddError, ddInfo, ddWarn } from '@/services/logging';
import { withoutSecrets } from '@/services/withoutSecrets';
import { toast } from '@/shared/device/toast';
import { setArkoseChallenge, setArkoseReset, setArkoseToken } from '@/state/signUp/actions';
import { signUpArkoseChallengeSelector } from '@/state/signUp/selectors';
import { messages } from './messages';

const messageSchema = z.object({
  callback: z.string(),
  token: z.string().default(''),
  response: z.record(z.string(), z.unknown()).catch(({ value }) => ({ response: value })),
});
type ChallengeMessage = z.infer<typeof messageSchema>;

/** Gives a function that handles each text that the challenge's page posts. */
export function useChallengeMessages(onError: () => void) {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const isChallenged = useSelector(signUpArkoseChallengeSelector);

  const handlers: Record<string, (message: ChallengeMessage) => void> = {
    onCompleted({ token }) {
      ddInfo('Arkose: onCompleted');
      dispatch(setArkoseToken(token));
      ddInfo('Arkose: token received');
      if (!isChallenged) return;
      dispatch(setArkoseChallenge(false));
      mixpanelTrack('arkose_challenge_completed');
    },
    onShown() {
      ddInfo('Arkose: onShown');
      dispatch(setArkoseChallenge(true));
      mixpanelTrack('arkose_challenge_issued');
    },
    onSuppress() {
      ddInfo('Arkose: onSuppress');
      mixpanelTrack('arkose_challenge_skipped');
    },
    onError({ response }) {
      const error = new Error('Arkose SDK Error');
      ddError(`Arkose: onError :: ${describe(response)}`, { error, context: response });
      toast.error(formatMessage(messages.error));
      dispatch(setArkoseReset());
      mixpanelTrack('arkose_challenge_error');
      onError();
    },
    onFailed({ response }) {
      ddWarn(`Arkose: onFailed :: ${describe(response)}`);
      mixpanelTrack('arkose_challenge_failed');
    },
  };

  return (text: string) => {
    const message = readMessage(text);
    if (!message) return;
    const handle = handlers[message.callback];
    if (handle) handle(message);
    else ddInfo(`Arkose: ${message.callback}`);
  };
}

/** Gives nothing if the text isn't a message of the challenge: the vendor's script can post what it likes. */
function readMessage(text: string): ChallengeMessage | undefined {
  try {
    return messageSchema.parse(JSON.parse(text));
  } catch {
    return undefined;
  }
}

const describe = (response: ChallengeMessage['response']) => JSON.stringify(withoutSecrets(response));
