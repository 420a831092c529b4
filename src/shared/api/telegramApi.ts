import { path } from './path';
import { rozivApi } from './rozivApi';

export const LinkingDirection = {
  ROZIV_TO_TELEGRAM: 'roziv_to_telegram',
  TELEGRAM_TO_ROZIV: 'telegram_to_roziv',
} as const;
export type LinkingDirection = (typeof LinkingDirection)[keyof typeof LinkingDirection];

export const telegramApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    /** Gives the link that opens Telegram, where the linking is finished. */
    initiateAccountLinking: build.mutation<{ deep_link?: string } | null, void>({
      query: () => ({
        url: path`telegram/account_linking/initiate.json`,
        method: 'POST',
        data: { linking_direction: LinkingDirection.ROZIV_TO_TELEGRAM },
      }),
    }),
    completeAccountLinking: build.mutation<{ telegram_account?: object } | null, { token: string }>({
      query: ({ token }) => ({
        url: path`telegram/account_linking/complete.json`,
        method: 'POST',
        data: { token, linking_direction: LinkingDirection.TELEGRAM_TO_ROZIV },
      }),
    }),
  }),
});
