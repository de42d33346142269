import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { TableRow } from '#tables/core/TableRow';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import type { TimeSettingLO } from '#tables/shop/TimeSettingLO';
import { offeredIds } from './goodsRecords';
import { MallHelper } from './MallHelper';
import { MallModule } from './MallModule';
import type { Goods, Mall } from './records';

export type RefreshSetting = TableRow<typeof TimeSettingLO>;
/** The malls under one tab of the scene; the first stands for them all. */
export type MallGroup = [first: Mall, ...others: Mall[]];

const LIMIT_NAMES: Readonly<Record<string, string>> = {
  DAY: '日限购',
  WEEK: '周限购',
  MONTH: '月限购',
  YEAR: '年限购',
  FOREVER: '永久限购',
};

/** The malls that the player may enter, by their types. */
export function listedMalls(): MallGroup[] {
  const byType = new Map<string, MallGroup>();
  for (const mall of [...MallSettingLO.getAll()].sort((a, b) => a.sort - b.sort)) {
    const isShown = mall.abType !== 'A' && ConditionMgr.checkShowCondition(mall.lockKey);
    if (!isShown || !MallHelper.ins.isMallOpenById(mall.id)) continue;
    const group = byType.get(mall.mallType);
    if (group) group.push(mall);
    else byType.set(mall.mallType, [mall]);
  }
  return [...byType.values()];
}

/** What stands on a mall's shelf, in its order. */
export function shelvedGoods(mall: Mall): Goods[] {
  const goods =
    mall.type === 'RANDOM'
      ? offeredIds(MallModule.ins.GetMallLogByMallId(mall.id)?.buyLog).flatMap((id) => GoodsSettingLO.get(id) ?? [])
      : MallHelper.ins.getGoodsLoById(mall.id);
  return goods.filter(({ canShow }) => ConditionMgr.checkExpressCondition(canShow));
}

export const isSoldOut = (goods: Goods) => MallModule.ins.GetCanBuyTime(goods) <= 0;

/** The goods in their order, but those that are sold out stand behind the rest. */
export function soldOutLast(goods: readonly Goods[]): Goods[] {
  return [...goods.filter((each) => !isSoldOut(each)), ...goods.filter(isSoldOut)];
}

/** "日限购:3"; empty without a limit. */
export function limitText(goods: Goods): string {
  if (goods.limit <= 0 && !goods.vipLimit) return '';
  return `${LIMIT_NAMES[goods.saleStatus] ?? '限购'}:${Math.max(0, MallModule.ins.GetCanBuyTime(goods))}`;
}

/** Markup: all that a locked goods asks for, a line each. */
export function lockText({ condition = [] }: Goods): string {
  return ConditionMgr.getVieifyDescs(condition, (parser, index) => {
    const content = condition[index]?.content ?? '';
    return parser.getConditionDescHTML?.(content) ?? parser.getConditionDesc(content);
  }).join('<br/>');
}

/** A realm without a number of its own has that of the nearest below it. */
export function paidRefreshLimit(
  { limit, refLimit }: Pick<RefreshSetting, 'limit' | 'refLimit'>,
  realm: number,
): number {
  return limit > 0
    ? limit
    : (refLimit
        ?.slice(0, realm + 1)
        .filter((times) => times > 0)
        .at(-1) ?? 0);
}
