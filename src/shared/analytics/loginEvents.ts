/*
 * Holds the event names of the ways into the app, from login to the onboarding slides. Each group
 * has its own prefix, so keys such as CLICKED and ERROR can recur without two groups giving the
 * same event. The slide names at the end are plain values without a prefix.
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const loginEvent = createAnalyticsEvents('login', {
  NEW_WALLET_DOWNLOAD_CLICKED: 'new_wallet_download_clicked',
  EMAIL_OPEN_CLICKED: 'email_open_clicked',
  COPY_EMAIL_CLICKED: 'copy_email_clicked',
  HELP_CLICKED: 'help_site_clicked',
  ERROR: 'error',
  SECRET_PHRASE_PASTED: 'secret_phrase_pasted',
  SECRET_PHRASE_ATTEMPTED: 'secret_phrase_attempted',
});

/**
 * ERROR gives "universal_login_error" here and "login_error" in the table above. The key SUCCEED
 * gives "universal_login_succeeded".
 */
export const universalLoginEvent = createAnalyticsEvents('universal_login', {
  CLICKED: 'clicked',
  RAVOVOZOD_REDIRECTED: 'ravovozod_redirected',
  ALTERNATIVE_CLICKED: 'alternative_clicked',
  OPTION_DETECTED: 'option_detected',
  CONTINUE_CLICKED: 'continue_clicked',
  ERROR: 'error',
  SUCCEED: 'succeeded',
  LOGIN_OPTION_CLICKED: 'login_option_clicked',
  INPUT_PASTED: 'input_pasted',
});

/**
 * The table fixes names and no order: nothing here makes one step follow another. CONTINUE_CLICKED
 * has no counterpart in this group, which has a key for each provider instead, such as
 * "social_login_continue_google_clicked".
 */
export const socialLoginEvent = createAnalyticsEvents('social_login', {
  CLICKED: 'clicked',
  INITIATED: 'initiated',
  RECEIVED_SOCIAL_TOKEN: 'received_social_token',
  RECEIVED_OIDC_TOKEN: 'received_oidc_token',
  OIDC_TOKEN_CLAIMED: 'oidc_token_claimed',
  ACCOUNT_STATE_RECEIVED: 'account_state_received',
  RECOVERING_ACCOUNT: 'recovering_account',
  CONFIRMING_ACCOUNT: 'confirming_account',
  ADDRESS_RECEIVED: 'address_received',
  ACCOUNT_CREATED: 'account_created',
  ADD_KEY_SIGNED: 'add_key_signed',
  AUTHENTICATED: 'authenticated',
  FAILED: 'failed',
  CONFIRM_DRAWER_SHOWN: 'confirm_drawer_shown',
  CONFIRM_RAVOVOZOD_CLICKED: 'confirm_ravovozod_clicked',
  CONFIRM_LOGIN_CLICKED: 'confirm_login_clicked',
  CONFIRM_CREATE_NEW_CLICKED: 'confirm_create_new_clicked',
  CREATE_CLICKED: 'create_clicked',
  CONTINUE_GOOGLE_CLICKED: 'continue_google_clicked',
  CONTINUE_APPLE_CLICKED: 'continue_apple_clicked',
  CONTINUE_VAZ_CLICKED: 'continue_vaz_clicked',
  CLIPBOARD_READ_REJECTED: 'clipboard_read_rejected',
  REFERRER_RECEIVED: 'referrer_received',
});

/**
 * BACK_CLICKED gives "onboarding_back_clicked". The slide isn't part of these names.
 */
export const onboardingEvent = createAnalyticsEvents('onboarding', {
  OPENED: 'opened',
  NEXT_CLICKED: 'next_clicked',
  BACK_CLICKED: 'back_clicked',
});

/** Slides are named by their position, whichever set is shown. */
export const onboardingEventArg = {
  SLIDE_NAME_WELCOME: 'welcome',
  SLIDE_NAME_BALANCE: 'balance',
  SLIDE_NAME_REAL_CRYPTO: 'real_crypto',
  SLIDE_NAME_FUTURE_STEPS: 'future_steps',
  SLIDE_NAME_STAKE: 'stake',
  SLIDE_NAME_UNKNOWN: 'unknown',
} as const;
