import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { SparModuleIdx as Idx } from '#net/protocol/SparModuleIdx';
import { SparFacade } from './SparFacade';
import { SparModule } from './SparModule';

/** What the player does about spars. */
@SingletonM
export class SparNetCmd extends SparFacade {
  declare static readonly ins: SparNetCmd;

  initiateSpar(): void {
    this.netInitiateSpar(() => SparModule.ins.updateInitiateSpar());
  }

  spar(sparId: Id): void {
    this.netSpar(sparId, (content) => SparModule.ins.onSparStart(sparId, content));
  }

  drawReward(sparId: Id): void {
    this.netDrawReward(sparId, (rewards) => {
      SparModule.ins.onDrawSparReward(sparId);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  @PushNetCmd(Idx.PUSH_FINISH_SPAR)
  pushPushFinishSpar(sparId: Id): void {
    SparModule.ins.updateFinishSpar(sparId);
  }

  /** The card tells of the reward. */
  @PushNetCmd(Idx.PUSH_BATTLE_REWARD)
  pushPushBattleReward(): void {}
}
