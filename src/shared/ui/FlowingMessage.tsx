import { useIntl, type MessageDescriptor } from 'react-intl';
import { getTextGrowth } from 'platform/textGrowth';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';

interface Props extends MessageDescriptor {
  values?: Record<string, string | undefined>;
}

/**
 * A text with line breaks for the usual width. On a narrower phone, or in large letters, they would leave single words:
 * there it flows.
 */
export function FlowingMessage({ values, ...message }: Props) {
  const text = useIntl().formatMessage(message, { br: '\n', ...values });
  return useIsNarrow() || getTextGrowth() > 1 ? text.replaceAll('\n', ' ') : text;
}
