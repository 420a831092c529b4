import { currencyCodes } from '../../sandbox/features/trade/currencyCodes';
import { gradient, newId, picture, type Layer, type Pictures } from './kit';
import { lettering } from './kit/lettering';

const COLORS = [
  ['#6FE3B4', '#1C8F6B'],
  ['#7FB2FF', '#2F56C8'],
  ['#FFC476', '#D5742A'],
  ['#F59AC0', '#B93A79'],
  ['#B9A2FF', '#6A3FD1'],
  ['#7BDCEB', '#1F86A8'],
];

/** Signs that the text font has; other currencies go by their code. */
const signs: Record<string, string> = {
  USD: '$',
  EUR: '€',
  GBP: '£',
  JPY: '¥',
  INR: '₹',
  KRW: '₩',
  ILS: '₪',
  VND: '₫',
  PHP: '₱',
  TRY: '₺',
  UAH: '₴',
  NGN: '₦',
  KZT: '₸',
};

function disc(code: string, index: number): Layer {
  const id = newId();
  const sign = signs[code];
  const text = lettering(sign ?? code, sign ? { x: 16, y: 22.6, size: 19 } : { x: 16, y: 19.8, size: 11 });
  return `${gradient(id, COLORS[index % COLORS.length]!)}<circle cx="16" cy="16" r="16" fill="url(#${id})"/>
    <circle cx="16" cy="16" r="14.4" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width=".8"/>
    <path d="${text}" fill="#fff"/>`;
}

export const pictures: Pictures = Object.fromEntries(
  currencyCodes.map((code, index) => [
    `/sandbox/files/currencies/${code.toLowerCase()}`,
    picture(32, 32, disc(code, index)),
  ]),
);
