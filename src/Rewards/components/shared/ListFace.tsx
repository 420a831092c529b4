import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import type { IconType } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { toReading } from 'src/shared/store/reading';
import { EmptyFace } from 'src/shared/ui/StateFace';
import { UnreadPage } from 'src/shared/ui/Unread';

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
    ) : (
      <UnreadPage reading={toReading(read)} />
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
});
