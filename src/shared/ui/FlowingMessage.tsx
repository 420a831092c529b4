import { useIntl, type MessageDescriptor } from 'react-intl';
import { getTextGrowth } from 'platform/textGrowth';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';

interface Props extends MessageDescriptor {
  values?: Record<string, string | undefined>;
}

/** Without breaks of its own. Two short words at its end stay together, so that the last isn't left alone. */
const flow = (text: string) => text.replaceAll('\n', ' ').replace(/ ([^ ]{1,8}) ([^ ]{1,8})$/, ' $1\u00a0$2');

/**
 * A text with line breaks for the usual width. On a narrower phone, or in large letters, they would leave single words:
 * there it flows.
 */
export function FlowingMessage({ values, ...message }: Props) {
  const text = useIntl().formatMessage(message, { br: '\n', ...values });
  return useIsNarrow() || getTextGrowth() > 1 ? flow(text) : text;
}
