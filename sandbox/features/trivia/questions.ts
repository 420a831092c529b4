/*
 * Holds the round's topic and its questions with their answers. entry numbers the answers and
 * keeps what a player sees while choosing apart from what gives the answer away. The round walks
 * through the list by index, so the order and length here decide its course.
 */
import type { Question, QuestionInfo } from '../../../src/Trivia/store/records';

interface Entry {
  question: Question;
  /**
   * Its title repeats the right answer, so it may go out only once the player has answered, as
   * judge does.
   */
  info: QuestionInfo;
  /**
   * An answer's id, counted from 1, not its index: 2 in the first question means 'About 800 km',
   * at index 1.
   */
  rightId: number;
}

const entry = (
  id: number,
  text: string,
  rightId: number,
  answers: string[],
  title: string,
  description: string,
): Entry => ({
  question: { id, text, answers: answers.map((answer, index) => ({ id: index + 1, text: answer })) },
  info: { title, description },
  rightId,
});

export const TOPIC = 'Great walks of the world';

/** The questions in the order of the round. */
export const entries = [
  entry(
    1,
    'How long is the Way of Saint James from the Pyrenees to Santiago?',
    2,
    ['About 80 km', 'About 800 km', 'About 8,000 km'],
    'About 800 km',
    'Most people take four to five weeks for it. Yellow arrows and scallop shells show the way, and a stamp from each stop proves that you have walked.',
  ),
  entry(
    2,
    'Where does the Inca Trail end?',
    3,
    ['At Lake Titicaca', 'In Lima', 'At Machu Picchu'],
    'At Machu Picchu',
    'The last steps lead through the Sun Gate, from where the old city lies below in the morning light. Only a few hundred people a day may set out.',
  ),
  entry(
    3,
    'How many steps does a person take for one kilometre?',
    1,
    ['About 1,300', 'About 300', 'About 5,000'],
    'About 1,300',
    'It depends on your height: the taller you are, the fewer you need. Ten thousand steps make seven to eight kilometres.',
  ),
  entry(
    4,
    'Which trail runs along the east of the United States?',
    2,
    ['The Pacific Crest Trail', 'The Appalachian Trail', 'The Oregon Trail'],
    'The Appalachian Trail',
    'It is 3,500 km long and crosses fourteen states. One in four who set out to walk it whole arrives at its end.',
  ),
];
