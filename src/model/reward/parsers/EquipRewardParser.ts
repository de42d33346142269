import { EquipConfigLO } from '#tables/EquipConfigLO';
import { openView } from '../../openView';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = NonNullable<ReturnType<typeof EquipConfigLO.get>>;

/** A piece of gear that drops in idle battles. */
@rewardParser(RewardType.EQUIP)
export class EquipRewardParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'EquipModule';

  override get lo(): Row | undefined {
    return EquipConfigLO.get(this.code);
  }

  override getTotalNum(): number {
    return 1;
  }

  override clickHandler(): void {
    openView('EquipDetailWin', this);
  }
}
