import { SingletonM } from '#framework/decorators';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { ALL, isAssistType, MartialArtsType } from '../../model/MartialArtsType';
import type { CardCost } from './cardCosts';
import { UpStarCostSelection } from './UpStarCostSelection';

const USE_TYPE = 'MARTIAL_ARTS_UPGRADE_STAR_MATERIALS';
const NO_TYPE = '';

function typeKeysOf({ type }: CardCost): string[] {
  if (!type) return [ALL];
  return isAssistType(type) ? [MartialArtsType.QING_GONG, MartialArtsType.XIN_FA, NO_TYPE] : [type, NO_TYPE];
}

/** The items that stand in for a card of their star, and of their type if they name one. */
@SingletonM
export class ReplacementItems {
  declare static readonly ins: ReplacementItems;

  private readonly byStarAndType = new Map<string, BaseRewardParser[]>();
  private readonly byId = new Map<number, { parser: BaseRewardParser; star: number }>();

  constructor() {
    for (const { id, useContent } of ItemConfigLO.getMulti(['useType'], [USE_TYPE])) {
      const parser = RewardModel.ins.getClientParser({ type: 'ITEM', code: id, amount: 1 }, true);
      if (!parser) continue;
      const [starText, type = NO_TYPE] = useContent.split(',');
      const star = Number(starText);
      this.byId.set(id, { parser, star });
      this.byStarAndType.set(`${star}_${type}`, [...this.upStarReplaceItemParsers(star, type), parser]);
      // Where any type will do, the items that can do less go first.
      const all = this.upStarReplaceItemParsers(star, ALL);
      this.byStarAndType.set(`${star}_${ALL}`, type ? [parser, ...all] : [...all, parser]);
    }
  }

  /** The items for cards of exactly this type, of no type (an empty text), or `ALL` of the star. */
  upStarReplaceItemParsers(star: number, type: string): readonly BaseRewardParser[] {
    return this.byStarAndType.get(`${star}_${type}`) ?? [];
  }

  /** The first that stands in for such cards, as a reward; nothing when there is none. */
  rewardsFor(star: number, type: string, amount: number): RewardRecord[] {
    const [item] = this.upStarReplaceItemParsers(star, type);
    return item ? [{ type: item.type, code: item.code, amount }] : [];
  }

  itemParser(itemId: number): BaseRewardParser | undefined {
    return this.byId.get(itemId)?.parser;
  }

  /** 0 for any other item. */
  starOf(itemId: number): number {
    return this.byId.get(itemId)?.star ?? 0;
  }

  /** Up to `count` owned units that can pay a cost and are in none of `reserved`. None can pay for a named kind. */
  available(cost: CardCost, count: number, ...reserved: UpStarCostSelection[]): UpStarCostSelection {
    const found = new UpStarCostSelection();
    if (cost.baseId) return found;
    for (const item of typeKeysOf(cost).flatMap((type) => this.upStarReplaceItemParsers(cost.star, type))) {
      const left = reserved.reduce((rest, selection) => rest - selection.unitsOf(item.code), item.getTotalNum());
      found.addUnits(item.code, Math.min(left, count - found.size));
    }
    return found;
  }
}
