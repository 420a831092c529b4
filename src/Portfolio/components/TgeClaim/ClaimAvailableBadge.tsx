/*
 * Shows a badge while `useTgeClaim` says that something can be claimed, and nothing otherwise.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Badge } from 'src/Dashboard/components/Dashboard/Badge';
import { useTgeClaim } from '../../hooks/TgeClaim/useTgeClaim';

const messages = {
  badge: { id: 'Portfolio.components.TgeClaim.ClaimAvailableBadge.badge', defaultMessage: 'Claim available' },
};

export const ClaimAvailableBadge = ({ style }: { style?: StyleProp<ViewStyle> }) =>
  useTgeClaim().canClaim ? <Badge message={messages.badge} style={style} /> : null;
