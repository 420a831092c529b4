/*
 * Shows the app's navigation bar with different buttons, titles and sizes, and reports presses in
 * the first shelf's heading. Every live button passes its own label to one shared state, so the
 * heading names the last one pressed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Colors, Icon, IconType, TextStyles } from 'src/shared/design';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType, NavigationBarSize, RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { Page, Shelf } from '../Shelf';

export default function NavigationBarPage() {
  const [pressed, setPressed] = useState('nothing yet');
  // Called while rendering, this returns the handler that stores the label later. Left and right
  // buttons of the same kind have different labels, so the heading tells them apart; the back
  // buttons share one.
  const press = (name: string) => () => setPressed(name);
  // The third bar has buttons on both sides of an overlong title, to show how it gives way. The
  // bar titled Busy has its left button disabled and needs no handler. The last one replaces the
  // text title with a component, here a thin pink line.
  return (
    <Page>
      <Shelf title={`Pressed: ${pressed}`}>
        <NavigationBar title="Send" leftButtonType={LeftButtonType.BACK} onLeftButtonPress={press('back')} />
        <NavigationBar
          title="Choose a jar"
          leftButtonType={LeftButtonType.CLOSE}
          onLeftButtonPress={press('left close')}
          rightButton={<Icon type={IconType.INFO} size="24" />}
          onRightButtonPress={press('info')}
        />
        <NavigationBar
          title="A title that is far too long for the bar"
          leftButtonType={LeftButtonType.DOWN}
          onLeftButtonPress={press('left down')}
          rightButtonType={RightButtonType.CLOSE}
          onRightButtonPress={press('right close')}
        />
        <NavigationBar
          title="History"
          leftButtonType={LeftButtonType.BACK}
          onLeftButtonPress={press('back')}
          rightComponent={<TextStyles.CalloutL>Filter</TextStyles.CalloutL>}
        />
        <NavigationBar title="Busy" leftButtonType={LeftButtonType.BACK} isLeftButtonDisabled />
      </Shelf>
      <Shelf title="Small">
        <NavigationBar
          title="Confirm activation"
          size={NavigationBarSize.SMALL}
          rightButtonType={RightButtonType.DOWN}
          onRightButtonPress={press('right down')}
        />
        <NavigationBar
          titleComponent={<View style={{ height: 4, borderRadius: 2, backgroundColor: Colors.pink }} />}
          size={NavigationBarSize.SMALL}
          leftButtonType={LeftButtonType.BACK}
          onLeftButtonPress={press('back')}
        />
      </Shelf>
    </Page>
  );
}
