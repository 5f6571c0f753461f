import { ActiveRouter } from '@/state/auth/types';
import { chooseScene, Scene } from './scene';

const calm = { mustUpdate: false, isOut: false };

test.each([
  ['a forced update comes before an outage', { mustUpdate: true, isOut: true }, Scene.FORCE_UPDATE],
  ['an outage comes before the app', { isOut: true, activeRouter: ActiveRouter.APP }, Scene.OUTAGE],
  ['a signed-in customer sees the app', { activeRouter: ActiveRouter.APP }, Scene.APP],
  ['a locked customer sees the lock', { activeRouter: ActiveRouter.AWAITING_REAUTH }, Scene.AWAITING_REAUTH],
  ['a guest sees the onboarding', { activeRouter: ActiveRouter.GUEST }, Scene.ONBOARDING],
  ['no scene shows until the session has chosen one', {}, Scene.NONE],
])('%s', (_, situation, scene) => {
  expect(chooseScene({ ...calm, ...situation })).toBe(scene);
});
