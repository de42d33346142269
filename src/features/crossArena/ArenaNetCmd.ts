import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { ArenaModuleIdx as Idx } from '#net/protocol/ArenaModuleIdx';
import { CrossArenaGlobalSettingLO as Setting } from '#tables/arena/CrossArenaGlobalSettingLO';
import { ArenaFacade } from './ArenaFacade';
import { CrossArenaModule } from './CrossArenaModule';
import type { ArenaDefeat } from './records';

/** What the player does in the cross arena. */
@SingletonM
export class ArenaNetCmd extends ArenaFacade {
  declare static readonly ins: ArenaNetCmd;

  getInfo(): void {
    this.netGetInfo((info) => CrossArenaModule.ins.sendGetArenaInfo(info));
  }

  refershMirror(): void {
    this.netRefershMirror(({ arenaMirrorVos }) => {
      // Other opponents have to be paid again, so the next tap waits until these can have been seen.
      this.battleLock.holdUntilSeen();
      CrossArenaModule.ins.sendFreshMirrorInfo(arenaMirrorVos);
    });
  }

  /** Spends an attempt, or several at once; a lack of them opens what helps. */
  challenge(mirrorId: Id): void {
    const { sweepState } = CrossArenaModule.ins;
    const cost = sweepState ? Setting.SWEEP_COST : Setting.ATTACK_POINT_COST;
    if (!cost?.isEnough(true)) return;
    if (sweepState) this.quickBattle(cost.amount);
    else this.attack(mirrorId);
  }

  attack(mirrorId: Id): void {
    this.netAttack(mirrorId, ({ battleInitInfo }) => CrossArenaModule.ins.sendAttackMirror(battleInitInfo));
  }

  revenge(recordId: Id): void {
    this.netRevenge(recordId, ({ battleInitInfo }) => CrossArenaModule.ins.sendRevengePlayer(battleInitInfo, recordId));
  }

  quickBattle(times: number): void {
    this.netQuickBattle(times, ({ arenaBattleResult, rewardResults }) => {
      CrossArenaModule.ins.onQuickBattleResult(arenaBattleResult);
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    });
  }

  drawAchieveReward(times: number[]): void {
    this.netDrawAchieveReward(times, (rewards) => {
      CrossArenaModule.ins.onDrawAchieveReward(times);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  @PushNetCmd(Idx.PUSH_BE_ATTACK_LOST)
  pushPushBeAttackLost(defeat: ArenaDefeat): void {
    CrossArenaModule.ins.pushArenaDefend(defeat);
  }
}
