import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SkipChoice } from '#battle/view/room/SkipChoice';
import type { ArenaEntry, ArenaFact } from '#features/arenaHub/ArenaEntry';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankingMsg } from '#features/ranking/RankingMsg';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import { MVCRegister } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { withIds } from '#framework/tally';
import { PhaseClock } from '#framework/time/PhaseClock';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { ClaimState } from '#model/claim/ClaimState';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { AbattoirModuleIdx } from '#net/protocol/AbattoirModuleIdx';
import { AbattoirRankStageRewardConfigLO } from '#tables/slaughterhouse/AbattoirRankStageRewardConfigLO';
import { AbattoirValueConfigLO as Value } from '#tables/slaughterhouse/AbattoirValueConfigLO';
import { AbattoirMsg } from './AbattoirMsg';
import { AbattoirNetCmd } from './AbattoirNetCmd';
import { AbattoirTaskModule } from './AbattoirTaskModule';
import type { AbattoirFought, AbattoirInfo, AbattoirOpponent, AbattoirRecord } from './records';
import { needOfStage, type RankStage, targetOf } from './stages';

declare module '#framework/modules/Modules' {
  interface Modules {
    AbattoirModule: AbattoirModule;
  }
}

/** What the end of a battle is shown with. */
export interface AbattoirAddition {
  rews: AbattoirFought['rewardResults'];
  /** Places before and after; 0 is none. */
  before: number;
  rank: number;
}

/** The player's season in the slaughterhouse: a place, who can be fought for a better one, and what it has earned. */
@MVCRegister('AbattoirModule')
export class AbattoirModule extends BaseModule implements ArenaEntry {
  declare static readonly ins: AbattoirModule;
  static override readonly moduleId = AbattoirModuleIdx.MODULE;

  readonly skipChoice = new SkipChoice('ABATTOIR_IGNORE', {
    done: () => this.info?.weekAttackTimes ?? 0,
    needed: () => Value.ABATTOIR_IGNORE_TIMES,
  });
  /** Rewards for the best place of the season. */
  readonly stages = new Thresholds<RankStage>({
    rows: () => AbattoirRankStageRewardConfigLO.getAll(),
    needOf: needOfStage,
    value: () => -(this.historyRank || Infinity),
    drawn: () => this.info?.rankStages ?? undefined,
  });
  tasks: AbattoirTaskModule | undefined;
  /** 0 is unranked. */
  curRank = 0;
  opponentInfos: readonly AbattoirOpponent[] = [];
  /** The oldest first. */
  records: readonly AbattoirRecord[] = [];
  private info: AbattoirInfo | undefined;
  private readonly clock = new PhaseClock(
    () => [
      { name: 'season', from: 0 },
      { name: 'over', from: this.getEndTime() },
    ],
    (phase) => phase === 'over' && this.fetch(),
  );

  override onInit(): void {
    this.info = undefined;
    this.tasks?.dispose();
    this.tasks = undefined;
    this.curRank = 0;
    this.opponentInfos = [];
    this.records = [];
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.ABATTOIR, [this, TaskModule.ins], {
      [RedPointId.ABATTOIR]: () => this.stages.due.length > 0 || this.isRested,
      [RedPointId.ABATTOIR_DAILY]: () => this.stages.due.length > 0 || this.tasks?.hasDue,
    });
    this.regViewFun(RankingModule.ins, RankingMsg.UPDATE_RANKING_LIST, this.onRanking);
    ConditionMgr.regViewFunByUiSettingId(UiId.ABATTOIR, this, this.fetch);
  }

  /** The server forgets the day's refreshes. */
  override onZeroHour(): void {
    this.fetch();
  }

  /** The best of the season; 0 before the first. */
  get historyRank(): number {
    return Math.max(0, this.info?.historyRank ?? 0);
  }

  /** How often other opponents were asked for today. */
  get refreshCount(): number {
    return this.info?.dailyRefreshTimes ?? 0;
  }

  /** The kind of stamina that challenges and sweeps take. */
  get staminaCode(): number {
    return Number(Value.CHALLENGE_COST?.code);
  }

  get attemptsLeft(): number {
    return VitalityModule.ins.GetValue(this.staminaCode);
  }

  /** The place whose reward comes next; none when all are reached. */
  get targetRank(): number | undefined {
    const { historyRank, stages } = this;
    const isAhead = (row: RankStage) => !historyRank || targetOf(row) < historyRank;
    const next = stages.rows.filter((row) => stages.stateOf(row) === ClaimState.UNREACHED && isAhead(row)).at(-1);
    return next && targetOf(next);
  }

  /** Asks for the places, for the season and for the opponents. */
  fetch(): void {
    if (!MainUIMgr.ins.checkFun(UiId.ABATTOIR)) return;
    this.askPlaces();
    AbattoirNetCmd.ins.getModuleInfo();
  }

  askPlaces(): void {
    RankingModule.ins.getRanking(RankType.ABATTOIR, 1);
    AbattoirNetCmd.ins.getOpponentInfo();
  }

  getModuleInfo(info: AbattoirInfo): void {
    // The server may leave out a count of 0.
    this.info = { ...info, dailyRefreshTimes: info.dailyRefreshTimes ?? 0 };
    this.tasks?.dispose();
    this.tasks = new AbattoirTaskModule(info.tasks ?? {});
    this.clock.update();
    this.updateModel(AbattoirMsg.CHANGE_SEASON);
  }

  getOpponentInfo(opponents: readonly AbattoirOpponent[] | null | undefined): void {
    this.opponentInfos = opponents ?? [];
    this.updateModel(AbattoirMsg.GET_OPPONENT_INFO);
  }

  onRefreshed(opponents: readonly AbattoirOpponent[]): void {
    if (this.info) this.info.dailyRefreshTimes++;
    this.getOpponentInfo(opponents);
  }

  viewRecords(records: readonly AbattoirRecord[] | null | undefined): void {
    this.records = records ?? [];
    this.updateModel(AbattoirMsg.VIEW_RECORDS);
  }

  /** Shows a battle that the server has decided. The challenge that unlocks skipping can be skipped itself. */
  challengeOpponent({ curRank, battleReport, rewardResults, opponentInfos }: AbattoirFought): void {
    const { info, historyRank } = this;
    const addition: AbattoirAddition = { rews: rewardResults, before: this.curRank, rank: Math.max(0, curRank) };
    this.curRank = addition.rank;
    if (info) {
      info.weekAttackTimes = (info.weekAttackTimes ?? 0) + 1;
      if (this.curRank) info.historyRank = Math.min(historyRank || Infinity, this.curRank);
    }
    const { opponentInfos: shown } = this;
    // A new season, or an attack on the player, may have brought others meanwhile.
    const onEnd = (isWin?: boolean) => this.onFought(isWin && shown === this.opponentInfos ? opponentInfos : undefined);
    this.skipChoice.applyTo(BattleRoomMgr.ins.enter(battleReport, onEnd, addition));
  }

  drawStageReward(id: number): void {
    if (this.info) this.info.rankStages = withIds(this.info.rankStages ?? undefined, id).map(Number);
    this.updateModel(AbattoirMsg.GET_PHASE_REWARD);
  }

  drawTaskReward(id: number): void {
    this.tasks?.onDrawTaskReward(id);
    this.updateModel(AbattoirMsg.DRAW_TASK);
  }

  // What the hub shows.

  isShow(): boolean {
    return MainUIMgr.ins.checkFun(UiId.ABATTOIR);
  }

  getEndTime(): number {
    return this.info?.endTime ?? 0;
  }

  getCountDownDesc(): string {
    return '赛季倒计时：';
  }

  getModuleViewInfos(): ArenaFact[] {
    return [
      { name: '排名', value: this.curRank > 0 ? `${this.curRank}` : UNRANKED },
      { name: '次数', value: `${this.attemptsLeft}` },
    ];
  }

  getCardEvent() {
    return [
      { ins: this, event: AbattoirMsg.CHANGE_SEASON },
      { ins: VitalityModule.ins, event: VitalityModule.VITALITY_CHANGE },
    ];
  }

  /** The stamina is full: no more attempts come by themselves. */
  private get isRested(): boolean {
    return !!VitalityModule.ins.GetVitality(this.staminaCode)?.isLimit;
  }

  /** Only the ranking tells that the player's place has changed. */
  private onRanking(_event: string, changed: readonly (readonly string[])[] = []): void {
    if (!changed.flat().includes(RankType.ABATTOIR)) return;
    this.curRank = RankingModule.ins.getAskerInfo(RankType.ABATTOIR)?.rank ?? 0;
    this.updateModel(AbattoirMsg.CHANGE_SEASON);
  }

  private onFought(opponents: readonly AbattoirOpponent[] | undefined): void {
    if (opponents) this.getOpponentInfo(opponents);
    RankingModule.ins.getRanking(RankType.ABATTOIR, 1);
    this.updateModel(AbattoirMsg.BATTLE_END);
  }
}
