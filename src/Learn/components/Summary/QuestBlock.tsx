/*
 * Shows the quest that follows a lesson under two lines of text supplied by the caller. The quest
 * itself comes from the store, while the id passed in only says which one is expected.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { isSameId, type Id } from 'src/utils/ids';
import { getSelectedQuestContainer } from '../../store/learnSelectors';
import { Card } from '../Learn/Quests/Card';

interface Props {
  questId?: Id;
  heading: MessageDescriptor;
  header: MessageDescriptor;
}

/** The quest that follows a lesson, once it has been read. */
export function QuestBlock({ questId, heading, header }: Props) {
  const container = useAppSelector(getSelectedQuestContainer);
  // The store may hold no quest yet, or one selected elsewhere. Comparing ids keeps a different
  // quest from showing up under this lesson, and the block stays hidden until the right one is
  // there.
  if (!container || !isSameId(container.quest.id, questId)) return null;
  return (
    <View style={styles.block}>
      <TextStyles.BodyM style={styles.heading}>
        <FormattedMessage {...heading} />
      </TextStyles.BodyM>
      <TextStyles.TitleM role="heading" style={styles.header}>
        <FormattedMessage {...header} />
      </TextStyles.TitleM>
      <Card container={container} isFullSize />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginTop: rem(8) },
  heading: { textAlign: 'center', color: Colors.white80 },
  header: { textAlign: 'center', marginBottom: rem(12) },
});
