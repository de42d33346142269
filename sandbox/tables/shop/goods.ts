/** The limits of goods. Weeks begin on Monday. */
export const daily = (limit: number) => ({ limit, saleStatus: 'DAY', refCorn: '0 0 0 * * ?' });
export const weekly = (limit: number) => ({ limit, saleStatus: 'WEEK', refCorn: '0 0 0 ? * 1' });
export const monthly = (limit: number) => ({ limit, saleStatus: 'MONTH', refCorn: '0 0 0 1 * ?' });
export const forever = (limit: number) => ({ limit, saleStatus: 'FOREVER' });

export const fromLevel = (level: number) => ({ condition: [{ type: 'LEVEL', content: `${level}` }] });

/** The goods of one mall, numbered from `firstId`; they stand on the shelf in this order. */
export function shelf<Goods extends object>(mallId: string, firstId: number, goods: readonly Goods[]) {
  return goods.map((each, index) => ({ id: firstId + index, mallId, sort: index, ...each }));
}
