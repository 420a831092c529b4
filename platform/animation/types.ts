import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation. Shared by every view that plays it and never changed. */
export interface AnimationDocument {
  readonly v: string;
  /** Frames per second. */
  readonly fr: number;
  /** A play runs from this frame ... */
  readonly ip: number;
  /** ... towards this one, which is never shown. */
  readonly op: number;
  readonly w: number;
  readonly h: number;
  readonly nm: string;
  readonly assets: readonly AnimationAsset[];
  readonly layers: readonly object[];
  /** The fonts of its texts, by the names under which the app has loaded them. */
  readonly fonts?: { readonly list: readonly object[] };
}

export type AnimationAsset =
  | { readonly id: string; readonly layers: readonly object[] }
  | {
      readonly id: string;
      readonly w: number;
      readonly h: number;
      readonly u: string;
      readonly p: string;
      readonly e: 0 | 1;
    };

/** The bundler's handle of each picture of an image folder, by file name. */
export type ImageFolder = Readonly<Record<string, number>>;

/** The thing itself, or a function with a lasting identity that loads it at first use. */
export type Lazily<T> = T | (() => Promise<T>);

export interface ColorFilter {
  /** Names joined by ".": a layer, then items within it. One that names nothing changes nothing. */
  keypath: string;
  color: string;
}

export interface AnimationProps {
  source: Lazily<AnimationDocument>;
  /** Where the document's pictures are found. */
  images?: Lazily<ImageFolder>;
  /** Starts when shown; otherwise the view waits on its first frame. */
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** Shows one still moment, from 0 to 1, in place of playing. */
  progress?: number;
  /** "contain" (the default) shows the whole canvas; "cover" fills the box and crops what lies outside. */
  fit?: 'contain' | 'cover';
  colorFilters?: readonly ColorFilter[];
  /** What text layers say in place of their own text, by their names. */
  texts?: Readonly<Record<string, string>>;
  /** The first frame is there. In a browser the player may come long after the view, or never. */
  onDrawn?: () => void;
  /** A single play has reached its end. A reset or a removal reports nothing. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<AnimationHandle>;
}

export interface AnimationHandle {
  /** Starts from the first frame again, or plays only the given frames. */
  play(from?: number, to?: number): void;
  pause(): void;
  resume(): void;
  /** Stops and returns to the first frame. */
  reset(): void;
}
