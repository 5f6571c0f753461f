import { navigationRef } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';

const STEPS: string[] = [RouteNames.PASSCODE_CREATE_MODAL, RouteNames.PASSCODE_SUCCESS];

/** What comes from outside must not take a customer away from choosing a passcode: it is opened after that. */
export const isChoosingPasscode = () =>
  navigationRef.getRootState()?.routes.some(({ name }) => STEPS.includes(name)) ?? false;
