import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCarousel } from 'platform/carousel';
import { useAvailableCategories } from '../../../hooks/usePerCategory';
import { rem, TextStyles } from 'src/shared/design';
import { useSpotlightTarget } from 'src/shared/ui/Onboarding/useSpotlightTarget';
import { Card } from './Card';

const messages = {
  title: { id: 'Grow.components.GrowV2.JarsCategories.index.title', defaultMessage: 'What’s in Jars' },
};

export function JarsCategories() {
  const categories = useAvailableCategories();
  const row = useRef<ScrollView>(null);
  const carousel = useCarousel(row);
  return (
    <View ref={useSpotlightTarget('categories', rem(8))} collapsable={false} style={styles.section}>
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <ScrollView ref={row} {...carousel} contentContainerStyle={styles.row}>
        {categories.map((category) => (
          <Card key={category} category={category} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: rem(12) },
  title: { paddingHorizontal: rem(16) },
  row: { gap: rem(10), paddingHorizontal: rem(16) },
});
