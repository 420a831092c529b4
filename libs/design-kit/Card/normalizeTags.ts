import { cloneElement, type ReactElement } from 'react';

/** A card alone decides how its tags are laid out: styles that they bring along are dropped. */
export const normalizeTags = (tags: readonly ReactElement[]): ReactElement[] =>
  tags.map((tag, index) => cloneElement(tag as ReactElement<{ style?: object }>, { key: index, style: {} }));
