import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const dashboardEvent = createAnalyticsEvents('dashboard', {
  VIEWED: 'viewed',
  PROMO_CLICKED: 'promo_card_clicked',
  MAIN_CTA_CLICKED: 'main_cta_clicked',
  SECONDARY_CTA_CLICKED: 'secondary_cards_clicked',
  HIDE_BALANCE_CLICKED: 'hide_balance_clicked',
  VOTE_CLICKED: 'vote_clicked',
  GROW_CLICKED: 'grow_clicked',
  LEARN_CLICKED: 'learn_clicked',
  QUESTS_CLICKED: 'quests_clicked',
  SUBSCRIPTION_TO_TGE_NOTIFICATION: 'subscription_to_tge',
  MINTING_READMORE_CLICKED: 'mintingpage_readmore_clicked',
  PROFILE_CLICKED: 'profile_clicked',
  PORTFOLIO_CLICKED: 'portfolio_clicked',
  NOT_MINTING_POPUP_VIEWED: 'not_minting_popup_viewed',
  NOT_MINTING_POPUP_DISMISSED: 'not_minting_popup_dismissed',
  NOT_MINTING_POPUP_CLICKED: 'not_minting_popup_clicked',
  CLAIM_TOKENS_CLICKED: 'claim_tokens_clicked',
  CLAIM_UPSELL_VIEWED: 'claim_upsell_viewed',
  CLAIM_UPSELL_CTA_CLICKED: 'claim_upsell_cta_clicked',
  PARTNER_PROMO_CLICKED: 'partner_promo_clicked',
});

export const socialEvent = createAnalyticsEvents('social', {
  CTA_CLICKED: 'screen_card_clicked',
});

export const detailedEvent = createAnalyticsEvents('detailed', {
  AVAILABLE_CARD_VIEWED: 'available_card_viewed',
  AVAILABLE_CARD_CLOSED: 'available_card_closed',
  INTRO_CARD_VIEWED: 'intro_card_viewed',
  INTRO_CARD_CLOSED: 'intro_card_closed',
  BALANCE_REFRESHED: 'balance_refreshed',
  PROMO_CLICKED: 'balance_promo_card_clicked',
  NOT_MINTING_CARD_VIEWED: 'bal_not_minting_card_viewed',
  NOT_MINTING_CARD_CLICKED: 'bal_not_minting_card_clicked',
});

export const sendEvent = createAnalyticsEvents('send', {
  WELCOME_OVERLAY_VIEWED: 'welcome_overlay_viewed',
  HOME_VIEWED: 'home_viewed',
  ADDRESS_INPUT_CLICKED: 'address_input_clicked',
  ADDRESS_INPUT_FOUND: 'address_input_found',
  SUMMARY_LEARNMORE_CLICKED: 'summary_learnmore_clicked',
  SUMMARY_CLICKED: 'summary_clicked',
  SUMMARY_SOCIAL_CLICKED: 'summary_social_clicked',
  ADDRESS_SEARCHED: 'address_searched',
});

export const requestEvent = createAnalyticsEvents('request', {
  NAME_COPY_CLICKED: 'name_copy_clicked',
  ADDRESS_COPY_CLICKED: 'address_copy_clicked',
  SHARE_CLICKED: 'share_clicked',
  WELCOME_OVERLAY_VIEWED: 'welcome_overlay_viewed',
});

export const profileEvent = createAnalyticsEvents('profile', {
  ITEM_CLICKED: 'item_clicked',
  PRIVATEKEY_COPIED: 'privatekey_copied',
});

export const secretPhraseEvent = createAnalyticsEvents('secretphrase', {
  INTRO_CLICKEDTHROUGH: 'intro_clickedthrough',
  WARNING_PAGE_CLICKEDTHROUGH: 'warning_page_clickedthrough',
  VIEW_PHRASE_CLICKED: 'view_phrase_clicked',
  COPY_CLICKED: 'copy_clicked',
  GUESS_MADE: 'guess_made',
  CREATION_COMPLETED: 'creation_completed',
  END_POPUP_CLICKED: 'end_popup_clicked',
});

export const votingEvent = createAnalyticsEvents('vote', {
  CAST_VOTE: 'cast_vote',
  VIEW_RESULTS: 'view_results',
  TERMS_READ: 'terms_pop_up',
  SWIPE_TO_VOTE: 'swipe_to_vote',
  SHARE_TWITTER: 'share_social',
  REMINDER_CLOSE: 'reminder_close',
  REMINDER_DISMISS: 'reminder_dismiss',
});

export const crowdsourceEvent = createAnalyticsEvents('crowdsource', {
  CAST_SUBMISSION: 'cast_submission',
  VIEW_RESULTS: 'view_results',
  VIEW_ANALYTICS: 'view_analytics',
  TERMS_READ: 'terms_pop_up',
  SWIPE_TO_ESTIMATE: 'swipe_to_estimate',
  SHARE_TWITTER: 'share_social',
  CLICKED_CURRENCY_BUTTON: 'clicked_currency_button',
  CLICKED_ADDITIONAL_DATA: 'clicked_additional_data',
  SUBMITTED_ADDITIONAL_DATA: 'submitted_additional_data',
});

export const ravovozodConnectEvent = createAnalyticsEvents('ravovozod_connect', {
  CLICKED: 'clicked',
  REDIRECTED: 'redirected',
  DOWNLOAD_CLICKED: 'download_clicked',
  CONNECT_CLICKED: 'connect_clicked',
});

export const securityEvent = createAnalyticsEvents('security', {
  SECURE_WITH_APPLE_CLICKED: 'secure_with_apple_clicked',
  SECURE_WITH_GOOGLE_CLICKED: 'secure_with_google_clicked',
  LATER_CLICKED: 'later_clicked',
  ADD_MAGIC_KEY_SHOWN: 'add_magic_key_shown',
  ADD_MAGIC_KEY_CLOSED: 'add_magic_key_closed',
  ADD_MAGIC_KEY_RETRY: 'add_magic_key_retry',
  SOCIAL_RECOVERY_RECEIVED_OIDC_TOKEN: 'social_recovery_received_oidc',
  SOCIAL_RECOVERY_ADDED: 'social_recovery_added',
  SOCIAL_RECOVERY_FAILED: 'social_recovery_failed',
  SECRETCODE_CLICKED: 'secretcode_clicked',
  SECMETHOD_CLICKED: 'secmethod_clicked',
  SECMETHOD_REMOVAL_CLICKED: 'secmethod_removal_clicked',
  SOCIAL_LOGIN_REMOVAL_SWIPED: 'social_login_removal_swiped',
  SOCIAL_LOGIN_REMOVAL_SUCCESS: 'social_login_removal_success',
  SOCIAL_LOGIN_REMOVAL_FAILED: 'social_login_removal_failed',
  SOCIAL_LOGIN_QUOTE_FAILED: 'social_login_quote_failed',
  FIREBASE_SIGNOUT_FAILED: 'firebase_signout_failed',
  REVEAL_PRIVATEKEY_CLICKED: 'reveal_privatekey_clicked',
  SECRETPHRASE_METATX_SWIPED: 'secretphrase_metatx_swiped',
  SECRETPHRASE_METATX_SUCCESS: 'secretphrase_metatx_success',
  SECRETPHRASE_METATX_FAILED: 'secretphrase_metatx_failed',
  SECRETPHRASE_QUOTE_FAILED: 'secretphrase_quote_failed',
});

export const walletSelectorEvent = createAnalyticsEvents('wallet_selector', {
  request_opened: 'request_opened',
  request_closed: 'request_closed',
  request_approved: 'request_approved',
  request_completed: 'request_completed',
  request_failed: 'request_failed',
});
