import type { RootState } from '@/state/rootState';

export const coldStartNotificationSelector = (state: RootState) => state.notification.coldStartNotification;
