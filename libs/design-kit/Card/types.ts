/*
 * Holds the contract between `Card`, its layouts and their shared picture: the layout props extend
 * the picture's props, so a layout can pass on what it doesn't use itself.
 */
import type { ReactElement, ReactNode } from 'react';

export const CardSize = { L: 'l', M: 'm', S: 's', XS: 'xs' } as const;
export type CardSize = (typeof CardSize)[keyof typeof CardSize];

export interface CardText {
  text: string;
  /** None and 0 mean the layout's own number. */
  numberOfLines?: number;
  color?: string;
}

export interface CardImageProps {
  tags: readonly ReactElement[];
  tagAlignment: 'flex-start' | 'flex-end' | 'space-between';
  /** Handed to `renderImage` as it is. */
  image?: unknown;
  /**
   * Should keep its identity between renders; a new function makes the memoized `CardImage` draw
   * again.
   */
  renderImage: (image: unknown) => ReactNode;
  imageOverlay?: ReactNode;
}

export interface CardLayoutProps extends CardImageProps {
  title?: CardText;
  subtitle?: CardText;
  footnote?: CardText;
  backgroundColor: string;
  renderFooter?: () => ReactNode;
}
