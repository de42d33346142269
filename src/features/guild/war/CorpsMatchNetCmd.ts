import { ChatNetCmd } from '#features/chat/ChatNetCmd';
import { App } from '#framework/App';
import type { Id } from '#framework/Commands';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { TimerMgr } from '#framework/TimerMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsMatchModuleIdx as Idx } from '#net/protocol/CorpsMatchModuleIdx';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { CorpsMatchFacade } from './CorpsMatchFacade';
import { CorpsMatchModule } from './CorpsMatchModule';
import { MATCH_CALL } from './matchCall';
import type { WarLine, WarMark, WarPlaceChange, WarRound, WarTimes } from './records';

/** A side that came so short ago is not asked for again. */
const FRESH_MS = 1000;

const model = () => CorpsMatchModule.ins;

/** What the player does in the guild war. */
@SingletonM
export class CorpsMatchNetCmd extends CorpsMatchFacade {
  declare static readonly ins: CorpsMatchNetCmd;
  /** When the own and the enemy's side were last asked for. */
  private readonly askedAt = new Map<boolean, number>();

  getModuleInfo(): void {
    this.netGetModuleInfo((info) => {
      // The player may have left the guild meanwhile.
      if (model().isOpen()) model().setInfo(info);
    });
  }

  getMatchInfo(): void {
    if (model().canEnter()) this.netGetMatchInfo((pairing) => model().setPairing(pairing));
  }

  /** `onDone` runs once that side is known. */
  getOpponentInfo(isOwn: boolean, onDone?: () => void): void {
    if (!model().canEnter(!!onDone)) return;
    const isFresh = TimerMgr.time - (this.askedAt.get(isOwn) ?? 0) < FRESH_MS;
    if (isFresh && model().sideOf(isOwn).isKnown) {
      onDone?.();
      return;
    }
    this.askedAt.set(isOwn, TimerMgr.time);
    this.netGetOpponentInfo(isOwn, (info) => {
      if (!model().canEnter()) return;
      model().setSide(isOwn, info);
      onDone?.();
    });
  }

  challenge(fortressId: number, defenderId: Id): void {
    this.netChallenge(fortressId, defenderId, (challenge) => model().fight(fortressId, defenderId, challenge));
  }

  viewTotalRecord(onDone: (rounds: readonly WarRound[]) => void): void {
    if (model().isOpen(true)) this.netViewTotalRecord((rounds) => onDone(rounds ?? []));
  }

  viewRecord(onDone: (lines: readonly WarLine[]) => void): void {
    if (model().isOpen(true)) this.netViewRecord((lines) => onDone(lines ?? []));
  }

  // Who stands where changes with the push that all members get.

  inFortress(fortressId: number): void {
    this.netInFortress(fortressId);
  }

  outFortress(): void {
    this.netOutFortress();
  }

  selectInFortress(fortressId: number, memberIds: Id[]): void {
    this.netSelectInFortress(fortressId, memberIds);
  }

  selectOutFortress(memberId: Id): void {
    this.netSelectOutFortress(memberId);
  }

  /** The guild concentrates on one of the enemy's fortresses, and reads it in the chat. */
  tabFortress(mark: WarMark): void {
    const { fortressId, isTab } = mark;
    this.netTabFortress(isTab, fortressId, () => {
      App.tips.toast(isTab ? '标记成功' : '已取消标记');
      if (isTab) ChatNetCmd.ins.sendPost(Values.CHANNEL_ID, `${MATCH_CALL.flag}${fortressId}`);
      model().noteMark(mark);
    });
  }

  /** All that wait. */
  drawAchieve(): void {
    const ids = model().ownAchievements.dueIds;
    this.netDrawAchieve(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().noteDrawn(ids, 'achieveDrawIds');
    });
  }

  drawCorpsAchieve(): void {
    const ids = model().guildAchievements.dueIds;
    this.netDrawCorpsAchieve(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().noteDrawn(ids, 'corpsAchieveDrawIds');
    });
  }

  @PushNetCmd(Idx.PUSH_CHALLENGE_RECORD)
  pushPushChallengeRecord(line: WarLine): void {
    model().noteLine(line);
  }

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushPushActivityStart(times: WarTimes): void {
    model().onRound(times);
  }

  @PushNetCmd(Idx.PUSH_IN_TAB_FORTRESS)
  pushPushInTabFortress(mark: WarMark): void {
    model().noteMark(mark);
  }

  @PushNetCmd(Idx.PUSH_DEF_SHOW_INFO)
  pushPushDefShowInfo(change: WarPlaceChange | null): void {
    if (change) model().notePlace(change);
  }

  @PushNetCmd(Idx.PUSH_PERIOD_RECORD)
  pushPushPeriodRecord(round: WarRound): void {
    model().noteRoundEnd(round);
  }
}
