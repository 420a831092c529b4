/*
 * Shows an amount of ROZIV in a bordered box, in a fuller form before the claim and a terse one
 * after it. `small` drops the title and the footer, and `stretched` lets the box grow with its
 * column. `BottomSheetContent` uses the stretched form with a coin above the amount, and `Success`
 * the small one.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { withDecimalSign } from 'src/utils/getDecimalSign';

/**
 * The value is put into the message as text, so a translation can move the currency sign to the
 * other side of it.
 */
const messages = {
  title: { id: 'Portfolio.components.TgeClaim.Allocation.title', defaultMessage: 'Your allocation' },
  amount: { id: 'Portfolio.components.TgeClaim.Allocation.amount', defaultMessage: '{roziv}{value}' },
  footerTitle: {
    id: 'Portfolio.components.TgeClaim.Allocation.footerTitle',
    defaultMessage: 'Claim your $ROZIV from TGE by 13 October',
  },
  footerSubtitle: {
    id: 'Portfolio.components.TgeClaim.Allocation.footerSubtitle',
    defaultMessage: 'Thank you for your participation!',
  },
};

interface Props {
  /**
   * A decimal amount as a string. It is not parsed to a number here; `withDecimalSign` gets it
   * together with the locale.
   */
  value: string;
  /** Shows the amount without words. */
  small?: boolean;
  /** Fills its column. */
  stretched?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands above the amount. */
  children?: ReactNode;
}

/**
 * The two flags work together on the text style too: only small and stretched at once gives
 * `TitleM`, any other pairing gives `SecondaryHeadline`. `style` goes last on the outer box and so
 * beats its defaults.
 */
export function Allocation({ value, small = false, stretched = false, style, children }: Props) {
  const intl = useIntl();
  return (
    <View style={[styles.box, stretched && styles.stretched, style]}>
      <View style={[styles.panel, stretched && styles.stretched]}>
        {children}
        {!small && (
          <TextStyles.BodyM style={styles.dim}>
            <FormattedMessage {...messages.title} />
          </TextStyles.BodyM>
        )}
        <FittedLine
          as={small && stretched ? TextStyles.TitleM : TextStyles.SecondaryHeadline}
          testID="tgeAllocation"
        >
          <FormattedMessage {...messages.amount} values={{ value: withDecimalSign(intl, value) }} />
        </FittedLine>
      </View>
      {!small && (
        <View style={styles.footer}>
          <TextStyles.BodyS style={styles.centred}>
            <FormattedMessage {...messages.footerTitle} />
          </TextStyles.BodyS>
          <TextStyles.Footnote style={[styles.centred, styles.dim]}>
            <FormattedMessage {...messages.footerSubtitle} />
          </TextStyles.Footnote>
        </View>
      )}
    </View>
  );
}

/**
 * `stretched` is needed on both the box and the panel: the box grows in its column, and the panel
 * then takes what the footer leaves. `overflow: 'hidden'` keeps their backgrounds inside the
 * rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    borderRadius: rem(16),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  stretched: { flexGrow: 1 },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: rem(16),
    backgroundColor: Colors.white10,
  },
  footer: { gap: rem(2), padding: rem(16), backgroundColor: Colors.white5 },
  centred: { textAlign: 'center' },
  dim: { color: Colors.white60 },
});
