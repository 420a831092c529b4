import { createApiThunk } from 'src/shared/api/apiThunk';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { DEADLINE } from 'src/shared/chain/patience';
import type { SignedOrderlyRequest } from '../../trade/orders';
import type { TradeBatch, TradeRecord } from '../../trade/tradeRecord';

const options = { timeout: DEADLINE };

/** Has the server place the orders of a trade. */
export const sendTradeOrdersBatch = createApiThunk('api/tradeOrdersBatch', async (batch: TradeBatch) => {
  const url = path`/api/v1/portfolio/trades.json`;
  return (await httpClient.post<Envelope<TradeRecord>>(url, batch, options)).data.data;
});

export const getTrade = createApiThunk('api/getTrade', async (id: TradeRecord['id']) => {
  const url = path`/api/v1/portfolio/trades/${id}`;
  return (await httpClient.get<Envelope<TradeRecord>>(url, options)).data.data;
});

/** Hands the server another order that buys back what a trade has sold in vain. */
export const retryOrder = createApiThunk(
  'api/retryOrder',
  async ({ id, order }: { id: TradeRecord['id']; order: SignedOrderlyRequest }) => {
    await httpClient.post(path`/api/v1/portfolio/trades/${id}/retry`, { type: 'buyback', order }, options);
  },
);
