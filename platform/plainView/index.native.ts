/*
 * Phones take React Native's own view and text, and show a drawing's children as they are.
 */
import { Text, View } from 'react-native';
import type * as Plain from './types';

export const PlainView: Plain.PlainView = View;
export const PlainText: Plain.PlainText = Text;
export const PlainDrawing: Plain.PlainDrawing = ({ children }) => children;
