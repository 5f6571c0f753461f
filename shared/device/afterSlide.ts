/** Longer than any screen slides, in milliseconds. */
const SLIDE = 800;
/** One frame moves an animation on by this many milliseconds at most, so a slide takes longer when frames come late. */
const FRAME_AT_MOST = 64;

/** Runs something once all screens have finished sliding in or out. Returns a function that cancels it. */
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
