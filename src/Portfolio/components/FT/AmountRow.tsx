/*
 * Draws a transfer as a single row, the recipient with the token's icon first and the amount at
 * the end. The row may wrap: the recipient's basis grows with the length of the name, and the
 * layout moves the amount to a second line when both no longer fit. Within their boxes both texts
 * are fitted to one line. Without a token the row still renders, only with no icon address or
 * symbol to pass on.
 */
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import type { Recipient } from 'src/shared/api/appApi';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { sendSummary } from 'src/shared/testIds';
import type { Tokens } from 'src/utils/decimal';
import { getShortName } from '../../store/send/recipients';
import type { TokenRow } from '../../store/tokenRows';
import { SelectedToken } from './SelectedToken';
import { TokenAmount } from './TokenAmount';

const messages = {
  rozivAmount: {
    id: 'Portfolio.components.FT.AmountRow.rozivAmount',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  amount: {
    id: 'Portfolio.components.FT.AmountRow.amount',
    defaultMessage: '{amount, number, ::.######} {token}',
  },
};

/**
 * Kept for the icon and the gap beside it, whatever the name's length. A name of 12 letters asks
 * for 70 + 12 × 5.5 = 136 units before scaling.
 */
const BADGE_ROOM = rem(70);
/** Two thirds of a letter: before the name shrinks further, the amount goes to a line of its own. */
const LETTER_ROOM = rem(5.5);

interface Props {
  token?: TokenRow;
  amount: Tokens;
  account: Recipient;
  transparent?: boolean;
}

/** A transfer: to whom, and how much. */
export function AmountRow({ token, amount, account, transparent = false }: Props) {
  const name = getShortName(account);
  return (
    <View style={[styles.row, { backgroundColor: transparent ? Colors.white10 : Colors.white }]}>
      <View style={[styles.recipient, { flexBasis: BADGE_ROOM + name.length * LETTER_ROOM }]}>
        <SelectedToken dark iconUrl={token?.iconUrl} />
        <View style={styles.name}>
          <FittedLine
            as={TextStyles.CalloutL}
            style={{ color: transparent ? Colors.white : Colors.darkPurple }}
            testID={sendSummary.successAddress}
          >
            {name}
          </FittedLine>
        </View>
      </View>
      <View style={styles.amount}>
        <FittedLine
          as={TextStyles.TitleS}
          style={{ color: transparent ? Colors.white : Colors.pink }}
          testID={sendSummary.successAmount}
        >
          <TokenAmount amount={amount} symbol={token?.symbol} messages={messages} />
        </FittedLine>
      </View>
    </View>
  );
}

/**
 * `marginStart: 'auto'` holds the amount at the end of the row, also when it has wrapped to a line
 * of its own.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: rem(8),
    marginTop: rem(32),
    padding: rem(16),
    borderRadius: rem(16),
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  },
  recipient: { flexDirection: 'row', flexGrow: 1, maxWidth: '100%', alignItems: 'center', gap: rem(8) },
  name: { flex: 1, alignItems: 'flex-start' },
  amount: { maxWidth: '45%', marginStart: 'auto' },
});
