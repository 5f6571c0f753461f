import { useNavigation } from '@react-navigation/native';
import type { MessageDescriptor } from 'react-intl';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Icon } from '@/ui/icons/Icon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { TaskItemContainer } from './TaskItemContainer';

/** What analytics hears of a tap, in English everywhere. */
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
  /** Where the task is done. */
  route: keyof typeof TAPS;
  testID: string;
}

/** A task, with the way there as long as it is open. */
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
