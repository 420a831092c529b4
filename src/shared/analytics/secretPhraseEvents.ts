/*
 * Builds the frozen table of secret phrase events. The prefix is written as one word, so
 * GUESS_MADE gives "secretphrase_guess_made".
 */
import { createAnalyticsEvents } from './createAnalyticsEventCreator';

export const secretPhraseEvent = createAnalyticsEvents('secretphrase', {
  INTRO_CLICKEDTHROUGH: 'intro_clickedthrough',
  WARNING_PAGE_CLICKEDTHROUGH: 'warning_page_clickedthrough',
  VIEW_PHRASE_CLICKED: 'view_phrase_clicked',
  COPY_CLICKED: 'copy_clicked',
  GUESS_MADE: 'guess_made',
  CREATION_COMPLETED: 'creation_completed',
  END_POPUP_CLICKED: 'end_popup_clicked',
});
