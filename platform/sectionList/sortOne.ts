/**
 * Moves one of these siblings towards the given order, and tells whether there was one to move. It works outwards from
 * the one that has the focus, which a move would take away, or else from `kept`.
 */
export function sortOne(elements: Element[], kept?: Element): boolean {
  const focused = elements.find((element) => element.contains(document.activeElement));
  const from = elements.indexOf(focused ?? kept!);
  const isApart = (element: Element, at: number) =>
    at > 0 && element.previousElementSibling !== elements[at - 1];

  const below = elements.findIndex((element, at) => at > from && isApart(element, at));
  const above = elements.findLastIndex((element, at) => at <= from && isApart(element, at));
  if (below > 0) elements[below - 1]!.after(elements[below]!);
  else if (above > 0) elements[above]!.before(elements[above - 1]!);
  return below > 0 || above > 0;
}
