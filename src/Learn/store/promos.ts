import type { LessonPromo } from './records';

/** The older form fills what the newer one lacks. */
export const getPromoAction = ({ action, action_uri, action_text }: LessonPromo) => ({
  link: action?.url || action_uri || '',
  text: action?.text || action_text,
});

/** Whether the offer's link tells a web app which wallet it is opened from. */
export const isOneClickConnect = ({ action }: LessonPromo) => action?.type === 'one_click_connect';
