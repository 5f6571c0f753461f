// Both let a browser take a whole list to the front without painting it anew.

/** For a view's `ref`. Otherwise no key, click or screen reader gets into it. */
export const reachableWhen = (isReachable: boolean) => (view: HTMLElement | null) => {
  if (view) view.inert = !isReachable;
};
export const layerStyle = () => ({ willChange: 'opacity' });
