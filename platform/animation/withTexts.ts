interface TextLayer {
  nm?: string;
  t?: { d: { k: { s: object }[] } };
}

/** The layers with the text of each named one replaced. */
export const withTexts = (layers: readonly object[], texts: Readonly<Record<string, string>>): object[] =>
  layers.map((layer: TextLayer) => {
    const text = texts[layer.nm ?? ''];
    if (!layer.t || text === undefined) return layer;
    const k = layer.t.d.k.map((key) => ({ ...key, s: { ...key.s, t: text } }));
    return { ...layer, t: { ...layer.t, d: { k } } };
  });
