/*
 * Turns an item of the history into the content of its row, or into undefined when it gets none.
 * `describeItem` is the guarded way in: it calls `describe`, which picks a case by type and builds
 * on `got`, `paid`, `earned` or `describeTransfer`. Those helpers set defaults that a case then
 * overrides by spreading them first, so the order within these objects matters.
 */
import { RewardCause, RewardState } from 'src/ClaimAll/store/tokenRewardsApi';
import type { AccountRecord } from 'src/shared/api/appApi';
import { getHumanAmount, ROZIV_DECIMALS, type RozivAmount } from 'src/utils/amounts';
import type { FeedItem, Party } from './types';

/** What the row of a feed item says. */
export interface ItemDescription {
  icon: 'mint' | 'buy' | 'send' | 'receive' | 'nft' | 'pending';
  text:
    | 'minted'
    | 'buy'
    | 'to'
    | 'toJars'
    | 'from'
    | 'fromJars'
    | 'claimed'
    | 'purchase'
    | 'redeemableOfferPurchase'
    | 'fromCause'
    | 'fromTelegram'
    | 'fromLearn'
    | 'fromQuest'
    | 'fromWheel'
    | 'pollAnswerFee'
    | 'jarDeposit'
    | 'fromHero'
    | 'toHero';
  /**
   * Kept apart from `amount`, which `paid` does not negate.
   */
  sign: '+' | '-';
  amount: number;
  /** The tokens have arrived. */
  isReceived?: boolean;
  /**
   * The other side of a transfer; other types leave it out.
   */
  counterpart?: Party;
  cause?: string;
  /**
   * Set for outgoing transfers only.
   */
  fee?: number;
  steps?: number;
  status?: 'pending' | 'verification';
}

type Text = ItemDescription['text'];
type Amount = RozivAmount | string | number;

/**
 * An object holds its amount in the smallest unit and is scaled down by `ROZIV_DECIMALS`; a string
 * or number counts as whole tokens already, so "1.5" gives 1.5. A missing amount gives NaN, and
 * null throws; `describeItem` turns both into no row.
 */
const toTokens = (amount: Amount) =>
  typeof amount === 'object' ? getHumanAmount(amount.roziv, ROZIV_DECIMALS).toNumber() : Number(amount);

const got = (text: Text, amount: Amount): ItemDescription => ({
  icon: 'receive',
  text,
  sign: '+',
  amount: toTokens(amount),
  isReceived: true,
});
const paid = (text: Text, amount: Amount): ItemDescription => ({
  icon: 'send',
  text,
  sign: '-',
  amount: toTokens(amount),
});

/**
 * States not listed here get no status and keep the icon of a received amount.
 */
const waitingStates: Partial<Record<RewardState, ItemDescription['status']>> = {
  [RewardState.PENDING]: 'pending',
  [RewardState.VALIDATION]: 'verification',
};

/**
 * Rewards pass through states, so `isReceived` from `got` is overridden and holds for COMPLETED
 * alone. PENDING gives the pending icon, the status 'pending' and `isReceived` false.
 */
function earned(
  text: Text,
  amount: Amount,
  state?: RewardState,
  cause?: string,
): ItemDescription | undefined {
  if (!state) return undefined;
  const status = waitingStates[state];
  return {
    ...got(text, amount),
    icon: status ? 'pending' : 'receive',
    status,
    cause,
    isReceived: state === RewardState.COMPLETED,
  };
}

function describeTransfer(
  { resource }: FeedItem<'transfer'>,
  account: AccountRecord,
): ItemDescription | undefined {
  const { sender, receiver, amount, fee_amount } = resource;
  const { jars_contract_address: jars, claim_contract_address: claim } = account.system_accounts ?? {};
  // Without the check for a name, a party that has none would match an account with no jars
  // address, as undefined equals undefined.
  const isJars = ({ username }: Party) => Boolean(username) && username === jars;

  // The sender is checked first, so a transfer to oneself shows as outgoing.
  if (sender.account_id === account.account_id) {
    const fee = fee_amount?.human ? Number(fee_amount.human) : undefined;
    return { ...paid(isJars(receiver) ? 'toJars' : 'to', amount), counterpart: receiver, fee };
  }
  // A transfer between two other accounts has no row.
  if (receiver.account_id !== account.account_id) return undefined;
  const text = isJars(sender) ? 'fromJars' : sender.account_id === claim ? 'claimed' : 'from';
  return { ...got(text, amount), counterpart: sender };
}

function describe(item: FeedItem, account?: AccountRecord | null): ItemDescription | undefined {
  switch (item.type) {
    case 'mint':
      return { ...got('minted', item.resource.amount), icon: 'mint' };
    case 'top_up':
      return { ...got('buy', item.resource.amount), icon: 'buy' };
    case 'transfer':
      // The direction depends on whose history this is, so without an account there is no row.
      return account ? describeTransfer(item, account) : undefined;
    case 'purchase':
      return { ...paid('purchase', item.resource.amount), icon: 'nft' };
    case 'redeemable_reward_purchase': {
      const { state, paid_roziv } = item.resource;
      // A purchase that was not carried through, or whose state is missing, leaves no row.
      if (!state || state === 'canceled' || state === 'draft') return undefined;
      return {
        ...paid('redeemableOfferPurchase', paid_roziv),
        icon: state === 'pending' ? 'pending' : 'send',
      };
    }
    case 'token_reward': {
      const { state, cause_type, amount_human } = item.resource;
      return earned(
        cause_type === RewardCause.TELEGRAM ? 'fromTelegram' : 'fromCause',
        amount_human,
        state,
        cause_type,
      );
    }
    case 'roziv_reward':
      return earned('fromLearn', item.resource.amount, item.resource.state);
    case 'lesson_token_reward':
      return earned('fromLearn', item.resource.amount_human, item.resource.state);
    case 'quest_token_reward':
      return earned('fromQuest', item.resource.amount_human, item.resource.state);
    case 'poll_answer_fee':
      return paid('pollAnswerFee', item.resource.amount);
    case 'deposit':
      return got('jarDeposit', item.resource.amount);
    case 'wheel':
      // Zero steps and null both become undefined.
      return {
        ...got('fromWheel', item.resource.reward.amount_human),
        steps: item.resource.reward.steps || undefined,
      };
    case 'hero_exchange': {
      const { received_currency, received_amount, paid_amount } = item.resource;
      // Told from the side of ROZIV: receiving it is income with the received amount, and any
      // other currency makes the row a payment with the paid amount.
      return received_currency === 'ROZIV' ? got('fromHero', received_amount) : paid('toHero', paid_amount);
    }
    // Reached by `trade` and `minting_pause`, and by types from the server that this build doesn't
    // know.
    default:
      return undefined;
  }
}

/**
 * Nothing for an item that has no row. A minting pause has a card of its own. What lacks a part has none either: the
 * history is stored, and one such item would close it for good.
 */
export function describeItem(item: FeedItem, account?: AccountRecord | null): ItemDescription | undefined {
  try {
    // NaN and infinite amounts are dropped here, since they cause no exception.
    const row = describe(item, account);
    return row && Number.isFinite(row.amount) ? row : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a list shows anything for the item. */
export const isDrawn = (item: FeedItem, account?: AccountRecord | null): boolean =>
  item.type === 'minting_pause' || describeItem(item, account) !== undefined;
