/*
 * Gives the empty category cards their common layout: a pill on top, a rate with its lead-in in
 * the middle and a footer below, beside an icon at the end edge. CategoryEmpty and StepperEmpty
 * fill the slots, and only the icon is looked up here, from Config.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { falling, looks } from '../../../shared/looks';
import { JarProductCategory } from '../../../../model/records';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Config } from '../constants';

interface Props {
  category: JarProductCategory;
  pill: ReactNode;
  /** What stands above the rate. */
  children: ReactNode;
  /**
   * Set on a single FittedLine as a headline, so pass text rather than a block of views.
   */
  rate: ReactNode;
  footer: ReactNode;
  /**
   * Applied after the aspect ratio, so it can override it. CategoryEmpty uses it to mirror the
   * icon.
   */
  iconStyle?: StyleProp<ViewStyle>;
}

/** The face of a category in which the user has no active jar. */
export function Offer({ category, pill, children, rate, footer, iconStyle }: Props) {
  const { icon, iconRatio } = Config[category];
  return (
    <LinearGradient colors={[Colors.white10, Colors.white5]} {...falling} style={styles.ground}>
      <View style={styles.band}>
        <View style={[{ aspectRatio: iconRatio }, iconStyle]}>
          <FastImage source={icon} style={looks.fill} />
        </View>
      </View>
      {pill}
      <View style={styles.rate}>
        {children}
        <FittedLine as={TextStyles.SecondaryHeadline}>{rate}</FittedLine>
      </View>
      {footer}
    </LinearGradient>
  );
}

/**
 * A plain constant object, so that it can be spread into another style sheet with its literal
 * types kept. CategoryEmpty reads it while its module loads, so a circular import could find it
 * unset.
 */
export const pillStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: rem(4),
  paddingHorizontal: rem(10),
  paddingVertical: rem(3),
  borderRadius: rem(12),
} as const;

/**
 * The band is out of the flow, so the spare height is shared out between pill, rate and footer
 * alone. The rate's end margin of 24% makes room for the icon. A band 44 wide makes an icon of
 * ratio 55 / 82 about 65.6 high.
 */
const styles = StyleSheet.create({
  ground: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(8),
    paddingVertical: rem(14),
    paddingHorizontal: rem(6),
  },
  band: { position: 'absolute', top: 0, bottom: 0, end: 0, width: '30%', justifyContent: 'center' },
  rate: { alignSelf: 'stretch', alignItems: 'center', marginEnd: '24%' },
});
