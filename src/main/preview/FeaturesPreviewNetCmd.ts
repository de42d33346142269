import { BaseNetModule } from '#framework/BaseNetModule';
import { SingletonM } from '#framework/decorators';
import { RequestLock } from '#framework/RequestLock';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { FeaturesPreviewModuleIdx } from '#net/protocol/FeaturesPreviewModuleIdx';
import { FeaturesPreviewModule } from './FeaturesPreviewModule';
import type { FeaturesPreviewCommands } from './records';

@SingletonM
export class FeaturesPreviewNetCmd extends BaseNetModule<FeaturesPreviewCommands> {
  declare static readonly ins: FeaturesPreviewNetCmd;
  static override readonly moduleId = FeaturesPreviewModuleIdx.MODULE;

  private readonly netDraw = this.command(FeaturesPreviewModuleIdx.DRAW_REWARD, ['id'], new RequestLock());

  drawReward(id: number): void {
    this.netDraw(id, ({ code, content }) => {
      if (code !== 0) return;
      FeaturesPreviewModule.ins.updateDrawIds(id);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
    });
  }
}
