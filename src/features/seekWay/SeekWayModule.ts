import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SkipChoice } from '#battle/view/room/SkipChoice';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { withIds } from '#framework/tally';
import { type Phase, PhaseClock } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { IntegralModule } from '#model/wallet/IntegralModule';
import { SeekWayModuleIdx } from '#net/protocol/SeekWayModuleIdx';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { SeekWayRankConfigLO } from '#tables/seekWay/SeekWayRankConfigLO';
import { SeekWayScoreRewardConfigLO } from '#tables/seekWay/SeekWayScoreRewardConfigLO';
import { SeekWayValueConfigLO as Value } from '#tables/seekWay/SeekWayValueConfigLO';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { KingBattleModule } from './kingBattle/KingBattleModule';
import { KingBattlePhase } from './kingBattle/KingBattlePhase';
import type { AttackReply, SeasonTimes, SeekInfo, SeekOpponent, SeekRecord } from './records';
import { SeekWayMsg } from './SeekWayMsg';
import { SeekWayNetCmd } from './SeekWayNetCmd';
import { SeekWayStage as Stage } from './SeekWayStage';
import { SeekwayTipView } from './view/SeekwayTipView';

declare module '#framework/modules/Modules' {
  interface Modules {
    SeekWayModule: SeekWayModule;
  }
}

/** The stage between two seasons. */
const PAUSE = 'PAUSE';
const FIRST_GROUP = 1;

type Counts = Pick<
  SeekInfo,
  'dailyAttackTimes' | 'dailyBuyAttackTimes' | 'dailyRefreshTimes' | 'dailyBuyRefreshTimes' | 'weekAttackTimes'
>;

/**
 * The seek-way season: its stage by the server's dates, and what the player has done in it. The king battle ends each
 * season, and its dates go before those of the season itself.
 */
@MVCRegister('SeekWayModule')
export class SeekWayModule extends BaseModule {
  declare static readonly ins: SeekWayModule;
  static override readonly moduleId = SeekWayModuleIdx.MODULE;

  readonly skipChoice = new SkipChoice('SEEKWAY_IGNORE', {
    done: () => this.info?.weekAttackTimes ?? 0,
    needed: () => Value.SEEK_WAY_IGNORE_TIMES,
  });
  /** A row's reward is earned by a score above that of the row, not by an equal one. */
  readonly scoreRewards = new Thresholds({
    rows: () => SeekWayScoreRewardConfigLO.getMulti(['group'], [this.group]),
    needOf: ({ score }) => score + 1,
    value: () => this.info?.score,
    drawn: () => this.info?.scoreRewards ?? undefined,
  });
  times: SeasonTimes | undefined;
  info: Partial<Omit<SeekInfo, 'attackRecord' | 'defendRecord'>> | undefined;
  /** Newest first. */
  records: readonly SeekRecord[] = [];
  /** The player hasn't been told yet that a season has begun for them. */
  private isNew = false;
  private readonly clock = new PhaseClock(
    () => this.phases,
    () => this.checkStage(),
  );

  override onInit(data?: { activityInfo?: SeasonTimes }): void {
    this.times = data?.activityInfo;
    this.dropSeason();
  }

  override onEnterGame(): void {
    if (!this.checkIsOpen()) {
      const conditions = [UiSettingLO.get(UiId.SEEK_WAY)?.conditionID, Value.OPEN_CONDITION];
      for (const id of conditions) if (id) ConditionMgr.regViewFunByConId(id, this, this.onOpened);
    }
    this.checkStage();
    keepRedPoints(UiId.SEEK_WAY, [this, KingBattleModule.ins], {
      [RedPointId.SEEK_WAY_SCORE_RED]: () =>
        this.isOpen && this.realEndTime > TimerMgr.time && this.scoreRewards.due.length > 0,
      [RedPointId.SEEK_WAY_RANK_RED]: () => this.canDrawRankReward,
    });
  }

  /** Resets the counts of the day. Only the server knows whether a week has ended as well. */
  override onInfoReset(): void {
    const { info } = this;
    if (info) {
      Object.assign(info, {
        dailyAttackTimes: 0,
        dailyBuyAttackTimes: 0,
        dailyRefreshTimes: 0,
        dailyBuyRefreshTimes: 0,
      } satisfies Counts);
    }
    this.updateModel(SeekWayMsg.INFO);
    this.fetch();
  }

  /** None between two seasons, and for a player who may not take part yet. */
  get stage(): Stage | undefined {
    const { phase } = this.clock;
    return phase === PAUSE || !this.checkIsOpen() ? undefined : phase;
  }

  /** The end of the stage. */
  get endTime(): number {
    return this.clock.endTime;
  }

  get isOpen(): boolean {
    return this.stage !== undefined;
  }

  /** 0 when no season is known. */
  get realStartTime(): number {
    return this.times?.startTime ?? 0;
  }

  get realEndTime(): number {
    return this.times?.endTime ?? 0;
  }

  /** When each stage of the season begins, as far as it is known. */
  get stageTimes(): readonly number[] {
    const { startTime = 0, challengeStartTime = 0, challengeEndTime = 0, endTime = 0 } = this.times ?? {};
    const king = KingBattleModule.ins;
    // Until its own begins, the king battle still has the dates of the last season.
    const hasBegun = king.timetable.start >= endTime;
    const start = hasBegun ? king.getDateTime(KingBattlePhase.PREPARE) : endTime;
    return [
      startTime,
      challengeStartTime,
      challengeEndTime,
      start,
      hasBegun ? king.getDateTime(KingBattlePhase.STOP) : 0,
    ];
  }

  get season(): number {
    return this.times?.season ?? 0;
  }

  get score(): number {
    return this.info?.score ?? 0;
  }

  get group(): number {
    const group = this.info?.group ?? 0;
    return group > 0 ? group : FIRST_GROUP;
  }

  /** Challenges of today. */
  get attacksLeft(): number {
    const { dailyBuyAttackTimes = 0, dailyAttackTimes = 0 } = this.info ?? {};
    return Value.DAILY_FREE_CHALLENGE_TIMES + dailyBuyAttackTimes - dailyAttackTimes;
  }

  get opponents(): readonly SeekOpponent[] {
    return this.info?.mirrorPlayerVos ?? [];
  }

  get canDrawRankReward(): boolean {
    const { stage, info } = this;
    const lowest = SeekWayRankConfigLO.getLast()?.id;
    const isDecided = !!stage && stage !== Stage.PERVIEW_STAGE && stage !== Stage.ATTACK_STAGE;
    return isDecided && !!info && !info.drawRankReward && lowest !== undefined && this.score >= lowest;
  }

  /** Called after a change of any date, here or in the king battle. */
  checkStage(): void {
    this.clock.update();
    if (!this.isOpen) this.dropSeason();
    App.timer.callLater(this, this.fetch);
    this.updateModel(SeekWayMsg.UPDATE_STAGE);
    if (!this.isNew || !this.isOpen) return;
    this.isNew = false;
    SeekwayTipView.openQueued();
  }

  /** Each stage begins with new opponents, counts or a final score. */
  setInfo({ attackRecord, defendRecord, ...info }: Partial<SeekInfo>): void {
    this.info = info;
    this.records = [...(attackRecord ?? []), ...(defendRecord ?? [])].sort((a, b) => b.time - a.time);
    this.updateModel(SeekWayMsg.INFO);
    this.updateModel(SeekWayMsg.MIRRORS);
    this.updateModel(SeekWayMsg.RECORDS);
  }

  count(more: Partial<Counts>): void {
    const { info } = this;
    if (!info) return;
    for (const [name, times] of Object.entries(more) as [keyof Counts, number][])
      info[name] = (info[name] ?? 0) + times;
    this.updateModel(SeekWayMsg.INFO);
  }

  onRefreshed(opponents: SeekOpponent[]): void {
    this.count({ dailyRefreshTimes: 1 });
    this.setOpponents(opponents);
  }

  fight({ arenaBattleResult: result, battleReport, rewardResults }: AttackReply): void {
    const { score: change = 0, defendScore = 0, record } = result;
    if (this.info) this.info.score = Math.max(0, this.score + change);
    const param = BattleRoomMgr.ins.enter(battleReport, () => this.updateModel(SeekWayMsg.INFO), {
      selfScore: this.score,
      selfAddScore: change,
      enemyScore: (record.defendScore ?? 0) + defendScore,
      enemyAddScore: defendScore,
      rews: rewardResults,
    });
    this.skipChoice.applyTo(param);
    this.count({ dailyAttackTimes: 1, weekAttackTimes: 1 });
    this.keep(record);
    this.setOpponents(result.seekWayOpponentInfoVos);
  }

  /** The server's change holds, also below 0. */
  onAttacked(record: SeekRecord): void {
    if (!this.info) return;
    this.info.score = this.score + (record.defendChangeScore ?? 0);
    this.keep(record);
    this.updateModel(SeekWayMsg.INFO);
  }

  onScoreRewardDrawn(id: number): void {
    if (this.info) this.info.scoreRewards = withIds(this.info.scoreRewards ?? [], id) as number[];
    this.updateModel(SeekWayMsg.INFO);
  }

  onRankRewardDrawn(): void {
    if (this.info) this.info.drawRankReward = true;
    this.updateModel(SeekWayMsg.INFO);
  }

  /** What is gained of the shop's currency is counted by the season. */
  onSeasonStart(times: SeasonTimes): void {
    const [goods] = GoodsSettingLO.getMulti(['mallId'], [UiId.MALL_Seekway]);
    const currency = goods?.costs?.item1st?.code;
    if (currency !== undefined) IntegralModule.ins.clearSeasonObatain(Number(currency));
    this.times = times;
    this.isNew = true;
    this.checkStage();
  }

  /** Whether the function is open to the player; a season need not run. */
  private checkIsOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.SEEK_WAY) && ConditionMgr.checkCondition(Value.OPEN_CONDITION);
  }

  private onOpened(): void {
    if (!this.checkIsOpen()) return;
    this.isNew = true;
    this.checkStage();
  }

  private dropSeason(): void {
    this.info = undefined;
    this.records = [];
  }

  private fetch(): void {
    if (this.isOpen) SeekWayNetCmd.ins.getModuleInfo();
  }

  private setOpponents(opponents: SeekOpponent[]): void {
    if (this.info) this.info.mirrorPlayerVos = opponents;
    this.updateModel(SeekWayMsg.MIRRORS);
  }

  private keep(record: SeekRecord): void {
    this.records = [record, ...this.records].slice(0, Value.BATTLE_RECORD_LIMIT);
    this.updateModel(SeekWayMsg.RECORDS);
  }

  private get phases(): Phase<Stage | typeof PAUSE>[] {
    const stop = KingBattleModule.ins.getDateTime(KingBattlePhase.STOP);
    const clear = KingBattleModule.ins.getDateTime(KingBattlePhase.CLEAR);
    if (clear > TimerMgr.time) {
      return [
        { name: Stage.KING_BATTLE_SEMI, from: 0 },
        { name: Stage.KING_BATTLE_WORSHIP, from: stop },
        { name: PAUSE, from: clear },
      ];
    }
    const { times } = this;
    if (!times?.startTime) return [];
    return [
      { name: PAUSE, from: 0 },
      { name: Stage.PERVIEW_STAGE, from: times.startTime },
      { name: Stage.ATTACK_STAGE, from: times.challengeStartTime },
      { name: Stage.RANK_STAGE, from: times.challengeEndTime },
      { name: PAUSE, from: times.endTime },
    ];
  }
}
