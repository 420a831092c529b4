export { ProgressBar } from './ProgressBar';
export { ProgressBarType, type ProgressBarIconProps, type ProgressBarProps } from './types';
