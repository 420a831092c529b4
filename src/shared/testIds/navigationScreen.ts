export const navigationScreen = {
  homeTab: 'homeTab',
  portfolioTab: 'portfolioTab',
  nftTab: 'nftTab',
  rewardsHubTab: 'rewardsHubTab',
  growTab: 'growTab',
  rewardsTab: 'rewardsTab',
  playHubTab: 'playHubTab',
} as const;
