import { suspendingComponent } from '@/ui/suspendingComponent';

/** A screen whose module is loaded when it is first opened: `lazyScreen(() => import('…'), 'HelpScreen')` */
export const lazyScreen = suspendingComponent;
