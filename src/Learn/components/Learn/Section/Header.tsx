/*
 * Draws a section heading for the hub's list, with a button beside it when there is somewhere to
 * go. The title is looked up by the type of the row, so the caller passes no text.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonSize, TextStyles, rem } from 'src/shared/design';
import { LearnItemType } from '../learnItems';

const messages = {
  quests: { id: 'Learn.components.Learn.Section.Header.quests', defaultMessage: 'Quests' },
  lessons: { id: 'Learn.components.Learn.Section.Header.lessons', defaultMessage: 'Lessons' },
  action: { id: 'Learn.components.Learn.Section.Header.action', defaultMessage: 'See all' },
};

/**
 * Partial, because only the two heading kinds have a title; a new kind of heading needs an entry
 * here to be seen.
 */
const titles: Partial<Record<LearnItemType, typeof messages.quests>> = {
  [LearnItemType.QUESTS_HEADER]: messages.quests,
  [LearnItemType.LESSONS_HEADER]: messages.lessons,
};

interface Props {
  type: LearnItemType;
  /**
   * Leaving it out hides the button, as the list does for the lessons.
   */
  onPressAll?: () => void;
}

export function Header({ type, onPressAll }: Props) {
  // Undefined for rows that aren't headings, in which case nothing is drawn.
  const title = titles[type];
  return (
    title && (
      <View style={styles.row}>
        <TextStyles.TitleM role="heading" style={styles.title}>
          <FormattedMessage {...title} />
        </TextStyles.TitleM>
        {onPressAll && (
          <Button size={ButtonSize.SMALL} color={ButtonColor.SEMIWHITE} onPress={onPressAll}>
            <FormattedMessage {...messages.action} />
          </Button>
        )}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    minHeight: rem(40),
    marginTop: rem(8),
    marginBottom: rem(8),
    paddingHorizontal: rem(16),
  },
  title: { flexShrink: 1 },
});
