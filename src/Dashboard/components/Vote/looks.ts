import option1 from 'assets/images/polls/option_1.webp';
import option1Shine from 'assets/images/polls/option_1_shine.webp';
import option2 from 'assets/images/polls/option_2.webp';
import option2Shine from 'assets/images/polls/option_2_shine.webp';
import { Colors, rem } from 'src/shared/design';
import { MediumTickIcon, SmallTickIcon } from 'src/shared/ui/tickIcons';
import { AnswerType } from '../../store/polls/records';

/** Each of the two cards is rounded on its outer side: together they form one pill. */
const choices = new Map<
  string,
  { bg: typeof option1; shine: typeof option1; startRadius: number; endRadius: number; shadowColor: string }
>([
  [
    AnswerType.Option1,
    {
      bg: option1,
      shine: option1Shine,
      startRadius: rem(16),
      endRadius: rem(4),
      shadowColor: 'rgb(111, 67, 86)',
    },
  ],
  [
    AnswerType.Option2,
    {
      bg: option2,
      shine: option2Shine,
      startRadius: rem(4),
      endRadius: rem(16),
      shadowColor: 'rgb(255, 13, 117)',
    },
  ],
]);

export const getChoiceConfigForAnswer = (value: string) => choices.get(value);

/** Where the round toggle of an option is drawn. */
export enum ToggleType {
  HOME,
  VOTE,
  RESULTS,
}

const besideTitle = {
  tick: MediumTickIcon,
  size: rem(24),
  gap: rem(8),
  flexDirection: 'row',
  align: 'flex-start',
  multiline: true,
  borderWidth: 1.5,
  borderColor: Colors.white,
  backgroundColor: Colors.darkPurple30,
} as const;

const aboveTitle = {
  tick: SmallTickIcon,
  size: rem(16),
  gap: rem(4),
  flexDirection: 'column',
  align: 'center',
  multiline: false,
  borderWidth: 0,
  borderColor: Colors.white,
  backgroundColor: Colors.darkPurple,
} as const;

export const getConfigConfigForType = (type: ToggleType) =>
  type === ToggleType.RESULTS ? aboveTitle : besideTitle;
