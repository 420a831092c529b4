import { StyleSheet } from 'react-native';
import { PillsNavigationWrapper } from 'src/RewardsV2/components/shared/PillsNavigationWrapper';
import { rem } from 'src/shared/design';
import { PillsNavigationBar } from './PillsNavigationBar';
import type { OfferSection } from './sections';

interface Props {
  sections: Pick<OfferSection, 'key' | 'pillName'>[];
  selected?: string;
  onPress: (key: string) => void;
}

/** The pills above a list's sections. */
export const SectionPills = ({ sections, selected, onPress }: Props) => (
  <PillsNavigationWrapper>
    <PillsNavigationBar
      pills={sections.map(({ key }) => key)}
      selected={selected}
      getNameOfType={(pill) => sections.find(({ key }) => key === pill)?.pillName ?? ''}
      onPress={onPress}
      style={styles.bar}
    />
  </PillsNavigationWrapper>
);

const styles = StyleSheet.create({
  bar: { marginTop: rem(20), marginBottom: rem(4) },
});
