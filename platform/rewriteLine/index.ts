/*
 * Writes changed strings straight into a line's DOM nodes. A missing line or another number of
 * parts changes nothing and gives false.
 */
import { toElement } from '../toElement';
import type { RewriteLine } from './types';

export const rewriteLine: RewriteLine = (line, words) => {
  const nodes = line && toElement(line).childNodes;
  const parts = [words].flat();
  if (nodes?.length !== parts.length) return false;
  nodes.forEach((node, index) => {
    const part = parts[index];
    if (typeof part === 'string' && node.nodeValue !== part) node.nodeValue = part;
  });
  return true;
};
