/**
 * Holds short labels for actions as `react-intl` descriptors, each with an id and an English
 * default. Translations are found by id, so a changed id falls back to the default text until they
 * follow. A key needn't match its label: `fundBalance` reads "Buy" and `exchange` reads "Trade".
 */
export const dashboardActionMessages = {
  transfer: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.transfer',
    defaultMessage: 'Transfer',
  },
  fundBalance: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.fundBalance',
    defaultMessage: 'Buy',
  },
  growBalance: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.growBalance',
    defaultMessage: 'Grow',
  },
  exchange: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.exchange',
    defaultMessage: 'Trade',
  },
  vote: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.vote',
    defaultMessage: 'Vote',
  },
  learn: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.learn',
    defaultMessage: 'Learn',
  },
  earn: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.earn',
    defaultMessage: 'Earn',
  },
  quests: {
    id: 'Dashboard.constants.dashboardActionMessages.dashboardActionMessages.quests',
    defaultMessage: 'Quests',
  },
};
