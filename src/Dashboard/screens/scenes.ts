/*
 * Lists the scenes for the topic screens and the questionnaire, with the steps that bring the
 * Topic screen past its proposal.
 */
import type { Scene } from '../../../e2e/Scene';

const READ = 'I’ve read everything';

export const scenes: Scene[] = [
  {
    route: 'Topic',
    params: { topicId: 3 },
    waitMs: 1200,
    act: (wallet) => wallet.getByRole('button', { name: READ }).click(),
  },
  {
    route: 'Topic',
    name: 'choice',
    params: { topicId: 3 },
    waitMs: 1200,
    // The value is filled in only after a pause that follows the closing press, and the combobox
    // is pressed last.
    async act(wallet) {
      await wallet.getByRole('button', { name: READ }).click();
      await wallet.page.waitForTimeout(900);
      await wallet.getByTestId('topicValue').fill('12.5');
      await wallet.getByRole('combobox').click();
    },
  },
  { route: 'TopicResults', params: { topicId: 3 }, waitMs: 1200 },
  { route: 'DemographicQuestionnaire', narrow: true },
];
