import type { Wallet } from './wallet';

/** Flags with which every card of the home column has something to show. */
export const allCardFlags = {
  feature_top_up_enabled: true,
  feature_trade: true,
  feature_show_new_trade_badge: true,
  feature_trade_dashboard_promo: true,
  feature_wallet_spin_the_wheel: true,
  feature_trivia_api_access: true,
  feature_nft_battle: true,
  feature_hero_access: true,
  feature_hero_promo_card: true,
  feature_play_hub: true,
  feature_play_hub_promo: true,
  feature_grow_promo_card: true,
  feature_vote_main_card: true,
  feature_special_learn_deeplink: '/learn/lesson/41',
  feature_partner_promo_card: {
    title: 'Stridewell shoes',
    subtitle: 'A fifth off your next pair, for all who walk',
    ctaUrl: 'https://stridewell.example/roziv',
    imageUrl: '/files/home/partner.webp',
  },
  wallet_quests_enabled: true,
  feature_quest_homescreen_tab: true,
};

export const allCardKinds = [
  'spin_the_wheel',
  'grow_promo',
  'trivia',
  'play_hub',
  'trade',
  'partner_promo',
  'topic_promo',
  'vote_promo',
  'learn_promo',
  'reward_promo',
  'hero',
  'vote_main',
  'minting_rate',
  'earn_more_roziv',
  'about',
];

export const listCards = (wallet: Wallet, kinds: string[]) =>
  wallet.control(
    'PUT screen_blocks',
    kinds.map((kind) => ({ kind })),
  );

export const scrollHome = (wallet: Wallet, top: number) =>
  wallet.getByTestId('homeScreenScrollView').evaluate((list, to) => (list.scrollTop = to), top);

/** The user's minting was paused between these days. */
export const pauseMinting = (wallet: Wallet, accountId: string, from: string, to: string) =>
  wallet.control(`PATCH users/${accountId}`, {
    ravovozod_user: {
      id: '1',
      username: 'walker',
      minting_delay_notice: false,
      minting_pause: { id: 'p1', started_at: Date.parse(from) / 1000, ended_at: Date.parse(to) / 1000 },
    },
  });
