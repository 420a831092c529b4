/** Under this name the server remembers that the introduction was seen. */
export const ROZIV_AI_FEATURE_NAME = 'roziv_ai';
