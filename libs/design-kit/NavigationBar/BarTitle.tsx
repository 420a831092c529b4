import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { OS } from 'platform/os';
import { TextOrView } from '../TextOrView';
import { TextStyles } from '../TextStyles';

interface BarTitleProps {
  children?: ReactNode;
  isSmall: boolean;
}

/** A title that is too long shrinks a little on iOS and is cut off elsewhere. */
export const BarTitle = ({ children, isSmall }: BarTitleProps) => (
  <TextOrView
    as={isSmall ? TextStyles.CalloutL : TextStyles.TitleS}
    adjustsFontSizeToFit={OS === 'ios'}
    allowFontScaling={false}
    minimumFontScale={0.8}
    numberOfLines={1}
    style={styles.text}
  >
    {children}
  </TextOrView>
);

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
});
