import { UiId } from '#framework/UiId';
import type { GainWay } from '#model/gainWay/GainWay';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { GemstoneModule } from './model/GemstoneModule';

type Row = TableRow<typeof GemstoneLevelConfigLO>;

/** A gemstone of a level. */
@rewardParser(RewardType.GEMSTONE)
export class GemstoneParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return GemstoneModule.ins;
  }

  override get lo(): Row | undefined {
    return GemstoneLevelConfigLO.get(this.code);
  }

  get baseLo() {
    return this.lo && GemstoneConfigLO.get(this.lo.baseId);
  }

  override getName(): string {
    return this.lo ? `${this.lo.level}级${this.lo.name}` : '';
  }

  override getShowImg(): string {
    return this.lo?.img ?? '';
  }

  override getAttrs(): Row['baseAttrs'] {
    return this.lo?.baseAttrs;
  }

  /** Every level is made of the one below. */
  override getWays(): readonly GainWay[] {
    return [{ type: UiId.GEMSTONE_COMPOSITE, actionName: '合成' }];
  }

  override getTotalNum(): number {
    const { baseLo, lo, keeper } = this;
    return baseLo && lo ? keeper.stock.getGemstoneTotalCount(baseLo.type, lo.level) : 0;
  }
}
