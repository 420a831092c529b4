import { createAnalyticsEventCreator } from 'src/shared/analytics/createAnalyticsEventCreator';

const portfolio = createAnalyticsEventCreator('xchain_portfolio');
const deposit = createAnalyticsEventCreator('xchain_deposit');

export const portfolioEvent = { PROFILE_CLICKED: portfolio('profile_clicked') };

export const depositEvent = {
  ACTIVATE_CLICKED: deposit('activate_clicked'),
  ACTIVATE_SWIPED: deposit('activate_swiped'),
  ACTIVATE_COMPLETED: deposit('activate_completed'),
  ACTIVATE_FAILURED: deposit('activate_failured'),
  ADDRESS_COPIED: deposit('address_copied'),
  ADDRESS_SHARE: deposit('address_share'),
};
