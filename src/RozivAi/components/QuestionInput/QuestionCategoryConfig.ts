/*
 * Maps a question's category to the label and icon that its card shows.
 */
import { IconType } from 'src/shared/design';

/**
 * Message descriptors, not finished strings: the card spreads one into `FormattedMessage`, which
 * translates it.
 */
const messages = {
  roziv: { id: 'RozivAi.components.QuestionInput.QuestionCategoryConfig.roziv', defaultMessage: 'Roziv' },
  health: { id: 'RozivAi.components.QuestionInput.QuestionCategoryConfig.health', defaultMessage: 'Health' },
  science: {
    id: 'RozivAi.components.QuestionInput.QuestionCategoryConfig.science',
    defaultMessage: 'Science',
  },
  default: {
    id: 'RozivAi.components.QuestionInput.QuestionCategoryConfig.default',
    defaultMessage: 'Default',
  },
};

export function getQuestionCategoryConfig(category: string) {
  switch (category) {
    case 'roziv':
      return { text: messages.roziv, icon: IconType.ROZIV };
    case 'health':
      return { text: messages.health, icon: IconType.HEART };
    case 'science':
      return { text: messages.science, icon: IconType.LIGHTNING };
    // Takes in an empty or unknown category too, so a caller gets a label and an icon for whatever
    // string arrives.
    default:
      return { text: messages.default, icon: IconType.SPARK };
  }
}
