/*
 * Turns a feed item into a row of the transaction list. describeItem reduces the item and the
 * current account to a neutral description with an icon name, message key, sign, amount and
 * optional extras, and the component then formats these for the locale and hands them to
 * TransactionItem. Minting pauses take a different path to a card of their own, and items without
 * a description render nothing. Icons and the bold renderer are built once when the module loads
 * and shared by the rows.
 */
import { isToday, isYesterday } from 'date-fns';
import { memo, type ReactElement } from 'react';
import { useIntl, type IntlShape } from 'react-intl';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PlainDrawing } from 'platform/plainView';
import { getMoment } from 'src/Portfolio/store/feed/daySections';
import { describeItem } from 'src/Portfolio/store/feed/describeItem';
import type { FeedItem, Party } from 'src/Portfolio/store/feed/types';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useCopy } from 'src/shared/hooks/useCopy';
import { useDay } from 'src/shared/hooks/useDay';
import { portfolioScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { MintingPauseItem } from './MintingPauseItem';
import { BuyIcon, MintIcon, NftIcon, ReceiveIcon, SendIcon } from './transactionIcons';
import { AdditionalAmountType, TransactionItem } from './TransactionItem';

/**
 * Some keys are looked up by name: describeItem's text and status fields index this table, so
 * renaming a key means changing both sides. Amounts keep up to six decimals and steps up to two,
 * without trailing zeros, so 2 stays "2". The sign is a separate text, because number formatting
 * alone wouldn't write a plus.
 */
const messages = {
  minted: {
    id: 'Dashboard.components.DetailedBalance.Transaction.minted',
    defaultMessage: '<bold>Earned from steps</bold>',
  },
  buy: { id: 'Dashboard.components.DetailedBalance.Transaction.buy', defaultMessage: '<bold>Top up</bold>' },
  to: { id: 'Dashboard.components.DetailedBalance.Transaction.to', defaultMessage: 'To {user}' },
  toJars: {
    id: 'Dashboard.components.DetailedBalance.Transaction.toJars',
    defaultMessage: 'To <bold>Jars</bold>',
  },
  from: { id: 'Dashboard.components.DetailedBalance.Transaction.from', defaultMessage: 'From {user}' },
  fromJars: {
    id: 'Dashboard.components.DetailedBalance.Transaction.fromJars',
    defaultMessage: 'From <bold>Jars</bold>',
  },
  claimed: {
    id: 'Dashboard.components.DetailedBalance.Transaction.claimed',
    defaultMessage: '<bold>Claimed from steps</bold>',
  },
  username: {
    id: 'Dashboard.components.DetailedBalance.Transaction.username',
    defaultMessage: '<bold>@{user}</bold>',
  },
  rozivWalletAddress: {
    id: 'Dashboard.components.DetailedBalance.Transaction.rozivWalletAddress',
    defaultMessage: '<bold>Roziv wallet address</bold>',
  },
  copied: {
    id: 'Dashboard.components.DetailedBalance.Transaction.copied',
    defaultMessage: 'Wallet address copied',
  },
  purchase: {
    id: 'Dashboard.components.DetailedBalance.Transaction.purchase',
    defaultMessage: '<bold>Legs NFT box purchase</bold>',
  },
  redeemableOfferPurchase: {
    id: 'Dashboard.components.DetailedBalance.Transaction.redeemableOfferPurchase',
    defaultMessage: 'Purchase',
  },
  fromCause: {
    id: 'Dashboard.components.DetailedBalance.Transaction.fromCause',
    defaultMessage: 'From <bold>{cause}</bold>',
  },
  fromTelegram: {
    id: 'Dashboard.components.DetailedBalance.Transaction.fromTelegram',
    defaultMessage: 'From <bold>Telegram bot</bold>',
  },
  fromLearn: {
    id: 'Dashboard.components.DetailedBalance.Transaction.fromLearn',
    defaultMessage: 'From <bold>Learn&Earn</bold>',
  },
  fromQuest: {
    id: 'Dashboard.components.DetailedBalance.Transaction.fromQuest',
    defaultMessage: 'From <bold>Quests</bold>',
  },
  fromWheel: {
    id: 'Dashboard.components.DetailedBalance.Transaction.fromWheel',
    defaultMessage: 'From <bold>Spin and Win</bold>',
  },
  steps: {
    id: 'Dashboard.components.DetailedBalance.Transaction.steps',
    defaultMessage: '{amount, number, ::.##} STEPS',
  },
  pollAnswerFee: {
    id: 'Dashboard.components.DetailedBalance.Transaction.pollAnswerFee',
    defaultMessage: '<bold>Voting fee</bold>',
  },
  jarDeposit: {
    id: 'Dashboard.components.DetailedBalance.Transaction.jarDeposit',
    defaultMessage: 'Deposit',
  },
  fromHero: {
    id: 'Dashboard.components.DetailedBalance.Transaction.fromHero',
    defaultMessage: 'From <bold>Roziv Hero</bold>',
  },
  toHero: {
    id: 'Dashboard.components.DetailedBalance.Transaction.toHero',
    defaultMessage: 'To <bold>Roziv Hero</bold>',
  },
  pending: {
    id: 'Dashboard.components.DetailedBalance.Transaction.pending',
    defaultMessage: 'Pending transaction',
  },
  verification: {
    id: 'Dashboard.components.DetailedBalance.Transaction.verification',
    defaultMessage: 'Pending step verification',
  },
  amount: {
    id: 'Dashboard.components.DetailedBalance.Transaction.amount',
    defaultMessage: '{roziv} {sign}{amount, number, ::.######}',
  },
  time: { id: 'Dashboard.components.DetailedBalance.Transaction.time', defaultMessage: 'at {timestamp}' },
  today: {
    id: 'Dashboard.components.DetailedBalance.Transaction.today',
    defaultMessage: 'Today at {value, time, short}',
  },
  yesterday: {
    id: 'Dashboard.components.DetailedBalance.Transaction.yesterday',
    defaultMessage: 'Yesterday at {value, time, short}',
  },
  beforeYesterday: {
    id: 'Dashboard.components.DetailedBalance.Transaction.beforeYesterday',
    defaultMessage: '{ value, date, medium } at { value, time, short }',
  },
};

interface Props {
  item: FeedItem;
  style?: StyleProp<ViewStyle>;
  /** Tells the day too, for a list that has no sections. */
  verboseTimestamp?: boolean;
}

const toPlain = (drawing: ReactElement) => <PlainDrawing>{drawing}</PlainDrawing>;

/**
 * Indexed by the icon name from describeItem. The elements are shared between rows, so they must
 * not depend on a single item.
 */
const icons = {
  mint: toPlain(<MintIcon />),
  buy: toPlain(<BuyIcon />),
  send: toPlain(<SendIcon />),
  receive: toPlain(<ReceiveIcon />),
  nft: toPlain(<NftIcon />),
  pending: toPlain(
    <Icon type={IconType.CLOCK} color={Colors.yellow} testID={portfolioScreen.pendingTransactionIcon} />,
  ),
};

/**
 * Made once, so the renderer for the bold tag isn't rebuilt for each row and message.
 */
const bold = chunk(TextStyles.CalloutL.Plain);

/**
 * Compares calendar days, not hours: early in the morning, a time late last evening is already
 * "Yesterday at 11:50 PM". Anything that is neither today nor yesterday gets its full date, as in
 * "Mar 8, 2025 at 9:30 AM".
 */
function formatVerboseTimestamp(intl: IntlShape, value: number) {
  const message = isToday(value)
    ? messages.today
    : isYesterday(value)
      ? messages.yesterday
      : messages.beforeYesterday;
  return intl.formatMessage(message, { value });
}

/** The account's id is never shown. */
const getAccountName = (intl: IntlShape, { username }: Party) => (
  <>
    {intl.formatMessage(username ? messages.username : messages.rozivWalletAddress, { user: username, bold })}
  </>
);

/** An item of the feed as a row, or nothing where it has none. @shared */
export const Transaction = memo(function Transaction({ item, style, verboseTimestamp }: Props) {
  const intl = useIntl();
  const copy = useCopy(messages.copied);
  // Needed for its re-render: the component is memoised, and a verbose timestamp would otherwise
  // go on saying "Today" on the next day.
  useDay();
  // The account tells describeItem which side of a transfer the user is on. Both this hook and the
  // ones above have to run before the early returns below, or the order of hooks would differ
  // between renders.
  const row = describeItem(item, useAccount());
  // Checked before the row, so a pause gets its card whatever describeItem gave. The caller's
  // style isn't passed on; its presence only selects the wide style.
  if (item.type === 'minting_pause')
    return <MintingPauseItem mintingPauseItem={item} style={style ? styles.wide : undefined} />;
  // Reached, for example, by a transfer between two other accounts or a purchase that is still a
  // draft.
  if (!row) return null;

  const { counterpart, cause, fee, steps, status, isReceived } = row;
  const moment = getMoment(item);
  // Used for the main amount and for the fee, so both are rounded alike; the fee's sign is fixed
  // to a minus.
  const formatAmount = (sign: string, amount: number) =>
    intl.formatMessage(messages.amount, { sign, amount });

  // The fee is compared with undefined, so a fee of zero would still get its line, unlike steps,
  // where zero gives no suffix. A long press copies the counterpart's account id, and is offered
  // only on received rows that have a counterpart; the id itself doesn't appear in the text.
  // Without verboseTimestamp the row tells just the time, since the section header already names
  // the day.
  return (
    <TransactionItem
      icon={icons[row.icon]}
      message={intl.formatMessage(messages[row.text], {
        bold,
        cause,
        user: counterpart && getAccountName(intl, counterpart),
      })}
      timestamp={
        verboseTimestamp
          ? formatVerboseTimestamp(intl, moment)
          : intl.formatMessage(messages.time, { timestamp: intl.formatTime(moment) })
      }
      amount={formatAmount(row.sign, row.amount)}
      suffix={steps && intl.formatMessage(messages.steps, { amount: steps })}
      status={status && intl.formatMessage(messages[status])}
      additionalAmount={
        fee === undefined ? undefined : { type: AdditionalAmountType.FEE, value: formatAmount('-', fee) }
      }
      onLongPress={counterpart && isReceived ? () => copy(counterpart.account_id) : undefined}
      isReceived={isReceived}
      style={style}
      testID={getTestID(item, isReceived)}
    />
  );
});

/**
 * An undefined isReceived counts as false, so a transfer not marked as received gets the id of a
 * sent one. Received transfers and the other types get none, apart from lesson rewards.
 */
function getTestID({ type }: FeedItem, isReceived = false) {
  if (type === 'transfer' && !isReceived) return portfolioScreen.sendTransaction;
  return type === 'lesson_token_reward' ? portfolioScreen.learnTransaction : undefined;
}

/**
 * Cancels the pause card's own side margins: -16 here and 16 on the card add up to 0, so in a list
 * that supplies its own style the card takes the full width of the list's content.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: rem(-16) },
});
