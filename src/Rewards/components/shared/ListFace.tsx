import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import type { IconType } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { EmptyFace, ErrorFace } from 'src/shared/ui/StateFace';

interface Props {
  /** The query of the list. */
  read: { data?: unknown; isError: boolean; refetch: () => unknown };
  icon: IconType;
  title: MessageDescriptor;
  description: MessageDescriptor;
}

/** Stands in for a list without offers: it is on its way, could not be read, or is empty. */
export const ListFace = ({ read, icon, title, description }: Props) => (
  <ScrollView contentContainerStyle={[styles.page, { paddingBottom: useTabBarInset() }]}>
    {read.data ? (
      <EmptyFace
        icon={icon}
        title={<FormattedMessage {...title} />}
        description={<FormattedMessage {...description} />}
      />
    ) : read.isError ? (
      <ErrorFace onRetry={read.refetch} />
    ) : (
      <Loading style={styles.page} />
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
});
