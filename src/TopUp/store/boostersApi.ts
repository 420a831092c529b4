import type { RootState } from 'src/App/store/rootReducer';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';

export const BalanceBoostersOfferState = {
  pending: 'pending',
  bought: 'bought',
  minted: 'minted',
  redeemed: 'redeemed',
  mint_failed: 'mint_failed',
  failed: 'failed',
} as const;
export type BalanceBoostersOfferState = keyof typeof BalanceBoostersOfferState;

const OPEN_STATES: BalanceBoostersOfferState[] = ['pending', 'failed', 'mint_failed'];

/** A state that came after this version of the app counts as past it, too: nobody is to pay twice. */
export const isPastPayment = (state: BalanceBoostersOfferState | undefined) =>
  state !== undefined && !OPEN_STATES.includes(state);

/** In the order of the parameters of the payment widget's address. */
const ORDER_FIELDS = [
  'partner_id',
  'click_id',
  'address',
  'commodity',
  'commodity_amount',
  'network',
  'sc_address',
  'sc_input_data',
  'signature',
] as const;
const ITEM_FIELDS = ['author_image_url', 'author', 'image_url', 'name', 'category', 'header'] as const;

type Fields<Names extends readonly string[], Value = string | number> = Partial<Record<Names[number], Value>>;

interface Offer {
  roziv_amount: number;
  /** Dollars. */
  fiat_amount?: number;
  state: BalanceBoostersOfferState;
  /** Names the booster's NFT once it is minted. */
  token_id?: string;
}

export type BoostersCardAnswer = Offer & Fields<typeof ORDER_FIELDS> & Fields<typeof ITEM_FIELDS>;

export interface BoostersCard extends Offer {
  /** What the payment widget is opened with. */
  options: Fields<typeof ORDER_FIELDS> & { extra: { item_info: Fields<typeof ITEM_FIELDS, string> } };
}

function toCard(answer: BoostersCardAnswer | null): BoostersCard | null {
  if (!answer) return null;
  const pick = (names: readonly (keyof BoostersCardAnswer)[]) =>
    Object.fromEntries(names.map((name) => [name, answer[name]]));
  const { roziv_amount, fiat_amount, state, token_id } = answer;
  const options = { ...pick(ORDER_FIELDS), extra: { item_info: pick(ITEM_FIELDS) } };
  return { roziv_amount, fiat_amount, state, token_id, options };
}

export const boostersApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getBalanceBoostersCard: build.query<BoostersCard | null, void>({
      query: () => path`balance_boosters/card`,
      transformResponse: toCard,
      keepUnusedDataFor: Infinity,
    }),
  }),
});

const getCardEntry = boostersApi.endpoints.getBalanceBoostersCard.select();

/** The card that came last, whether or not the user is offered it. */
export const getBoostersCard = (state: RootState) => getCardEntry(state).data ?? undefined;
