// The exchange's own paths, which are signed.
export const ORDER_PATH = '/v1/order';
export const HOLDING_PATH = '/v1/client/holding?all=false';
