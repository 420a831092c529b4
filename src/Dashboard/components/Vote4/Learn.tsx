/*
 * Gives the shared `LearnRow` its wording here and hands the other props on as they are.
 */
import { LearnRow, type LearnProps } from '../Vote/LearnRow';

const messages = {
  text: { id: 'Dashboard.components.Vote4.Learn.text', defaultMessage: 'Full proposal' },
  action: { id: 'Dashboard.components.Vote4.Learn.action', defaultMessage: 'Read' },
};

export const Learn = (props: LearnProps) => <LearnRow messages={messages} {...props} />;
