import hand from './hand.webp';

export const images = { 'hand.webp': hand };
