/** Call it at the end of a drag: it swallows the click that a browser sends when the mouse is let go. */
export function dropClick() {
  const clicking = new AbortController();
  const drop = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', drop, { capture: true, signal: clicking.signal });
  setTimeout(() => clicking.abort());
}
