import type { ReactNode } from 'react';
import { Button, ButtonBorderRadius, ButtonColor, ButtonHPaddingSize, ButtonSize } from 'src/shared/design';

interface Props {
  icon: ReactNode;
  children: ReactNode;
  onPress: () => void;
}

/** Stands at the end of a topic's navigation bar. */
export const PillButton = (props: Props) => (
  <Button
    size={ButtonSize.SMALL}
    color={ButtonColor.SEMIWHITE}
    hPaddingSize={ButtonHPaddingSize.MEDIUM}
    borderRadius={ButtonBorderRadius.ROUNDED_12}
    {...props}
  />
);
