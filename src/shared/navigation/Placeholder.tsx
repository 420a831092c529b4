import { useRoute } from '@react-navigation/native';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';
import { useAppNavigation } from './appNavigation';
import { RouteSheet, useIsInSheet } from './RouteSheet';
import { useIsStartOfTab } from './useIsStartOfTab';

const messages = {
  text: {
    id: 'shared.navigation.Placeholder.text',
    defaultMessage: 'This part of the wallet is still being built.',
  },
};

const getTitle = (routeName: string) =>
  routeName.replace(/Navigator$|Root$|V2$/, '').replace(/([a-z])([A-Z])/g, '$1 $2');

/** Stands in for a screen or sheet that is not built yet. */
export function Placeholder() {
  const { name } = useRoute();
  const { goBack } = useAppNavigation();
  const isInSheet = useIsInSheet();
  const isStartOfTab = useIsStartOfTab();

  const content = (
    <View style={styles.screen} testID={`placeholder-${name}`}>
      <NavigationBar
        ignoreSafeArea={isInSheet}
        leftButtonType={isStartOfTab ? undefined : isInSheet ? LeftButtonType.CLOSE : LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <View style={styles.message}>
        <RozivLogoSymbol tint={Colors.white30} />
        <TextStyles.TitleM role="heading" style={styles.title}>
          {getTitle(name)}
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.text}>
          <FormattedMessage {...messages.text} />
        </TextStyles.BodyM>
      </View>
    </View>
  );
  return isInSheet ? <RouteSheet>{content}</RouteSheet> : content;
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rem(32),
    paddingBottom: rem(96),
  },
  title: { marginTop: rem(24), textAlign: 'center' },
  text: { marginTop: rem(8), textAlign: 'center', color: Colors.white60 },
});
