/*
 * Registers the cards request, which takes no argument, for warming up at the start.
 */
import { warm, type WarmUp } from 'src/shared/startUp';
import { cardsApi } from '../store/home/cardsApi';

export const warmUp: WarmUp[] = [warm(cardsApi.endpoints.getCards, undefined)];
