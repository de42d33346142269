/** Bits 40 to 49 of a player's or guild's id hold the number of its server. */
export function serverNumber(id: number | string): number {
  return Number((BigInt(id) >> 40n) & 1023n);
}
