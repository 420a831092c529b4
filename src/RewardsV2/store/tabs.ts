/** Route names of the top tabs: Win, Buy and History. */
export const RewardsV2Tab = {
  Rewards: 'Rewards',
  RedeemableRewards: 'RedeemableRewards',
  History: 'History',
} as const;
export type RewardsV2Tab = (typeof RewardsV2Tab)[keyof typeof RewardsV2Tab];

const analyticNames: Record<RewardsV2Tab, string> = {
  Rewards: 'win',
  RedeemableRewards: 'buy',
  History: 'history',
};

/**
 * Tests own keys only, so inherited names such as toString don't pass.
 */
export const isRewardsV2Tab = (name: string): name is RewardsV2Tab => Object.hasOwn(RewardsV2Tab, name);

/**
 * RedeemableRewards becomes 'buy', while a name that is no tab comes back unchanged.
 */
export const getTabAnalyticName = (name: string) => (isRewardsV2Tab(name) ? analyticNames[name] : name);
