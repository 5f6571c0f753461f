/** Letting go of what was dragged is no click on it. */
export function dropClick() {
  const clicking = new AbortController();
  const drop = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', drop, { capture: true, signal: clicking.signal });
  setTimeout(() => clicking.abort());
}
