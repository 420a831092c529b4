/** Called as a drag ends, so that it doesn't also press the button on which it began. */
export type IgnoreClickAfterDrag = () => void;
