import { SingletonM } from '#framework/decorators';
import { ItemUseType } from '#model/bag/ItemType';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { RewardModel } from '#model/reward/RewardModel';
import type { TableRow } from '#tables/core/TableRow';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';

export type ItemRow = TableRow<typeof ItemConfigLO>;

/** The experience that one such item gives, or the chance that it adds. */
export const worthOf = (item: ItemRow | undefined): number => Number(item?.useContent) || 0;

const itemsOf = ({ name }: ItemUseType) => [...ItemConfigLO.getMulti(['useType'], [name])];
const bestFirst = (a: ItemRow, b: ItemRow) => b.quality - a.quality;

/** The items of the bag that refine a piece, and those that help it to its next stage. */
@SingletonM
export class EquipItems {
  declare static readonly ins: EquipItems;

  /** The highest quality first. */
  readonly equipRefineCostLos: readonly ItemRow[] = itemsOf(ItemUseType.MARTIAL_ARTS_EQUIP_EXP).sort(bestFirst);
  /** The lowest first. */
  readonly equipRefineCostLos1: readonly ItemRow[] = itemsOf(ItemUseType.MARTIAL_ARTS_EQUIP_EXP).sort((a, b) =>
    bestFirst(b, a),
  );
  readonly equipStageCostLos: readonly ItemRow[] = itemsOf(ItemUseType.MARTIAL_ARTS_EQUIP_STAGE_RATE).sort(bestFirst);
  private readonly parsers = new Map<number, BaseRewardParser | undefined>();

  /** One of the item as a cost. The parser is kept for good: don't give it back. */
  parserOf({ id }: ItemRow): BaseRewardParser | undefined {
    if (!this.parsers.has(id)) {
      this.parsers.set(id, RewardModel.ins.getClientParser({ type: 'ITEM', code: id, amount: 1 }, true));
    }
    return this.parsers.get(id);
  }

  ownedOf(item: ItemRow): number {
    return this.parserOf(item)?.getTotalNum() ?? 0;
  }

  /** What all experience items of the bag are worth. */
  ownedExp(): number {
    return this.equipRefineCostLos.reduce((sum, item) => sum + this.ownedOf(item) * worthOf(item), 0);
  }

  /** The player owns something that raises the chance of a stage. */
  equipStageCostRed(): boolean {
    return this.equipStageCostLos.some((item) => this.ownedOf(item) > 0);
  }
}
