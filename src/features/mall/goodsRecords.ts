import type { GoodsRecord, MallRecord } from './records';

function goodsIdOf({ goods }: GoodsRecord): string {
  return `${goods}`.replace(/#.*/, '');
}

/** In a refreshing mall the key says nothing of the goods, and may even be the id of another one. */
export function findRecord(mall: MallRecord | null | undefined, goodsId: number): GoodsRecord | undefined {
  const records = mall?.records ?? {};
  const isOfGoods = (record: GoodsRecord) => goodsIdOf(record) === `${goodsId}`;
  const keyed = records[goodsId];
  return keyed && (!keyed.goods || isOfGoods(keyed)) ? keyed : Object.values(records).find(isOfGoods);
}

/** Makes the record when the goods has none. */
export function ensureRecord(mall: MallRecord, goodsId: number): GoodsRecord {
  const found = findRecord(mall, goodsId);
  if (found) return found;
  const record = { count: 0, goods: goodsId };
  mall.records = { ...mall.records, [goodsId]: record };
  return record;
}

/** The ids of what a refreshing mall offers, as they stand on the shelf. */
export function offeredIds(mall: MallRecord | null | undefined): string[] {
  const records = mall?.records ?? {};
  const offered = mall?.showOrder?.length
    ? mall.showOrder.flatMap((key) => records[key] ?? [])
    : Object.values(records);
  return offered.map(goodsIdOf);
}
