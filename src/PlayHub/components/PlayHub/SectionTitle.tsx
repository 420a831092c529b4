import { StyleSheet } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';

/** The title that the server's configuration gives a section, if any. */
export const SectionTitle = ({ title }: { title?: string }) =>
  title ? (
    <TextStyles.TitleS role="heading" style={styles.title}>
      {title}
    </TextStyles.TitleS>
  ) : null;

const styles = StyleSheet.create({
  title: { marginHorizontal: rem(16), marginBottom: rem(12) },
});
