import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { EquipConfigLO } from '#tables/gear/EquipConfigLO';
import { EquipFixedConfigLO } from '#tables/gear/EquipFixedConfigLO';
import { EquipQualityConfigLO } from '#tables/gear/EquipQualityConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { EquipDetailState } from './EquipDetailState';
import { EquipModule } from './EquipModule';
import type { EquipRecord } from './records';
import { EquipDetailWin } from './view/EquipDetailWin';

type Row = TableRow<typeof EquipConfigLO>;

/** A piece of gear that drops in idle battles. Prizes of the tables name a piece with fixed values. */
@rewardParser(RewardType.EQUIP)
export class EquipRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return EquipModule.ins;
  }
  private fixed: EquipRecord | undefined;

  equipInfo(): EquipRecord | undefined {
    const record: EquipRecord | undefined = (this.reward ?? this.cost)?.contents;
    if (record) return record;
    this.fixed ??= fixedPiece(this.code);
    return this.fixed;
  }

  override get lo(): Row | undefined {
    const own = EquipConfigLO.get(this.code);
    const configId = own ? undefined : this.equipInfo()?.configId;
    return configId === undefined ? own : EquipConfigLO.get(configId);
  }

  override get amount(): number {
    return 1;
  }

  override get isHistoryObtain(): boolean {
    return this.keeper.checkGainEquip(this.code);
  }

  override getShowImg(): string {
    return this.lo?.icon ?? '';
  }

  override getDescription(): string {
    return '';
  }

  override getEffUrl(): string | undefined {
    return EquipQualityConfigLO.get(this.getQuality())?.qualityAnim;
  }

  override getTotalNum(): number {
    return 1;
  }

  override clickHandler(): void {
    if (this.equipInfo()) EquipDetailWin.openOn(LayerType.BATTLE_UP, this, EquipDetailState.LOOKING);
  }

  override disposeObj(): void {
    super.disposeObj();
    this.fixed = undefined;
  }
}

function fixedPiece(code: number): EquipRecord | undefined {
  const fixed = EquipFixedConfigLO.get(code);
  const row = fixed && EquipConfigLO.getMultiOne(['type', 'quality'], [fixed.equipType, fixed.quality]);
  if (!row) return undefined;
  const { equipLv, equipAttrs, equipRates1, equipRates2 } = fixed;
  return { id: code, configId: row.id, equipLv, equipAttrs, equipRates1, equipRates2 };
}
