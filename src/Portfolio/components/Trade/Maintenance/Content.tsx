/*
 * Explains that trading is paused, with a picture, a heading and a text chosen by the kind of
 * maintenance. The content component carries all of the wording, and the block wraps it in a
 * padded, rounded panel for use inside a screen. The content is exported by itself as well, so
 * that another container can supply its own frame and ask for the larger picture.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import picture from 'assets/images/trade/maintenance.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { MaintenanceType } from '../../../hooks/Trade/useMaintenance';
import { OrderlyLogo } from '../OrderlyLogo';

/**
 * The first description is cut in two because the logo is its subject: logo, "is currently
 * upgrading its", then "infrastructure. Please come back later". Change both halves together, or
 * the sentence falls apart.
 */
const messages = {
  title: {
    id: 'Portfolio.components.Trade.Maintenance.Content.title',
    defaultMessage: 'Trade under maintenance',
  },
  descriptionOrderly1: {
    id: 'Portfolio.components.Trade.Maintenance.Content.descriptionOrderly1',
    defaultMessage: 'is currently upgrading its',
  },
  descriptionOrderly2: {
    id: 'Portfolio.components.Trade.Maintenance.Content.descriptionOrderly2',
    defaultMessage: 'infrastructure. Please come back later',
  },
  descriptionInternal: {
    id: 'Portfolio.components.Trade.Maintenance.Content.descriptionInternal',
    defaultMessage: 'Trade feature temporarily unavailable for maintenance. Please come back later.',
  },
};

interface Props {
  /**
   * Picks the description. A value that matches neither case below leaves just the picture and the
   * heading.
   */
  type: MaintenanceType;
  /**
   * Changes nothing but the picture: 270 by 232 units instead of 160 by 138.
   */
  isLarge?: boolean;
}

/** Says who is at work, and that trading goes on later. */
export function MaintenanceContent({ type, isLarge = false }: Props) {
  return (
    <View style={styles.content}>
      <FastImage source={picture} aria-hidden style={isLarge ? styles.large : styles.small} />
      <TextStyles.TitleS role="heading" style={styles.text}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      {type === MaintenanceType.ORDERLY && (
        <View style={styles.sentence}>
          <OrderlyLogo />
          <TextStyles.Footnote>
            <FormattedMessage {...messages.descriptionOrderly1} />
          </TextStyles.Footnote>
          <TextStyles.Footnote style={styles.text}>
            <FormattedMessage {...messages.descriptionOrderly2} />
          </TextStyles.Footnote>
        </View>
      )}
      {type === MaintenanceType.INTERNAL && (
        <TextStyles.Footnote style={styles.text}>
          <FormattedMessage {...messages.descriptionInternal} />
        </TextStyles.Footnote>
      )}
    </View>
  );
}

/** Stands on the screen while trading rests. */
export const MaintenanceBlock = ({
  type,
  style,
}: {
  type: MaintenanceType;
  /**
   * Applied after the block's own style, so a caller can override its padding or colour.
   */
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.block, style]}>
    <MaintenanceContent type={type} />
  </View>
);

/**
 * The sentence is a wrapping row, so its logo and two texts move to a new line as whole pieces on
 * narrow screens.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rem(10) },
  small: { width: rem(160), height: rem(138) },
  large: { width: rem(270), height: rem(232) },
  text: { textAlign: 'center' },
  sentence: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: rem(4),
  },
  block: { padding: rem(20), borderRadius: rem(20), backgroundColor: Colors.white5 },
});
