/** A list in JSON. Throws for anything else. */
export function readList<T>(bytes: Uint8Array): T[] {
  const list: unknown = JSON.parse(new TextDecoder().decode(bytes));
  if (!Array.isArray(list)) throw new Error('it holds no list');
  return list;
}
