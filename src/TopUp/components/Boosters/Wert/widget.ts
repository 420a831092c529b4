import { safeJsonCast } from 'src/utils/safeJsonCast';

const MAX_TEXT_LENGTH = 40;

interface Extra {
  item_info?: Partial<Record<string, string>>;
}

export interface WidgetOptions {
  partner_id?: string | number;
  /** Takes the place of the network's. */
  origin?: string;
  /** Too much for the address: the page gets it in a message. */
  extra?: Extra;
  [parameter: string]: unknown;
}

const MESSAGE_TYPES = [
  'loaded',
  'payment-status',
  'position',
  'close',
  'rate-update',
  'error',
  '3ds-start',
  '3ds-end',
] as const;

export interface WidgetMessage {
  type: (typeof MESSAGE_TYPES)[number];
  data?: { status?: string; step?: string };
}

/** Nothing for what the widget doesn't say, such as the echo of the app's own messages. */
export function readMessage(text: string): WidgetMessage | undefined {
  const message = safeJsonCast<WidgetMessage>(text);
  return message && MESSAGE_TYPES.includes(message.type) ? message : undefined;
}

export function getSourceUri(origin: string, options: WidgetOptions | undefined): string | undefined {
  if (!options) return undefined;
  const fields: WidgetOptions = {
    ...options,
    widget_layout_mode: 'Modal',
    ...(options.extra && { await_data: true }),
  };
  const query = Object.entries(fields)
    .filter(([name]) => name !== 'origin' && name !== 'partner_id')
    .filter(([, value]) => value !== undefined && typeof value !== 'object')
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return `${origin}/${encodeURIComponent(options.partner_id ?? '')}/widget?${query.join('&')}`;
}

/** The widget takes no longer names. */
export function getExtra(extra: Extra | undefined): Extra | undefined {
  if (!extra) return undefined;
  const { name, category } = extra.item_info ?? {};
  return {
    ...extra,
    item_info: {
      ...extra.item_info,
      name: name?.slice(0, MAX_TEXT_LENGTH),
      category: category?.slice(0, MAX_TEXT_LENGTH),
    },
  };
}
