/**
 * The faces on offer; a source is looked up by these values.
 */
export const AnimatedEmojiType = {
  HEART_EYES: 'heart_eyes',
  MEH: 'meh',
  SAD: 'sad',
  COOL: 'cool',
} as const;
export type AnimatedEmojiType = (typeof AnimatedEmojiType)[keyof typeof AnimatedEmojiType];
