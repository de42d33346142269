import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { GroupFightingModuleIdx as Idx } from '#net/protocol/GroupFightingModuleIdx';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { GroupFightingFacade } from './GroupFightingFacade';
import { GroupFightingModule } from './GroupFightingModule';
import type { FightingOpponent, FightingResult, FightingSeason } from './records';
import { stageChangeText } from './stages';
import { GroupFightingScene } from './view/GroupFightingScene';

/** What the player does in group fighting. */
@SingletonM
export class GroupFightingNetCmd extends GroupFightingFacade {
  declare static readonly ins: GroupFightingNetCmd;

  info(): void {
    this.netInfo((info) => GroupFightingModule.ins.updateModuleInfo(info));
  }

  /** The server looks for an opponent, whom the next attack fights. */
  refresh(onFound: (opponent: FightingOpponent) => void): void {
    this.netRefresh(onFound);
  }

  attack(): void {
    this.netAttack((result) => GroupFightingModule.ins.attack(result));
  }

  /** The battle isn't shown. False: it couldn't be sent. */
  quickAttack(onFought: (result: FightingResult) => void, onRefused: () => void): boolean {
    return this.netAttack((result) => {
      GroupFightingModule.ins.attack(result, true);
      onFought(result);
    }, onRefused);
  }

  getBattleResult(): void {
    this.netGetBattleResult((records) => GroupFightingModule.ins.updateBattleResult(records ?? []));
  }

  drawStateReward(stages: number[]): void {
    this.netDrawStateReward(stages, ({ rewards, stageRewards }) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      GroupFightingModule.ins.updatePlayer({ stageRewards });
    });
  }

  /** Claims all boxes that are due. */
  drawDailyReward(): void {
    const { winBoxes, attackBoxes } = GroupFightingModule.ins;
    this.netDrawDailyReward(winBoxes.dueIds, attackBoxes.dueIds, ({ rewards, ...day }) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      GroupFightingModule.ins.updatePlayer(day);
    });
  }

  worshipTop(): void {
    this.netWorshipTop((list) => GroupFightingModule.ins.updateWorshipTop(list ?? []));
  }

  worship(targetId: Id): void {
    this.netWorship(targetId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      GroupFightingModule.ins.updateWorship(targetId);
    });
  }

  /** Tells the player what has become of their stage while they were away. */
  stageChange(): void {
    this.netStageChange((change) => {
      const text = change && stageChangeText(change, GroupFightingModule.ins.player?.stage);
      if (text) ConfirmWin.ask({ text, sureLabel: '确认', hasCancel: false });
    });
  }

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushPushActivityStart(season: FightingSeason): void {
    GroupFightingModule.ins.updateActivityInfo(season);
  }

  @PushNetCmd(Idx.PUSH_GLORY_DROWN)
  pushPushGloryDrown(): void {
    GroupFightingModule.ins.fetch();
    if (GroupFightingScene.showing()) GroupFightingNetCmd.ins.stageChange();
  }
}
