/*
 * Checks each notation with and without opacity. In '#FF0D7533' the last byte is 33, thus 51 of
 * 255, or 0.2.
 */
import { toStop } from './toStop';

test.each([
  ['rgba(255, 13, 117, 0.3)', { stopColor: 'rgb(255, 13, 117)', stopOpacity: 0.3 }],
  ['#FF0D7533', { stopColor: '#FF0D75', stopOpacity: 0.2 }],
  ['transparent', { stopColor: '#000', stopOpacity: 0 }],
  ['#FF0D75', { stopColor: '#FF0D75' }],
  ['rgb(255, 13, 117)', { stopColor: 'rgb(255, 13, 117)' }],
])('%s gives its opacity apart', (color, stop) => {
  expect(toStop(color)).toEqual(stop);
});
