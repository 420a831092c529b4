import { useFrameSize } from 'platform/frame';

/** How wide the phone is that the screens are drawn for. */
export const DESIGN_WIDTH = 375;

/** Whether the phone is too narrow for titles and buttons at their usual size. */
export const useIsNarrow = (neededWidth = DESIGN_WIDTH) => useFrameSize().width < neededWidth;
