import { ChatNetCmd } from '#features/chat/ChatNetCmd';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsMatchModuleIdx as Idx } from '#net/protocol/CorpsMatchModuleIdx';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { CorpsMatchFacade } from './CorpsMatchFacade';
import { CorpsMatchModule } from './CorpsMatchModule';
import { MATCH_CALL } from './matchCall';
import type { WarLine, WarMark, WarPlaceChange, WarRound, WarTimes } from './records';

/** What was asked for so short ago is not asked for again, however many attacks the guild hears of. */
const FRESH_MS = 1000;

/** What neither guild has won may be left out of a round's record. */
const NO_SCORES = {
  ownerObtain: 0,
  ownerInitScore: 0,
  ownerObtainScore: 0,
  opponentStar: 0,
  opponentInitScore: 0,
  opponentObtainScore: 0,
};

const model = () => CorpsMatchModule.ins;
const wholeOf = (round: WarRound): WarRound => ({ ...NO_SCORES, ...round });

/** What the player does in the guild war. */
@SingletonM
export class CorpsMatchNetCmd extends CorpsMatchFacade {
  declare static readonly ins: CorpsMatchNetCmd;
  private readonly askedAt = new Map<'pairing' | 'own' | 'enemy', number>();

  /** What has been asked for belongs to another round, or the line broke. */
  forget(): void {
    this.askedAt.clear();
  }

  getModuleInfo(): void {
    this.netGetModuleInfo((info) => {
      // The player may have left the guild meanwhile.
      if (model().isOpen()) model().updateModuleInfo(info);
    });
  }

  getMatchInfo(): void {
    if (!model().checkStart() || this.isAsked('pairing')) return;
    this.netGetMatchInfo((pairing) => {
      if (model().checkStart()) model().updateMatchInfo(pairing);
    });
  }

  /** With `onDone` it is the player who asks: it runs once the side is known, or a toast says why it isn't. */
  getOpponentInfo(isOwn: boolean, onDone?: () => void): void {
    if (!model().checkStart(!!onDone)) return;
    const { isKnown } = model().sideOf(isOwn);
    if (this.isAsked(isOwn ? 'own' : 'enemy') && (isKnown || !onDone)) {
      if (isKnown) onDone?.();
      return;
    }
    const send = onDone ? this.netGetOpponentInfo.once : this.netGetOpponentInfo;
    send(isOwn, (info) => {
      if (!model().checkStart()) return;
      model().updateMatchOpponentInfo(isOwn, info);
      onDone?.();
    });
  }

  challenge(fortressId: number, defenderId: Id): void {
    this.netChallenge(fortressId, defenderId, (challenge) =>
      model().updateChallenge(fortressId, defenderId, challenge),
    );
  }

  /** For a tap. With `isAgain` an open window asks by itself, and the player hears of no refusal. */
  viewTotalRecord(onDone: (rounds: readonly WarRound[]) => void, isAgain = false): void {
    const send = isAgain ? this.netViewTotalRecord : this.netViewTotalRecord.once;
    if (model().isOpen(!isAgain)) send((rounds) => onDone((rounds ?? []).map(wholeOf)));
  }

  /** As with `viewTotalRecord`, for a tap or, with `isAgain`, for an open window. */
  viewRecord(onDone: (lines: readonly WarLine[]) => void, isAgain = false): void {
    const send = isAgain ? this.netViewRecord : this.netViewRecord.once;
    if (model().isOpen(!isAgain)) send((lines) => onDone(lines ?? []));
  }

  // The places of the defenders are pushed to the other members only. The player who has changed them requests them.

  inFortress(fortressId: number): void {
    this.netInFortress(fortressId, this.onPlacesChanged);
  }

  outFortress(): void {
    this.netOutFortress(this.onPlacesChanged);
  }

  /** False while another order is on its way. */
  selectInFortress(fortressId: number, memberIds: Id[]): boolean {
    return this.netSelectInFortress(fortressId, memberIds, this.onPlacesChanged);
  }

  selectOutFortress(memberId: Id): void {
    this.netSelectOutFortress(memberId, this.onPlacesChanged);
  }

  /** The guild concentrates on one of the enemy's fortresses, and reads it in the chat. */
  tabFortress(mark: WarMark): void {
    const { fortressId, isTab } = mark;
    this.netTabFortress(isTab, fortressId, () => {
      App.tips.toast(isTab ? '标记成功' : '已取消标记');
      if (isTab) ChatNetCmd.ins.sendPost(Values.CHANNEL_ID, `${MATCH_CALL.flag}${fortressId}`);
      model().updatePushInTabFortress(mark);
    });
  }

  /** Claims all rewards that wait. */
  drawAchieve(): void {
    const ids = model().ownAchievements.dueIds;
    this.netDrawAchieve(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().updateAchieveIds(ids, 'achieveDrawIds');
    });
  }

  drawCorpsAchieve(): void {
    const ids = model().guildAchievements.dueIds;
    this.netDrawCorpsAchieve(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      model().updateAchieveIds(ids, 'corpsAchieveDrawIds');
    });
  }

  @PushNetCmd(Idx.PUSH_CHALLENGE_RECORD)
  pushPushChallengeRecord(line: WarLine): void {
    model().pushChallengeRecord(line);
  }

  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  pushPushActivityStart(times: WarTimes): void {
    model().updateActivityInfo(times);
  }

  @PushNetCmd(Idx.PUSH_IN_TAB_FORTRESS)
  pushPushInTabFortress(mark: WarMark): void {
    model().updatePushInTabFortress(mark);
  }

  @PushNetCmd(Idx.PUSH_DEF_SHOW_INFO)
  pushPushDefShowInfo(change: WarPlaceChange | null): void {
    if (change) model().updateDefShowInfo(change);
  }

  @PushNetCmd(Idx.PUSH_PERIOD_RECORD)
  pushPushPeriodRecord(round: WarRound): void {
    model().updatePushPeriodRecord(wholeOf(round));
  }

  /** The next order waits until the player sees who stands where now. */
  private readonly onPlacesChanged = (): void => {
    if (!model().checkStart()) return;
    const open = this.orderLock.hold();
    this.netGetOpponentInfo(true, (info) => {
      if (model().checkStart()) model().updateMatchOpponentInfo(true, info);
      open();
    });
  };

  private isAsked(what: 'pairing' | 'own' | 'enemy'): boolean {
    if (TimerMgr.time - (this.askedAt.get(what) ?? 0) < FRESH_MS) return true;
    this.askedAt.set(what, TimerMgr.time);
    return false;
  }
}
