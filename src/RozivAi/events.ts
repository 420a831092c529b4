/*
 * Names the analytics events of this feature and shapes the parameter that carries a question's
 * text. A text within the length limit goes whole, a longer one loses its end.
 */
import { MaxParamaterLength } from 'src/shared/analytics/analytics';
import { createAnalyticsEvents } from 'src/shared/analytics/createAnalyticsEventCreator';

/**
 * Code refers to the keys, while the values are the event names handed to analytics. Changing a
 * value splits an event's counts between two names, even if no caller notices.
 */
export const RozivAiEvent = createAnalyticsEvents('roziv_ai', {
  FEATURED_CARD_CLICKED: 'featured_card_clicked',
  ONBOARDING_CTA_CLICKED: 'onboarding_cta_clicked',
  PREVIEW_QUESTION_CLICKED: 'preview_question_clicked',
  QUESTION_EDIT_CLICKED: 'question_edit_clicked',
  ANSWERS_QUESTION_EDIT_CLICKED: 'answers_question_edit_clicked',
  DRAWER_CTA_CLICKED: 'dreawer_cta_clicked',
  SWIPE_TO_ASK_CLICKED: 'swipe_to_ask_clicked',
  HISTORY_BUTTON_CLICKED: 'history_button_clicked',
  HISTORY_LIKED_FILTER_CLICKED: 'history_liked_filter_clicked',
  ANSWER_LIKE_CLICKED: 'answer_like_clicked',
  ANSWER_COPY_CLICKED: 'answer_copy_clicked',
  ANSWER_SHARE_CLICKED: 'answer_share_clicked',
  FULL_ANSWER_BUTTON_CLICKED: 'full_answer_button_clicked',
  ANSWERS_TAB_CLICKED: 'answers_tab_clicked',
});

/** The beginning of a question, as events tell it. */
export const asParameter = (text: string) => ({ question: text.slice(0, MaxParamaterLength) });
