export { getOnboardingFrameWith, getScrollOffsetFor, measureLayout, type Highlight } from './frames';
export { Highlighter } from './Highlighter';
export { HighlighterProvider, useHighlighter, type HighlighterFrame } from './HighlighterProvider';
