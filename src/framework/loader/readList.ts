/** Reads a JSON list. Throws for any other content. */
export function readList<T>(bytes: Uint8Array): T[] {
  const list: unknown = JSON.parse(new TextDecoder().decode(bytes));
  if (!Array.isArray(list)) throw new Error('it holds no list');
  return list;
}
