import type { FieldErrors } from 'react-hook-form';
import { createIntl } from 'react-intl';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { useWhen } from '@/ui/hooks/useWhen';
import { messages } from './messages';
import type { SignUpFields } from './signUpSchema';

/** Analytics reads the errors in English, whatever the customer reads. */
const english = createIntl({ locale: 'en', defaultLocale: 'en' });

/** Tells analytics of the form's errors, each time that they change. */
export function useErrorEvents(errors: FieldErrors<SignUpFields>, place: object) {
  const brokenRules = Object.values(errors)
    .map((error) => error.message)
    .join();

  useWhen(brokenRules, () => {
    for (const error of Object.values(errors)) {
      const message = errorMessageOf(messages, error);
      mixpanelTrack(TrackingContext.ACCOUNT_CREATION_CREATE_ACCOUNT_ERROR, {
        ...place,
        event_type: TrackingEventType.ERROR,
        error_message: message && english.formatMessage(message),
      });
    }
  });
}
