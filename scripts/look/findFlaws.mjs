/** Runs in the page. Names the texts, in view or not, that are cut, broken within a word, or show message syntax. */
export function findFlaws() {
  // Pixels by which edges may differ before that counts as a flaw, since layout yields fractions.
  // Heights and line tops get a multiple of it: 6 for clamped text, 8 for the rest.
  const SLACK = 2;
  const flaws = new Set();
  // A range gives the rectangles of the characters themselves, where the element's own box may be
  // wider or already clipped.
  const measure = (node, start, end) => {
    const range = document.createRange();
    range.setStart(node, start);
    range.setEnd(node, end);
    return range;
  };

  // Climbs from the text's element through its ancestors, as any of them may clip it. The climb
  // ends with false at the first one that scrolls, because what lies beyond its edge can be
  // scrolled into view.
  function isCut(element, box) {
    for (let frame = element; frame; frame = frame.parentElement) {
      const { overflowX, overflowY, textOverflow, webkitLineClamp } = getComputedStyle(frame);
      if (textOverflow === 'ellipsis' && frame.scrollWidth > frame.clientWidth) return true;
      if (webkitLineClamp !== 'none' && frame.scrollHeight > frame.clientHeight + 3 * SLACK) return true;
      if (overflowX === 'visible') continue;
      if (overflowX !== 'hidden') return false;
      const { left, right, top, bottom } = frame.getBoundingClientRect();
      // The edge must run through the text, with more than the slack on both sides. With an edge
      // at 300 and a slack of 2, a text from 250 to 320 is cut, while one from 305 to 340 lies
      // wholly outside and is not.
      const crosses = (edge, from, to, slack) => from < edge - slack && to > edge + slack;
      if ([left, right].some((edge) => crosses(edge, box.left, box.right, SLACK))) return true;
      if (overflowY !== 'hidden') return false;
      // The lower edge of the phone cuts whatever goes on below it.
      const edges = [top, bottom].filter((edge) => edge > 0 && edge < innerHeight - SLACK);
      if (edges.some((edge) => crosses(edge, box.top, box.bottom, 4 * SLACK))) return true;
    }
    return false;
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const { parentElement: element, data: text } = node;
    if (text.trim().length < 2 || element.closest('[aria-hidden=true]')) continue;
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const box = measure(node, 0, text.length).getBoundingClientRect();
    if (box.width === 0) continue;

    if (isCut(element, box)) flaws.add(`cut: ${text}`);
    if (/[{}]|<\/?\w+>|\bundefined\b|\bNaN\b/.test(text)) flaws.add(`raw: ${text}`);
    for (const { 0: word, index } of text.matchAll(/[\p{Script=Latin}\p{Script=Arabic}\d.,]{2,30}/gu)) {
      // A word on one line has rectangles with nearly the same top. Tops of 100 and 120 differ by
      // more than 8, so the word went on in a second line.
      const lines = [...measure(node, index, index + word.length).getClientRects()].map(({ top }) => top);
      if (Math.max(...lines) - Math.min(...lines) > 4 * SLACK) flaws.add(`broken: ${word}`);
    }
  }
  return [...flaws].map((flaw) => flaw.slice(0, 90));
}
