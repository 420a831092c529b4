import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, type FocusEvent, type ScrollViewProps, type View } from 'react-native';
import { useKeyboardHeight } from 'platform/keyboard';
import { rem } from '../design';
import { measureInPage, measureLayout } from './measure';

/** What stays free below a field that was scrolled to. */
const AIR = 16;

/**
 * Takes the room that a `KeyboardAvoidingView` leaves, and keeps the field that is typed into in it. Its controls take
 * taps while the keyboard is up.
 */
export function KeyboardAvoidingScrollView({ contentContainerStyle, ...props }: ScrollViewProps) {
  const scroller = useRef<ScrollView>(null);
  const field = useRef<View>(null);

  const showField = () => {
    // Scroll views can be measured on every platform, but not by their type.
    const room = { current: scroller.current as unknown as View | null };
    measureLayout(room, ({ pageY: top, height }) =>
      measureLayout(field, (place) => {
        if (place.pageY >= top && place.pageY + place.height <= top + height) return;
        measureInPage(scroller.current, field, ({ pageY }) =>
          scroller.current?.scrollTo({ y: pageY + place.height + rem(AIR) - height }),
        );
      }),
    );
  };

  // A keyboard that goes and comes back at once leaves no trace in the layout's events.
  const keyboard = useKeyboardHeight();
  const keepField = useEffectEvent(showField);
  useEffect(() => keepField(), [keyboard]);

  return (
    <ScrollView
      ref={scroller}
      bounces={false}
      keyboardShouldPersistTaps="always"
      onLayout={showField}
      onFocus={({ target }: FocusEvent) => {
        field.current = target as unknown as View;
        showField();
      }}
      onBlur={() => (field.current = null)}
      {...props}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
