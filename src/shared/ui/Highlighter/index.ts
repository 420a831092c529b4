export { getOnboardingFrameWith, type Highlight } from './frames';
export { Highlighter } from './Highlighter';
export { useHighlighter } from './HighlighterProvider';
