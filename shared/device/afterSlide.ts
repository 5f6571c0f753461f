/** Longer than any screen slides, in milliseconds. */
const SLIDE = 800;
/** One frame takes an animation no further. On a busy phone, which draws fewer of them, it lasts longer. */
const FRAME_AT_MOST = 64;

/** For what must not happen while screens slide in or out. The answer calls it off. */
export function afterSlide(run: () => void): () => void {
  let left = SLIDE;
  let last = performance.now();
  let frame = requestAnimationFrame(function count(now) {
    left -= Math.min(now - last, FRAME_AT_MOST);
    last = now;
    if (left > 0) frame = requestAnimationFrame(count);
    else run();
  });
  return () => cancelAnimationFrame(frame);
}
