import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const feature_telegram_connect_auto_press = featureFlag('feature_telegram_connect_auto_press', false);

/** Whether a link from Telegram links the accounts without a press. */
export const useTelegramConnectAutoPress = () => useFeatureFlag(feature_telegram_connect_auto_press);
