import { useNavigation } from '@react-navigation/native';
import type { MessageDescriptor } from 'react-intl';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Icon } from '@/ui/icons/Icon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { TaskItemContainer } from './TaskItemContainer';

/** The event that a tap on each task sends to analytics, with a button text that doesn't depend on the language. */
const TAPS = {
  [RouteNames.SEND_EMAIL_VERIFICATION]: [TrackingContext.OUTSTANDING_TASKS_VERIFY_EMAIL, 'Verify your Email'],
  [RouteNames.DEBIT_CARD_EDUCATION]: [
    TrackingContext.OUTSTANDING_TASKS_ADD_DEBIT_CARD,
    'Add your debit card',
  ],
  [RouteNames.ONFIDO]: [TrackingContext.OUTSTANDING_TASKS_VERIFY_ID, 'Verify your ID'],
} as const;

interface TaskItemProps {
  completed: boolean;
  requiredTitle: MessageDescriptor;
  completedTitle: MessageDescriptor;
  /** The screen on which the customer does the task. */
  route: keyof typeof TAPS;
  testID: string;
}

/** A task in the list. A tap opens its screen, unless the task is done. */
export function TaskItem({ completed, requiredTitle, completedTitle, route, testID }: TaskItemProps) {
  const { navigate } = useNavigation();
  const open = () => {
    const [event, buttonText] = TAPS[route];
    mixpanelTrack(event, {
      event_type: TrackingEventType.BUTTON_TAP,
      button_text: buttonText,
      screen_name: TrackingScreenName.OUTSTANDING_TASKS,
    });
    // Skips the welcome page of the identity check: the list has said the same already.
    if (route === RouteNames.ONFIDO) navigate(route, { screen: RouteNames.ONFIDO_DOCUMENT });
    else navigate(route);
  };

  return (
    <TaskItemContainer completed={completed} onPress={completed ? undefined : open} testID={testID}>
      {completed && <Icon name="CheckMarkCircleOutline" size={24} color="green" colorMode="light" />}
      <FormattedMessage {...(completed ? completedTitle : requiredTitle)} type="BodyBold" expanded />
      {!completed && <Icon name="ChevronRight" width={8} height={14} color="darkGrey" />}
    </TaskItemContainer>
  );
}
