/** What the auction offers after the world boss was slain, the best first, and the gold that each thing begins at. */
export const SPOILS: readonly (readonly [thing: string, price: number])[] = [
  ['2_1602_1', 1200],
  ['2_1202_1', 1000],
  ['2_1604_1', 900],
  ['2_1601_1', 800],
  ['2_1401_5', 600],
  ['2_1003_10', 500],
  ['0_0_2000000', 400],
  ['2_1105_20', 300],
  ['2_1301_5', 300],
  ['2_1103_30', 200],
  ['0_0_500000', 100],
  ['2_1501_10', 100],
];
