/**
 * Runs in the page, before the app. Shows texts as a phone does whose owner has chosen large ones. Browsers don't pass
 * that choice on to the toolkit, so its style rules and the two props that limit it are read here.
 */
export function enlargeTexts() {
  const GROWTH = 1.3;
  const SIZES = /\b(font|font-size|line-height):\s*([\d.]+)px/g;
  // The page is still empty now.
  document.addEventListener('readystatechange', () => {
    document.documentElement.style.fontSize = `${16 * GROWTH}px`;
  });
  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    const grown = rule.replace(SIZES, `$1:calc($2px * var(--growth, ${GROWTH}))`);
    return insertRule.call(this, grown, index);
  };

  for (const method of ['appendChild', 'insertBefore']) {
    const add = Node.prototype[method];
    Node.prototype[method] = function (node, ...others) {
      const limit = findLimit(node);
      if (limit) node.style?.setProperty('--growth', Math.min(GROWTH, limit));
      return add.call(this, node, ...others);
    };
  }

  /** How much the component that drew this element lets its text grow. */
  function findLimit(node) {
    const key = Object.keys(node).find((name) => name.startsWith('__reactFiber$'));
    let component = node[key]?.return;
    for (; component && typeof component.type !== 'string'; component = component.return) {
      const { allowFontScaling, maxFontSizeMultiplier } = component.memoizedProps ?? {};
      if (allowFontScaling === false) return 1;
      if (maxFontSizeMultiplier) return maxFontSizeMultiplier;
    }
    return undefined;
  }
}
