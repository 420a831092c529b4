import { TextStyles } from './TextStyles';

export const LinkSize = { SMALL: 'small', BIG: 'big' } as const;
export type LinkSize = (typeof LinkSize)[keyof typeof LinkSize];

interface LinkProps {
  size?: LinkSize;
  color?: string;
  children?: string;
}

/** Text that looks like a link. Whoever wants it pressed puts it into a pressable view. */
export function Link({ size = LinkSize.BIG, color, children }: LinkProps) {
  const Style = size === LinkSize.SMALL ? TextStyles.CalloutM : TextStyles.CalloutL;
  return <Style style={color ? { color } : undefined}>{children}</Style>;
}
