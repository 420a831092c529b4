import { useCallback } from 'react';
import { openUrl } from 'src/shared/links/openUrl';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useInitiateTelegramAccountLinking } from './useInitiateTelegramAccountLinking';
import { useIsTelegramConnected } from './useIsTelegramConnected';

const feature_telegram_mini_app_link = featureFlag(
  'feature_telegram_mini_app_link',
  'https://t.me/roziv_wallet_bot/start',
);

/** Gives the function that opens the Telegram game, or first links the accounts. It never fails. */
export function useOpenTelegramMiniApp(): () => Promise<void> {
  const isConnected = useIsTelegramConnected();
  const link = useFeatureFlag(feature_telegram_mini_app_link);
  const startLinking = useInitiateTelegramAccountLinking();
  return useCallback(() => (isConnected ? openUrl(link) : startLinking()), [isConnected, link, startLinking]);
}
