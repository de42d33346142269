export type QueryValue = string | number | boolean | null | undefined;

/** An address with its query. Every value is encoded, so none can add or change a key. Missing values are empty. */
export function withQuery(address: string, values: Record<string, QueryValue>): string {
  const query = Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
    .join('&');
  const last = address.at(-1);
  if (last === '?' || last === '&') return address + query;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

/** Removes queries from a text for the log: they hold tokens, and errors name the address that failed. */
export function withoutQuery(text: unknown): string {
  return String(text).replace(/\?\S*/g, '');
}
