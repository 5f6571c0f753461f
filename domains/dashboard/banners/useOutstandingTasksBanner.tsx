import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import { cardCta, trackBanner } from '@/ui/banners/bannerEvents';
import { DarkBanner } from '@/ui/banners/DarkBanner';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { outstandingTasksMessages as messages } from './messages';

export function useOutstandingTasksBanner(hideOutstandingTasks = false): DashboardBanner | undefined {
  const { tasks, presentTasks } = useOutstandingTasks({ sourceScreen: RouteNames.DASHBOARD });
  if (tasks.length === 0 || hideOutstandingTasks) return;

  const addNow = () => {
    presentTasks();
    trackBanner(TrackingContext.BANNER_OUTSTANDING_TASKS);
  };
  const banner = (
    <DarkBanner
      iconName="ExclamationMarkCircle"
      title={messages.almostThere}
      description={messages.needMoreInfo}
      ctaProps={{
        title: messages.addNow,
        onPress: addNow,
        tracking: cardCta('Almost there!', 'We need a bit more info before you shop.', 'Update now'),
        testID: 'btn-present-outstanding-tasks',
      }}
      testID="outstanding-tasks-banner"
    />
  );
  return { Component: () => banner, blockScreen: true };
}
