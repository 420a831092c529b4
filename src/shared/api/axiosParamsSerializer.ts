export interface RequestParams {
  [name: string]: string | number | boolean | null | undefined | RequestParams;
}

const pairs = (params: RequestParams, prefix?: string): string[] =>
  Object.entries(params).flatMap(([key, value]) => {
    if (value === undefined || value === null) return [];
    const name = prefix ? `${prefix}[${key}]` : key;
    return typeof value === 'object'
      ? pairs(value, name)
      : [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`];
  });

/** Leaves absent values out and writes the members of a nested record as "query[network]=testnet". */
export const axiosParamsSerializer = (params: RequestParams): string => pairs(params).join('&');
