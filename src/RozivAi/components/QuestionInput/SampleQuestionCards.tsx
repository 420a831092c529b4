/*
 * Lays the suggested questions out as a row of cards that scrolls. The suggestions are read from
 * the store's cache, and a press on a card goes straight through to the caller.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useCarousel } from 'platform/carousel';
import { rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { rozivAiApi } from '../../store/rozivAiApi';
import { SampleQuestionCard } from './SampleQuestionCard';

/**
 * Reads the cache entry of the request without arguments and starts no request itself. Made once,
 * outside the component, so that renders share one selector.
 */
const getSamples = rozivAiApi.endpoints.getSampleQuestions.select();

interface Props {
  onCardPress: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** What the server suggests to ask, if the start has loaded it. */
export function SampleQuestionCards({ onCardPress, style }: Props) {
  const samples = useAppSelector((state) => getSamples(state).data?.sample_questions);
  const list = useRef<ScrollView>(null);
  const carousel = useCarousel(list as never);
  // Stands after the hooks, which must run in the same order at each render. An empty list passes
  // this check and draws a row without cards.
  if (!samples) return null;
  return (
    <ScrollView ref={list} {...carousel} style={[styles.list, style]} contentContainerStyle={styles.row}>
      {samples.map((sample, index) => (
        <SampleQuestionCard
          key={`${index}-${sample.text}`}
          sampleQuestion={sample}
          onCardPress={onCardPress}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { gap: rem(12), paddingHorizontal: rem(16) },
});
