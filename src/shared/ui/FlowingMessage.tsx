import { useIntl, type MessageDescriptor } from 'react-intl';
import { PixelRatio } from 'react-native';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';

/**
 * A text with line breaks for the usual width. On a narrower phone, or in large letters, they would leave single words:
 * there it flows.
 */
export function FlowingMessage(message: MessageDescriptor) {
  const text = useIntl().formatMessage(message, { br: '\n' });
  return useIsNarrow() || PixelRatio.getFontScale() > 1 ? text.replaceAll('\n', ' ') : text;
}
