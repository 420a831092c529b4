import { StyleSheet, View } from 'react-native';
import { useGrowthOptions } from '../../../../flags';
import { rem } from 'src/shared/design';
import { Block } from '../Block';
import { GrowthOption } from './GrowthOption';

const messages = {
  title: {
    id: 'RewardsHub.Grow.components.Grow.GrowthOptions.GrowthOptions.title',
    defaultMessage: 'Growth options',
  },
};

export function GrowthOptions() {
  const options = useGrowthOptions();
  return (
    <Block title={messages.title}>
      <View style={styles.row}>
        {options.map((option) => (
          <GrowthOption key={option.title} {...option} />
        ))}
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: rem(16) },
});
