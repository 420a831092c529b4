import { FittedLine } from 'libs/design-kit/FittedLine';
import { TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';

/** The bar of an information screen: a title that is never cut off, and the way back. */
export function BackBar({ title, onBack }: { title?: string; onBack?: () => void }) {
  const { goBack } = useAppNavigation();
  return (
    <NavigationBar
      leftButtonType={LeftButtonType.BACK}
      onLeftButtonPress={onBack ?? goBack}
      titleComponent={
        title && (
          <FittedLine
            as={TextStyles.TitleS}
            role="heading"
            allowFontScaling={false}
            style={{ textAlign: 'center' }}
            testID={`${general.navigationBarTitle}-title`}
          >
            {title}
          </FittedLine>
        )
      }
    />
  );
}
