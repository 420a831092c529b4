import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, type Text } from 'react-native';
import { keepLinesFitting } from 'platform/fitLine';
import { TextStyles } from 'src/shared/design/TextStyles';

/** The sentence on a swipe control. It is shown whole: on two lines at most, and smaller where need be. */
export function SwipeLabel({ children, testID }: { children?: ReactNode; testID?: string }) {
  const text = useRef<Text>(null);
  useEffect(() => keepLinesFitting(text.current), []);
  return (
    <TextStyles.CalloutL
      ref={text}
      numberOfLines={2}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={1.3}
      style={styles.label}
      testID={testID}
    >
      {children}
    </TextStyles.CalloutL>
  );
}

const styles = StyleSheet.create({ label: { width: '100%', textAlign: 'center' } });
