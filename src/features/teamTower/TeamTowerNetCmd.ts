import { PushNetCmd, SingletonM } from '#framework/decorators';
import { TeamTowerModuleIdx as Idx } from '#net/protocol/TeamTowerModuleIdx';
import type { SeasonInfo, TowerRecord, TowerResult } from './records';
import { TeamTowerFacade } from './TeamTowerFacade';
import { TeamTowerModule } from './TeamTowerModule';

/** What is done about the team tower. */
@SingletonM
export class TeamTowerNetCmd extends TeamTowerFacade {
  declare static readonly ins: TeamTowerNetCmd;

  info(): void {
    this.netInfo((record) => TeamTowerModule.ins.onInit(record));
  }

  createTeam(name: string, levelId: number): void {
    this.netCreateTeam(name, levelId, (team) => TeamTowerModule.ins.enterTeam(team));
  }

  challenge(): void {
    this.netChallenge(() => this.challengeLock.awaitPush());
  }

  drawAchievements(difficulty: number, levelIds: number[]): void {
    this.netDrawReward(levelIds, (rewards) =>
      TeamTowerModule.ins.onLevelsDrawn('passDraws', difficulty, levelIds, rewards),
    );
  }

  drawServerRewards(difficulty: number, levelIds: number[]): void {
    this.netDrawServiceReward(levelIds, (rewards) =>
      TeamTowerModule.ins.onLevelsDrawn('serviceDraws', difficulty, levelIds, rewards),
    );
  }

  drawTask(id: number): void {
    this.netDrawTaskReward([id], (rewards) => TeamTowerModule.ins.onTaskDrawn(id, rewards));
  }

  @PushNetCmd(Idx.PUSH_BATTLE_RESULT)
  pushPushBattleResult(result: TowerResult | null): void {
    TeamTowerNetCmd.ins.challengeLock.release();
    if (result) TeamTowerModule.ins.onPushBattleResult(result);
  }

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushPushActivityStart(season: SeasonInfo): void {
    TeamTowerModule.ins.onPushActivityStart(season);
    // Achievements that were not taken have been paid by mail.
    TeamTowerNetCmd.ins.info();
  }

  @PushNetCmd(Idx.PUSH_SERVICE_PASS_PLAYER)
  pushPushServicePassPlayer(passed: TowerRecord['servicePassDungeons']): void {
    TeamTowerModule.ins.onPushServicePassPlayer(passed);
  }
}
