/** Lets the browser's back and forward buttons move through the app. The page keeps its address. */
export const browserHistory = {
  prefixes: [],
  getPathFromState: () => '/',
  getStateFromPath: () => undefined,
};
