import { ListedRewardParser } from '#model/reward/parsers/ListedRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import { CorpsModule } from './CorpsModule';

/** Activity points of the guild. They are never spent here. */
@rewardParser(RewardType.CORPS_RESOURCE)
export class CoprsResourceParser extends ListedRewardParser {
  protected override get keeper(): CorpsModule {
    return CorpsModule.ins;
  }

  override getName(): string {
    return this.lo?.name ?? `CORPS_RESOURCE${this.code}`;
  }

  override getTotalNum(): number {
    return this.keeper.corpsVo?.dailyActive ?? 0;
  }

  override checkCost(): boolean {
    return true;
  }
}
