import { ActiveRouter } from '@/state/auth/types';
import { chooseScene, Scene } from './scene';

const calm = { mustUpdate: false, isOut: false };

test.each([
  ['a forced update comes before everything', { mustUpdate: true, isOut: true }, Scene.FORCE_UPDATE],
  ['an outage closes the app', { isOut: true, activeRouter: ActiveRouter.APP }, Scene.OUTAGE],
  ['a customer is in', { activeRouter: ActiveRouter.APP }, Scene.APP],
  ['a customer has to unlock', { activeRouter: ActiveRouter.AWAITING_REAUTH }, Scene.AWAITING_REAUTH],
  ['a guest is welcomed', { activeRouter: ActiveRouter.GUEST }, Scene.ONBOARDING],
  ['nothing is decided yet', {}, Scene.NONE],
])('%s', (_, situation, scene) => {
  expect(chooseScene({ ...calm, ...situation })).toBe(scene);
});
