import type { BargainContent, Helper, Price } from '#features/cutAKnife/records';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import { CAST } from '../cast/cast';
import { activityType } from '../game/activityType';
import { amountsOf } from '../game/records';

const CUTS = [128, 66, 188, 88, 52, 168];

/** The activity; `bargainHelp.ts` answers its requests. */
export default activityType<BargainContent>({
  type: 'CUT_A_KNIFE',
  content: newBargain,
  veteran({ id, content }) {
    for (const member of CAST.slice(10, 15)) cutPrice(id, content, member);
  },
});

export function newBargain(activityId: number): BargainContent {
  const [price] = amountsOf(CutAKnifeConfigLO.get(activityId)?.originalPrice, 1);
  return price ? { originalPrice: price, curPrice: { ...price } } : {};
}

export function priceOf({ curPrice }: BargainContent): Price {
  return { type: '', code: 0, amount: 0, ...curPrice };
}

/** What can still be cut, down to the last stage. */
export function roomOf(activityId: number, bargain: BargainContent): number {
  const lowest = Math.min(1, ...(CutAKnifeConfigLO.get(activityId)?.cutItems ?? []).map(({ discount }) => discount));
  return priceOf(bargain).amount - Math.round(lowest * (bargain.originalPrice?.amount ?? 0));
}

/** Cuts the price for a helper, and gives how much was cut. */
export function cutPrice(activityId: number, bargain: BargainContent, { id, name }: Helper): number {
  const turn = Object.keys(bargain.playerIds ?? {}).length;
  const cut = Math.min(CUTS[turn % CUTS.length] ?? 0, roomOf(activityId, bargain));
  bargain.curPrice = { ...bargain.curPrice, amount: priceOf(bargain).amount - cut };
  bargain.playerIds = { ...bargain.playerIds, [id]: { id, name } };
  bargain.helpCutAmountMap = { ...bargain.helpCutAmountMap, [id]: cut };
  return cut;
}
