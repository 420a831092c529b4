/*
 * Shows the titled row of category cards on the Grow home. The title stays in place whatever the
 * state of the jars, while the row waits until they have been read and UnreadPage stands in for it
 * until then. The whole section is also a target for the onboarding spotlight.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCarousel } from 'platform/carousel';
import { useJarsReading } from '../../../hooks/useJarReads';
import { useAvailableCategories } from '../../../hooks/usePerCategory';
import { rem, TextStyles } from 'src/shared/design';
import { useSpotlightTarget } from 'src/shared/ui/Onboarding/useSpotlightTarget';
import { UnreadPage } from 'src/shared/ui/Unread';
import { Card } from './Card';

const messages = {
  title: { id: 'Grow.components.GrowV2.JarsCategories.index.title', defaultMessage: 'What’s in Jars' },
};

export function JarsCategories() {
  const categories = useAvailableCategories();
  const reading = useJarsReading();
  // Shared by the carousel and the ScrollView. It holds null until the jars are known, because the
  // row isn't mounted before that.
  const row = useRef<ScrollView>(null);
  const carousel = useCarousel(row);
  // Android may flatten a view that only lays out its children. Switching collapsable off keeps a
  // native view there for the spotlight's ref.
  return (
    <View ref={useSpotlightTarget('categories', rem(8))} collapsable={false} style={styles.section}>
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      {reading.isKnown ? (
        <ScrollView ref={row} {...carousel} contentContainerStyle={styles.row}>
          {categories.map((category) => (
            <Card key={category} category={category} />
          ))}
        </ScrollView>
      ) : (
        <UnreadPage reading={reading} />
      )}
    </View>
  );
}

/**
 * Card counts on this padding and gap in its width, so change them together.
 */
const styles = StyleSheet.create({
  section: { gap: rem(12) },
  title: { paddingHorizontal: rem(16) },
  row: { gap: rem(10), paddingHorizontal: rem(16) },
});
