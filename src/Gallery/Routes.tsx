/*
 * Puts one gallery page into a stack navigator, together with a placeholder screen for each other
 * route name. Controls that navigate by name thus find a target, and the placeholder shows which
 * route was reached.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { NavigationTheme } from 'src/App/navigation/NavigationTheme';
import { TextStyles } from 'src/shared/design';
import { Page } from './Shelf';

/**
 * Created outside the component, since a navigator made during a render would lose its state on
 * the next one.
 */
const Stack = createStackNavigator();

const Elsewhere = ({ route }: { route: { name: string } }) => (
  <Page>
    <TextStyles.TitleS>{route.name}</TextStyles.TitleS>
  </Page>
);

interface Props {
  page: ComponentType;
  /** Routes that the page's controls lead to. Only their names are shown. */
  others: string[];
}

/** A gallery page whose controls can open screens. */
export const Routes = ({ page, others }: Props) => (
  <NavigationContainer theme={NavigationTheme} documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Page" component={page} />
      {others.map((name) => (
        <Stack.Screen key={name} name={name} component={Elsewhere} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);
