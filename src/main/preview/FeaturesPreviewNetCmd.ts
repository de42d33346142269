import { SingletonM } from '#framework/decorators';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { FeaturesPreviewModuleIdx } from '#net/protocol/FeaturesPreviewModuleIdx';
import { FeaturesPreviewModule } from './FeaturesPreviewModule';
import type { FeaturesPreviewCommands } from './records';

/** Claims the rewards of the features preview. */
@SingletonM
export class FeaturesPreviewNetCmd extends BaseNetModule<FeaturesPreviewCommands> {
  declare static readonly ins: FeaturesPreviewNetCmd;
  static override readonly moduleId = FeaturesPreviewModuleIdx.MODULE;

  private readonly netDraw = this.command(FeaturesPreviewModuleIdx.DRAW_REWARD, ['id'], new RequestLock());

  drawReward(id: number): void {
    this.netDraw(id, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FeaturesPreviewModule.ins.updateDrawIds(id);
    });
  }
}
