/**
 * A browser tells each frame the time at which it was due. While the page is busy that is long past: a motion that has
 * begun meanwhile would be drawn as it was before its start, and some easings leap far ahead there. So no frame is older
 * than the request for it.
 */
export function installFrameTimes(): void {
  const request = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (draw) => {
    const askedAt = performance.now();
    return request((due) => draw(Math.max(due, askedAt)));
  };
}
