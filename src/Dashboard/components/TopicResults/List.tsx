import type { ReactElement } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextStyles, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useNetworkReturn } from 'src/shared/hooks/useNetworkReturn';
import { Loading } from 'src/shared/ui/Loading/Loading';
import type { Id } from 'src/utils/ids';
import { useTopicById } from '../../hooks/polls/useTopicById';
import { EstimateCard } from './EstimateCard';
import { Header } from './Header';

const messages = {
  myEstimateTitle: {
    id: 'Dashboard.components.TopicResults.List.myEstimateTitle',
    defaultMessage: 'Your latest estimation',
  },
  otherEstimatesTitle: {
    id: 'Dashboard.components.TopicResults.List.otherEstimatesTitle',
    defaultMessage: 'Latest users estimations',
  },
};

const LOADER_SIZE = 70;

const SectionTitle = (title: MessageDescriptor) => (
  <TextStyles.TitleS role="heading" style={styles.title}>
    <FormattedMessage {...title} />
  </TextStyles.TitleS>
);

interface Props {
  topicId: Id;
  onChangeEstimation: () => void;
}

/** The figures of all estimates, the user's own, and everybody's page by page. */
export function List({ topicId, onChangeEstimation }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { replies, myReplies, medianValue, averageValue, repliesCount, isExpired, ...paging } =
    useTopicById(topicId);
  useMount(() => void paging.loadReplies());
  useNetworkReturn(() => replies.length === 0 && paging.loadReplies());

  const own = myReplies[0] && {
    key: 'my_estimate',
    row: (
      <EstimateCard
        topicId={topicId}
        reply={myReplies[0]}
        highlighted
        onChangeEstimation={isExpired ? undefined : onChangeEstimation}
      />
    ),
  };
  const rows: { key: string; row: ReactElement }[] = [
    {
      key: 'header',
      row: <Header repliesCount={repliesCount} median={medianValue} average={averageValue} />,
    },
    ...(own ? [{ key: 'my_estimate_header', row: SectionTitle(messages.myEstimateTitle) }, own] : []),
    { key: 'estimates_header', row: SectionTitle(messages.otherEstimatesTitle) },
    ...replies.map((reply) => ({
      key: `estimate-${reply.id}`,
      row: <EstimateCard topicId={topicId} reply={reply} />,
    })),
  ];

  return (
    <FlatList
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => item.row}
      onEndReached={() => void paging.loadReplies()}
      onEndReachedThreshold={0.2}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={paging.loadingReplies ? <Loading size={LOADER_SIZE} /> : null}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + rem(16) }]}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: rem(12), padding: rem(16) },
  title: { marginTop: rem(12) },
});
