import { useFrameSize } from 'platform/frame';

/** Whether the phone is too narrow for titles and buttons at their usual size. */
export const useIsNarrow = () => useFrameSize().width < 375;
