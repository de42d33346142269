import { SingletonM } from '#framework/decorators';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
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

  private readonly netDrawSignReward = this.command(Idx.DRAW_SIGN_REWARD, [], new RequestLock());

  /** Takes all that is due. The server tells of a new day before it answers on it. */
  drawSignReward(): void {
    this.netDrawSignReward((rewards) => {
      LoopSignModule.ins.drawRewardsHandler();
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS, { forceShow: true });
    });
  }
}
