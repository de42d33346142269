import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { GroupArenaModuleIdx as Idx } from '#net/protocol/GroupArenaModuleIdx';
import { GroupArenaValueConfigLO as Value } from '#tables/groupArena/GroupArenaValueConfigLO';
import { GroupArenaFacade } from './GroupArenaFacade';
import { GroupArenaModule } from './GroupArenaModule';
import type { LeagueOpponent, LeagueRecord } from './records';

/** What the player does in the group arena. */
@SingletonM
export class GroupArenaNetCmd extends GroupArenaFacade {
  declare static readonly ins: GroupArenaNetCmd;

  getInfo(): void {
    if (GroupArenaModule.ins.isOpen()) this.netGetInfo((info) => GroupArenaModule.ins.setInfo(info));
  }

  matchOpponents(): void {
    const { refreshTimes, freeTimes, refusal } = GroupArenaModule.ins;
    if (refreshTimes >= Value.TOTAL_REFRESH) App.tips.toast('今日刷新次数已达上限');
    else if (refusal) App.tips.toast(refusal);
    else if (freeTimes > 0 || (Value.REFRESH_COSTS?.isEnough(true) ?? true)) {
      this.netMatchOpponents(({ opponentVos = [] }) => {
        // After the free ones the next opponents have a price.
        this.battleLock.holdUntilSeen();
        GroupArenaModule.ins.onRefreshed(opponentVos);
      });
    }
  }

  challenge(opponent: LeagueOpponent): void {
    if (Value.CHALLENGE_COSTS?.isEnough() === false) App.tips.toast('挑战次数不足');
    else {
      this.netChallenge(opponent.mirror.id, ({ battleReport, newOpponentVos = [] }) =>
        GroupArenaModule.ins.fight(battleReport, newOpponentVos, opponent),
      );
    }
  }

  getRecords(onList: (records: LeagueRecord[]) => void): void {
    this.netGetRecords((records) => onList(records ?? []));
  }

  drawTaskReward(id: number): void {
    const ids = GroupArenaModule.ins.boxes.dueIds;
    this.netDrawTaskReward(id, (rewards) => {
      GroupArenaModule.ins.onBoxesDrawn(ids);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  worship(): void {
    if (GroupArenaModule.ins.worshipsLeft <= 0) App.tips.toast('本周已膜拜过');
    else {
      this.netWorship((rewards) => {
        GroupArenaModule.ins.onWorshipped();
        RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      });
    }
  }

  @PushNetCmd(Idx.PUSH_CHALLENGE_RECORD)
  pushPushChallengeRecord(record: LeagueRecord): void {
    GroupArenaModule.ins.onAttacked(record);
  }

  @PushNetCmd(Idx.PUSH_PROMOTION_OR_DOWN)
  pushPushPromotionOrDown(): void {
    GroupArenaNetCmd.ins.getInfo();
  }

  @PushNetCmd(Idx.PUSH_GROUP_ARENA_STATE_CHANGE)
  pushPushGroupArenaStateChange(): void {
    GroupArenaNetCmd.ins.getInfo();
  }
}
