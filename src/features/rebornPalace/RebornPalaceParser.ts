import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { Id } from '#framework/requests/Commands';
import { withIds } from '#framework/tally';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RebornPalaceTaskModel } from './RebornPalaceTaskModel';
import type { PalaceContent, PalaceDrawn } from './records';

/** A tower whose layers are reached by spending, round after round. */
export class RebornPalaceParser extends BaseActivityParser<PalaceContent> {
  readonly rebornPalaceModule = new RebornPalaceTaskModel(this);

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.rebornPalaceModule.hasReward());
  }

  override updateAcitivityDraw({ rewardResults, additional }: PalaceDrawn): void {
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    this.updateActivityInfo(additional);
  }

  override updateTaskRewardVo(layerId: Id): void {
    this.content.draws = withIds(this.content.draws, layerId);
    this.upDateRed();
  }

  override disposeObj(): void {
    super.disposeObj();
    this.rebornPalaceModule.dispose();
  }
}
