import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { TeamDungeonModuleIdx as Idx } from '#net/protocol/TeamDungeonModuleIdx';
import type { BountyResult, RollRecord } from './records';
import { TeamDungeonFacade } from './TeamDungeonFacade';
import { TeamDungeonModule } from './TeamDungeonModule';
import { TeamDungeonRollMgr } from './TeamDungeonRollMgr';

/** What players do about a bounty. Most replies are empty, and the pushes bring what has changed. */
@SingletonM
export class TeamDungeonNetCmd extends TeamDungeonFacade {
  declare static readonly ins: TeamDungeonNetCmd;

  info(): void {
    this.netInfo((record) => TeamDungeonModule.ins.onInfo(record));
  }

  createTeam(name: string, difficultyId: number): void {
    this.netCreateTeam(name, difficultyId, (team) => TeamDungeonModule.ins.enterTeam(team));
  }

  challenge(): void {
    this.netChallenge(() => this.challengeLock.awaitPush());
  }

  @PushNetCmd(Idx.PUSH_BATTLE_RESULT)
  pushBattleResult(result: BountyResult | null): void {
    TeamDungeonNetCmd.ins.challengeLock.release();
    if (result) TeamDungeonModule.ins.onPushBattleResult(result);
  }

  @PushNetCmd(Idx.PUSH_START_ROLL)
  pushStartRoll(): void {
    TeamDungeonRollMgr.ins.onStart();
  }

  @PushNetCmd(Idx.PUSH_ROLL_RESULT)
  pushRollResult({ playerId, roll }: RollRecord): void {
    TeamDungeonRollMgr.ins.onPushResult(playerId, roll);
  }

  @PushNetCmd(Idx.PUSH_GIVEUP_ROLL)
  pushGiveupRoll(playerId: Id): void {
    TeamDungeonRollMgr.ins.onPushGiveupRoll(playerId);
  }

  @PushNetCmd(Idx.PUSH_ROLL_OBTAIN_REWARD)
  pushRollObtainReward(rewards: RewardRecord[]): void {
    TeamDungeonRollMgr.ins.onPushRollObtainReward(rewards);
  }
}
