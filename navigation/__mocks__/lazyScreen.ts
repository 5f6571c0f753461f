import { PlaceholderScreen } from '../PlaceholderScreen';

/** Tests of the navigation don't load the screens. */
export const lazyScreen = () => Object.assign(() => PlaceholderScreen({}), { preload: async () => {} });
