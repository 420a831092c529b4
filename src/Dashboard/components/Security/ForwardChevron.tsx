/*
 * Points a chevron left in right-to-left locales and right in the others.
 */
import { locales } from 'platform/locales';
import { Icon, IconType } from 'src/shared/design';

export const ForwardChevron = ({ color }: { color?: string }) => (
  <Icon type={locales.isRTL() ? IconType.CHEVERON_LEFT : IconType.CHEVERON_RIGHT} color={color} />
);
