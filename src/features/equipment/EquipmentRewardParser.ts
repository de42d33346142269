import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { EquipmentModule } from './EquipmentModule';

type Row = TableRow<typeof EquipmentBaseConfigLO>;

/** An artifact soul. */
@rewardParser(RewardType.EQUIPMENT)
export class EquipmentRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return EquipmentModule.ins;
  }

  override get lo(): Row | undefined {
    return EquipmentBaseConfigLO.get(this.code);
  }

  getType(): Row['type'] | undefined {
    return this.lo?.type;
  }

  override get iconScale(): number {
    return 0.35;
  }

  override getShowImg(): string {
    return this.lo?.icon ?? '';
  }

  override getEffUrl(): string | undefined {
    return EquipmentQualityConfigLO.get(this.getQuality())?.qualityAnim;
  }

  override getQualityKIcon(): string {
    return EquipmentQualityConfigLO.get(this.getQuality())?.dkColor ?? '';
  }

  override getTotalNum(): number {
    return this.keeper.hasEquipmentMap.filter(({ configId }) => configId === this.code).length;
  }

  /** Its table knows no ways to more of them. */
  override notEnoughHandler(): void {}
}
