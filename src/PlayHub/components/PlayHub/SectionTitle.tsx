import { StyleSheet } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';

/** As the server's configuration words it, if at all. */
export const SectionTitle = ({ title }: { title?: string }) =>
  title ? (
    <TextStyles.TitleS role="heading" style={styles.title}>
      {title}
    </TextStyles.TitleS>
  ) : null;

const styles = StyleSheet.create({
  title: { marginHorizontal: rem(16), marginBottom: rem(12) },
});
