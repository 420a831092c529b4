/*
 * Lays out one history entry as a card: a row with the icon, the description over its time, and
 * the amount, then a footer for a fee or surplus and a status. It keeps no state and gets nearly
 * everything as ready nodes, so signs, number formats and dates are the caller's work; its own
 * part is the two captions and the colours. The footer is left out when neither an addition nor a
 * status is there to fill it.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PlainView } from 'platform/plainView';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';

const messages = {
  transactionFee: {
    id: 'Dashboard.components.DetailedBalance.TransactionItem.transactionFee',
    defaultMessage: 'Transaction fee',
  },
  tradeSurplus: {
    id: 'Dashboard.components.DetailedBalance.TransactionItem.tradeSurplus',
    defaultMessage: 'Trade surplus',
  },
};

/**
 * The members are numbers and FEE is 0, so a truth test on the type would lose fees. The row
 * therefore tests the value that comes with it.
 */
export enum AdditionalAmountType {
  FEE,
  SURPLUS,
}

/**
 * Caption and colour are looked up here by type, so a new member of the enum needs an entry too;
 * without one the lookup yields undefined and the line is not drawn.
 */
const additions = {
  [AdditionalAmountType.FEE]: { caption: messages.transactionFee, color: Colors.lightRed },
  [AdditionalAmountType.SURPLUS]: { caption: messages.tradeSurplus, color: Colors.white60 },
};

interface Props {
  icon: ReactNode;
  message: ReactNode;
  timestamp: ReactNode;
  amount: ReactNode;
  /** A line under the amount. */
  suffix?: ReactNode;
  /**
   * Can open the footer by itself, without an additional amount.
   */
  status?: ReactNode;
  /**
   * Shown if the value is truthy: the number 0 or null draws nothing, while the string "0" does
   * get its line.
   */
  additionalAmount?: { value: ReactNode; type: AdditionalAmountType };
  /** Called when the description is held down. */
  onLongPress?: () => void;
  /**
   * Picks the colour of the amount and nothing else. The sign must already be part of the amount.
   */
  isReceived?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes on the whole card. The ids inside are the same in each row, so a lookup for one part
   * should start from its card.
   */
  testID?: string;
}

/** The row of an entry in a history. @shared */
export function TransactionItem({
  icon,
  message,
  timestamp,
  amount,
  suffix,
  status,
  additionalAmount,
  onLongPress,
  isReceived = false,
  style,
  testID,
}: Props) {
  // One value answers two questions: whether the addition is drawn and how it looks. The footer's
  // condition reads it as well, so a falsy amount with no status leaves no empty strip under the
  // row.
  const addition = additionalAmount?.value ? additions[additionalAmount.type] : undefined;
  // Built once for both cases below, so the text and its test id stay the same whether or not a
  // Pressable wraps it.
  const description = (
    <TextStyles.BodyM.Plain testID={portfolioScreen.transactionDescription}>{message}</TextStyles.BodyM.Plain>
  );
  return (
    <PlainView style={[styles.card, style]} testID={testID}>
      <PlainView style={styles.row}>
        <PlainView style={styles.icon} testID={portfolioScreen.transactionIcon}>
          {icon}
        </PlainView>
        <PlainView style={styles.texts}>
          {onLongPress ? <Pressable onLongPress={onLongPress}>{description}</Pressable> : description}
          <TextStyles.Footnote.Plain style={styles.dim} testID={portfolioScreen.time}>
            {timestamp}
          </TextStyles.Footnote.Plain>
        </PlainView>
        <PlainView style={styles.amounts}>
          <TextStyles.TitleS.Plain
            style={isReceived ? styles.received : styles.paid}
            testID={portfolioScreen.amountValue}
          >
            {amount}
          </TextStyles.TitleS.Plain>
          {Boolean(suffix) && (
            <TextStyles.Footnote.Plain style={styles.dim}>{suffix}</TextStyles.Footnote.Plain>
          )}
        </PlainView>
      </PlainView>
      {Boolean(addition ?? status) && (
        <PlainView style={styles.footer}>
          {addition && (
            <PlainView style={styles.addition}>
              <TextStyles.Footnote.Plain style={styles.caption} testID={portfolioScreen.feeCaption}>
                <FormattedMessage {...addition.caption} />
              </TextStyles.Footnote.Plain>
              <TextStyles.CalloutL.Plain style={{ color: addition.color }} testID={portfolioScreen.feeValue}>
                {additionalAmount?.value}
              </TextStyles.CalloutL.Plain>
            </PlainView>
          )}
          {Boolean(status) && (
            <TextStyles.Footnote.Plain style={styles.caption}>{status}</TextStyles.Footnote.Plain>
          )}
        </PlainView>
      )}
    </PlainView>
  );
}

/**
 * The row wraps by its items' base widths. With 300 between the paddings, the icon takes 32, the
 * texts ask for 84 and the two gaps take 24, which leaves 160; a wider amount moves to the next
 * line, where the automatic start margin still holds it at the far edge. Both columns stop at the
 * full width, so a long text breaks inside the card.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: rem(4),
    columnGap: rem(12),
    paddingVertical: rem(12),
    paddingHorizontal: rem(16),
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(32),
    height: rem(32),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  // An amount that leaves less than this beside it goes to a line of its own, whole.
  texts: { flexGrow: 1, flexBasis: rem(84), maxWidth: '100%' },
  amounts: { alignItems: 'flex-end', maxWidth: '100%', marginStart: 'auto' },
  received: { color: Colors.tealGreen },
  paid: { color: Colors.lightRed },
  dim: { color: Colors.white60 },
  footer: {
    gap: rem(4),
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  addition: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(8) },
  caption: { flexShrink: 1, color: Colors.white80 },
});
