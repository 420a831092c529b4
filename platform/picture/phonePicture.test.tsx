/*
 * Draws the phone side's picture from a source that names its own size, and checks that the
 * computed size comes from the style alone.
 */
import { render, screen } from '@testing-library/react';
import { StyleSheet } from 'react-native';
import { Picture } from './index.native';

test('a picture fills its place, however large the file is', () => {
  const source = { uri: 'ground.webp', width: 1125, height: 2436 };
  render(
    <>
      <Picture source={source} style={StyleSheet.absoluteFill} testID="filling" />
      <Picture source={source} style={{ width: 100, aspectRatio: 2 }} testID="wide" />
    </>,
  );
  const getSize = (id: string) => {
    const { width, height } = getComputedStyle(screen.getByTestId(id));
    return [width, height];
  };
  // `absoluteFill` names no width or height, so both stay `auto` instead of 1125 and 2436 pixels.
  expect(getSize('filling')).toEqual(['auto', 'auto']);
  expect(getSize('wide')).toEqual(['100px', 'auto']);
});
