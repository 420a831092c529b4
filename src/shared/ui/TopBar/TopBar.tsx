import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';
import { UnderlinedTabs, type TopTabsProps } from './UnderlinedTabs';

const renderLabel = (label: string, isSelected: boolean) => (
  <TextStyles.CalloutL
    numberOfLines={1}
    style={!isSelected && styles.dim}
    testID={isSelected ? portfolioScreen.tabTitleSelected : portfolioScreen.tabTitle}
  >
    {label}
  </TextStyles.CalloutL>
);

/** The tab bar of `TopTabs`. */
export const TopBar = (props: TopTabsProps) => (
  <View style={styles.bar}>
    <UnderlinedTabs {...props} renderLabel={renderLabel} />
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: rem(16), paddingTop: rem(16), paddingBottom: rem(8) },
  dim: { color: Colors.white60 },
});
