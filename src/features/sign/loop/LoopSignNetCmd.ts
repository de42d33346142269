import { BaseNetModule } from '#framework/BaseNetModule';
import { SingletonM } from '#framework/decorators';
import { RequestLock } from '#framework/RequestLock';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { LoopSignModuleIdx as Idx } from '#net/protocol/LoopSignModuleIdx';
import { LoopSignModule } from './LoopSignModule';
import type { LoopSignCommands } from './records';

/** The one request of the loop sign-in. */
@SingletonM
export class LoopSignNetCmd extends BaseNetModule<LoopSignCommands> {
  declare static readonly ins: LoopSignNetCmd;
  static override readonly moduleId = Idx.MODULE;

  private readonly netDrawSignReward = this.commandWithReply(Idx.DRAW_SIGN_REWARD, [], new RequestLock());

  /** Takes all that is due. A day that begins before the reply stays due. */
  drawSignReward(): void {
    const { signTimes } = LoopSignModule.ins;
    this.netDrawSignReward(({ code, content }) => {
      if (code !== 0) return;
      LoopSignModule.ins.drawRewardsHandler(signTimes);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS, { forceShow: true });
    });
  }
}
