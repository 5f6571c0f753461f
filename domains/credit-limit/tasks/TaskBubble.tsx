import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import { APP_SCHEME } from '@/shared/config/appScheme';
import { openLink } from '@/shared/device/openLink';
import type { LimitBuilderTask } from '@/shared/domain/customerRecords';
import { TrackingDomain, TrackingEventType, TrackingFeature } from '@/shared/domain/tracking';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { StyledText } from '@/ui/text/StyledText';

interface TaskBubbleProps {
  task: LimitBuilderTask;
  completed: boolean;
}

/** An open task leads to where it can be done. */
export function TaskBubble({ task, completed }: TaskBubbleProps) {
  const code = task.code.toLowerCase();
  const start = () => {
    mixpanelTrack(`${TrackingFeature.LINE_BUILDER}_${code}`, {
      event_type: TrackingEventType.BUTTON_TAP,
      feature: TrackingFeature.LINE_BUILDER,
      domain: TrackingDomain.NEW_CUSTOMER,
      sub_feature: code,
    });
    openLink(`${APP_SCHEME}://${task.path}`);
  };
  return (
    <Bubble
      completed={completed}
      onPress={completed ? undefined : start}
      testID={completed ? 'complete-bubble' : 'incomplete-bubble'}
    >
      <Box expanded>
        <StyledText type="Headline">{task.title}</StyledText>
        <StyledText type="Caption">{task.description}</StyledText>
      </Box>
      {!completed && <Icon name="ChevronRight" size={14} color="forestGreen" testID="chevron-right" />}
    </Bubble>
  );
}

const Bubble = styled(SelectableBox).attrs({ horizontal: true, centered: true, p: 'm', gap: 8 })<{
  completed: boolean;
}>`
  border: 1px solid ${({ theme, completed }) => (completed ? theme.colors.mossGreen : theme.colors.lightGrey)};
  border-radius: 12px;
`;
