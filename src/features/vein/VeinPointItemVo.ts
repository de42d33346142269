import { RewardSO } from '#model/reward/RewardSO';
import { RewardType } from '#model/reward/RewardType';
import type { TableRow } from '#tables/core/TableRow';
import type { VeinPointItemConfigLO } from '#tables/vein/VeinPointItemConfigLO';
import type { VeinAcupointVo } from './VeinAcupointVo';

/** A kind of elixir. */
export class VeinPointItemVo {
  /** One piece of the elixir. */
  readonly reward: RewardSO;
  /** One piece of the elixir into which it is composed. The best kind has none. */
  readonly compositeItem: RewardSO | undefined;

  constructor(readonly config: TableRow<typeof VeinPointItemConfigLO>) {
    this.reward = itemOf(config.id);
    this.compositeItem = config.itemId ? itemOf(config.itemId) : undefined;
  }

  get id(): number {
    return this.config.id;
  }

  /** The level of the acupoints that it serves. */
  get useLv(): number {
    return this.config.level;
  }

  get totalNum(): number {
    return this.reward.parser?.getTotalNum() ?? 0;
  }

  /** Whether the stock covers one strike at the acupoint. */
  isEnoughFor({ lvConfig }: VeinAcupointVo): boolean {
    return !!lvConfig && this.totalNum >= lvConfig.num;
  }
}

function itemOf(code: number): RewardSO {
  return new RewardSO({ type: RewardType.ITEM.name, code, amount: 1 });
}
