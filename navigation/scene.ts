import { ActiveRouter } from '@/state/auth/types';

/** What the app as a whole shows. Each scene has a navigation of its own. */
export const Scene = {
  FORCE_UPDATE: 0,
  OUTAGE: 1,
  /** Welcome, sign-in and sign-up. */
  ONBOARDING: 2,
  /** Signed in and unlocked. */
  APP: 3,
  /** The lock screen. */
  AWAITING_REAUTH: 4,
  /** Nothing, until the session knows whether the customer is signed in. */
  NONE: 5,
} as const;
export type Scene = (typeof Scene)[keyof typeof Scene];

const ROUTER_SCENES: Record<ActiveRouter, Scene> = {
  [ActiveRouter.APP]: Scene.APP,
  [ActiveRouter.AWAITING_REAUTH]: Scene.AWAITING_REAUTH,
  [ActiveRouter.GUEST]: Scene.ONBOARDING,
};

interface Situation {
  mustUpdate: boolean;
  isOut: boolean;
  activeRouter?: ActiveRouter;
}

export function chooseScene({ mustUpdate, isOut, activeRouter }: Situation): Scene {
  if (mustUpdate) return Scene.FORCE_UPDATE;
  if (isOut) return Scene.OUTAGE;
  return activeRouter ? ROUTER_SCENES[activeRouter] : Scene.NONE;
}
