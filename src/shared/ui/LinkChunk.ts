import { TextStyles } from 'src/shared/design';
import { chunk } from './chunk';

/** The part of a failure's text that a tap on its toast acts on. */
export const LinkChunk = chunk(TextStyles.Footnote, { textDecorationLine: 'underline' });
