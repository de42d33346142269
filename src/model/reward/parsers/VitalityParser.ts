import type { TableRow } from '#tables/core/TableRow';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { VitalityModule } from '../../vitality/VitalityModule';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof VitalitySettingLO>;

/** Stamina of one kind. The code 0 stands for the first. */
@rewardParser(RewardType.VITALITY)
export class VitalityParser extends KeptRewardParser<Row> {
  protected override get keeper(): VitalityModule {
    return VitalityModule.ins;
  }

  override get lo(): Row | undefined {
    return VitalitySettingLO.get(this.code || 1);
  }

  override getTotalNum(): number {
    return this.keeper.GetValue(this.code || 1);
  }
}
