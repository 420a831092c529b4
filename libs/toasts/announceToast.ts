import { isValidElement, type ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { ShownToast } from './ToastController';

/** Behind the screen lock toasts go, and are drawn anew once it is open. */
const announced = new WeakSet<ShownToast>();

/** Has screen readers speak a toast, once. Only browsers do so by its role; there, this call does nothing. */
export function announceToast(toast: ShownToast): void {
  if (announced.has(toast)) return;
  announced.add(toast);
  const text = [toast.title, toast.subtitle, toast.message].map(readText).filter(Boolean).join('\n');
  if (text) AccessibilityInfo.announceForAccessibility(text);
}

/** The text in a message, whose marked parts are elements. */
function readText(node: unknown): string {
  if (Array.isArray(node)) return node.map(readText).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return readText(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
}
