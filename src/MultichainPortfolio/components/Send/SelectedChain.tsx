/*
 * A chip with a network's icon and name, which is a button only as long as there is something to
 * choose. The one flag hasChoices governs the role, the press and the chevron together, so the
 * chip never looks pressable when it is not.
 */
import { StyleSheet, TouchableOpacity, type ViewProps } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { NetworkRecord } from '../../store/records';

/**
 * onLayout reports the chip's own place and size to the parent, and style is applied last, so it
 * wins over the chip's look.
 */
interface Props extends Pick<ViewProps, 'onLayout' | 'style'> {
  /**
   * Its name is shown without ' TESTNET': 'SEPOLIA TESTNET' becomes 'SEPOLIA'. The match is
   * case-sensitive.
   */
  network: NetworkRecord;
  /** Without choices it only tells the network. */
  hasChoices?: boolean;
  /**
   * Not called while hasChoices is false.
   */
  onPress: () => void;
}

/** The network that a transfer goes to. */
export const SelectedChain = ({ network, hasChoices = true, onPress, onLayout, style }: Props) => (
  <TouchableOpacity
    role={hasChoices ? 'button' : undefined}
    activeOpacity={0.7}
    disabled={!hasChoices}
    onPress={onPress}
    onLayout={onLayout}
    style={[styles.chip, style]}
  >
    <FastImage source={{ uri: network.icon_thumb_url }} resizeMode="contain" style={styles.icon} />
    <FittedLine as={TextStyles.CalloutM}>{network.name.replace(' TESTNET', '')}</FittedLine>
    {hasChoices && <Icon type={IconType.CHEVERON_DOWN} />}
  </TouchableOpacity>
);

/**
 * A long name cannot push the chip beyond its parent's width.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    maxWidth: '100%',
    minHeight: rem(44),
    paddingVertical: rem(4),
    paddingHorizontal: rem(10),
    borderWidth: 1,
    borderRadius: rem(14),
    borderColor: Colors.white10,
    backgroundColor: '#33205C',
  },
  icon: { width: rem(24), height: rem(24), borderRadius: rem(12) },
});
