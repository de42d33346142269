import { BattleResult } from '#battle/sim/data/BattleResult';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { ArenaEntry, ArenaFact } from '#features/arenaHub/ArenaEntry';
import { FightingPlatformModule } from '#features/fightingPlatform/FightingPlatformModule';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { PhaseClock } from '#framework/time/PhaseClock';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { GroupFightingModuleIdx } from '#net/protocol/GroupFightingModuleIdx';
import { GroupFightingAttackConfigLO } from '#tables/groupFighting/GroupFightingAttackConfigLO';
import { GroupFightingStageConfigLO } from '#tables/groupFighting/GroupFightingStageConfigLO';
import { GroupFightingValueConfigLO as Value } from '#tables/groupFighting/GroupFightingValueConfigLO';
import { GroupFightingWinConfigLO } from '#tables/groupFighting/GroupFightingWinConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { GroupFightingMsg } from './GroupFightingMsg';
import { GroupFightingNetCmd } from './GroupFightingNetCmd';
import type {
  FightingInfo,
  FightingPlayer,
  FightingRecord,
  FightingResult,
  FightingSeason,
  WorshipEntry,
} from './records';
import { type Stage, stageOf } from './stages';

declare module '#framework/modules/Modules' {
  interface Modules {
    GroupFightingModule: GroupFightingModule;
  }
}

/** What the end of a battle is shown with. */
export interface FightingAddition {
  reportVo: FightingRecord | null | undefined;
  oldStage: number | null | undefined;
  stage: number | null | undefined;
}

/** The player's season in group fighting: the stage, the day's attempts and what they have earned. */
@MVCRegister('GroupFightingModule')
export class GroupFightingModule extends BaseModule implements ArenaEntry {
  declare static readonly ins: GroupFightingModule;
  static override readonly moduleId = GroupFightingModuleIdx.MODULE;

  readonly winBoxes = new Thresholds({
    rows: () => GroupFightingWinConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.player?.winTimes,
    drawn: () => this.player?.dailyWinDraws,
  });
  readonly attackBoxes = new Thresholds({
    rows: () => GroupFightingAttackConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.player?.attackTimes,
    drawn: () => this.player?.dailyAttackDraws,
  });
  /** For reaching a stage for the first time. */
  readonly stageRewards = new Thresholds({
    rows: () => GroupFightingStageConfigLO.getAll().filter(({ rewardList }) => rewardList?.list.length),
    needOf: ({ level }) => level,
    value: () => this.highestLevel,
    drawn: () => this.player?.stageRewards,
  });
  /** As the server sent them, and those of the battles since. */
  battleResult: readonly FightingRecord[] = [];
  /** The players who can be worshipped, the best first. */
  worshipTop: readonly WorshipEntry[] = [];
  /** The player's place in the ranking of glory; 0 is unranked. */
  gloryRank = 0;
  private info: FightingInfo | undefined;
  private hasRecords = false;
  private readonly clock = new PhaseClock(
    () => [
      { name: 'before', from: 0 },
      { name: 'season', from: this.startTime },
      { name: 'over', from: this.endTime },
    ],
    () => this.onPhase(),
  );

  override onInit(info?: FightingInfo): void {
    this.info = info;
    this.gloryRank = 0;
    this.hasRecords = false;
    this.clock.update();
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.GROUP_FIGHTING, [this], {
      [RedPointId.GROUP_FIGHTING_FIRST_REWARD]: () => this.stageRewards.due.length > 0,
      [RedPointId.GROUP_FIGHTING_WROSHIP]: () =>
        this.worshipTop.some(({ playerBaseVo }) => playerBaseVo && this.isCanWorship(playerBaseVo.id)),
      [RedPointId.GROUP_FIGHTING_DAILY_REW]: () => this.winBoxes.due.length + this.attackBoxes.due.length > 0,
    });
    const condition = UiSettingLO.get(UiId.GROUP_FIGHTING)?.conditionID;
    if (this.isUnlocked) this.fetch();
    else if (condition) ConditionMgr.regViewFunByConId(condition, this, this.fetch);
  }

  /** The server forgets the day's attempts and boxes. */
  override onZeroHour(): void {
    this.fetch();
  }

  /** Asks for the season and the player's record. */
  fetch(): void {
    if (this.isUnlocked) GroupFightingNetCmd.ins.info();
  }

  get player(): FightingPlayer | undefined {
    return this.info?.player;
  }

  /** The start of the season; 0 when none is known. */
  get startTime(): number {
    return this.info?.info?.startTime ?? 0;
  }

  get endTime(): number {
    return this.info?.info?.endTime ?? 0;
  }

  get isOpen(): boolean {
    return this.isUnlocked && this.clock.phase === 'season';
  }

  get canQuickFight(): boolean {
    return ConditionMgr.checkCondition(Value.QUICK_CONDITION_ID);
  }

  get freeTimesLeft(): number {
    return Math.max(0, Value.ATTACK_FREE_TIMES - this.attackTimes);
  }

  get paidTimesLeft(): number {
    return Math.max(0, Value.ATTACK_TIMES - Math.max(0, this.attackTimes - Value.ATTACK_FREE_TIMES));
  }

  /** How many more attacks the day and the purse allow. */
  get mostQuickFights(): number {
    const price = Value.COST_ITEMS;
    const affordable = price?.amount ? Math.floor((price.parser?.getTotalNum() ?? 0) / price.amount) : Infinity;
    return this.freeTimesLeft + Math.min(this.paidTimesLeft, affordable);
  }

  /** Whether an attempt is left; if not, the player is told what is missing. */
  checkAttempt(): boolean {
    if (this.freeTimesLeft > 0) return true;
    if (this.paidTimesLeft > 0) return Value.COST_ITEMS?.isEnough(true) ?? true;
    App.tips.toast('今日已无挑战次数');
    return false;
  }

  /** The next to be reached or claimed. When all are claimed it is the first one again. */
  get shownReward(): Stage | undefined {
    const { rows } = this.stageRewards;
    const isOpen = ({ id, level }: Stage) => level > this.highestLevel || !hasId(this.player?.stageRewards, id);
    return rows.find(isOpen) ?? rows.find(({ level }) => level < this.highestLevel) ?? rows.at(-1);
  }

  isCanWorship(playerId: Id): boolean {
    return !hasId(this.player?.worships ?? undefined, playerId);
  }

  /** Asks for the records, unless they are known. Their window is told when they have come. */
  askRecords(): void {
    if (!this.hasRecords) GroupFightingNetCmd.ins.getBattleResult();
  }

  /** The ranking tells its own views; the fighting platform admits players by their place. */
  async askGloryRank(): Promise<void> {
    if (!this.isOpen) return;
    const { startTime } = this;
    await RankingModule.ins.getRankingPromise(RankType.GROUP_FIGHTING_GLORY, 1);
    const rank = RankingModule.ins.getAskerInfo(RankType.GROUP_FIGHTING_GLORY)?.rank;
    if (rank === undefined || startTime !== this.startTime) return;
    this.updateGroupFightingGloryRank(rank);
    FightingPlatformModule.ins.updateGroupFightingRank(rank);
  }

  updateModuleInfo(info: FightingInfo): void {
    this.info = info;
    this.hasRecords = false;
    this.clock.update();
    void this.askGloryRank();
    if (this.isOpen) GroupFightingNetCmd.ins.worshipTop();
    this.updateModel(GroupFightingMsg.MODULE_INFO);
  }

  /** In a new season the place of the last one is worth nothing. */
  updateActivityInfo(season: FightingSeason): void {
    if (season.startTime !== this.startTime) {
      this.updateGroupFightingGloryRank(0);
      FightingPlatformModule.ins.updateGroupFightingRank(0);
    }
    this.info = { ...this.info, info: season };
    this.clock.update();
    this.fetch();
    this.updateModel(GroupFightingMsg.ACTIVITY_UPDATE);
  }

  updateGroupFightingGloryRank(rank: number): void {
    this.gloryRank = rank;
    this.updateModel(GroupFightingMsg.GLORY_RANK);
  }

  updatePlayer(change: Partial<FightingPlayer>): void {
    if (this.player) Object.assign(this.player, change);
    this.updateModel(GroupFightingMsg.MODULE_INFO);
  }

  updateBattleResult(records: readonly FightingRecord[]): void {
    this.battleResult = records;
    this.hasRecords = true;
    this.updateModel(GroupFightingMsg.RECORDS);
  }

  updateWorshipTop(list: readonly WorshipEntry[]): void {
    this.worshipTop = list;
    this.updateModel(GroupFightingMsg.MODULE_INFO);
  }

  updateWorship(targetId: Id): void {
    this.worshipTop = this.worshipTop.map((entry) =>
      isSameId(entry.playerBaseVo?.id, targetId) ? { ...entry, worshipNum: (entry.worshipNum ?? 0) + 1 } : entry,
    );
    this.updatePlayer({ worships: withIds(this.player?.worships ?? undefined, targetId) });
  }

  /** The battle is decided: a quick one is only counted. */
  attack(result: FightingResult, isQuick = false): void {
    const { reportVo, stage, integral, battleReports } = result;
    const oldStage = this.player?.stage;
    const isWin = battleReports.battleResult === BattleResult.ATTACK.name;
    if (reportVo) this.battleResult = [...this.battleResult, reportVo];
    const isHighest = (stageOf(stage)?.level ?? 0) > this.highestLevel;
    this.updatePlayer({
      stage,
      integral,
      attackTimes: this.attackTimes + 1,
      winTimes: (this.player?.winTimes ?? 0) + (isWin ? 1 : 0),
      ...(isHighest && { historyStage: stage }),
    });
    if (isQuick) return;
    const addition: FightingAddition = { reportVo, oldStage, stage };
    BattleRoomMgr.ins.enter(battleReports, () => this.onFought(), addition);
  }

  // What the hub shows.

  isShow(): boolean {
    return this.isUnlocked && !!this.info && this.clock.phase !== 'over';
  }

  getEndTime(): number {
    return this.clock.endTime;
  }

  getCountDownDesc(): string {
    return this.clock.phase === 'before' ? '开启倒计时：' : '赛季倒计时：';
  }

  getModuleViewInfos(): ArenaFact[] {
    if (!this.info) return [];
    return [
      { name: '排名', value: this.gloryRank > 0 ? `${this.gloryRank}` : UNRANKED },
      { name: '段位', value: stageOf(this.player?.stage)?.name ?? '无' },
    ];
  }

  getCardEvent() {
    const { ACTIVITY_UPDATE, MODULE_INFO, GLORY_RANK } = GroupFightingMsg;
    return [ACTIVITY_UPDATE, MODULE_INFO, GLORY_RANK].map((event) => ({ ins: this, event }));
  }

  private get isUnlocked(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.GROUP_FIGHTING);
  }

  private get attackTimes(): number {
    return this.player?.attackTimes ?? 0;
  }

  private get highestLevel(): number {
    return stageOf(this.player?.historyStage)?.level ?? 0;
  }

  private onFought(): void {
    void this.askGloryRank();
    this.updateModel(GroupFightingMsg.ATTACK);
  }

  /** Tells the views of a new phase. They close by themselves when the season has ended. */
  private onPhase(): void {
    if (this.clock.phase === 'season') this.fetch();
    this.updateModel(GroupFightingMsg.ACTIVITY_UPDATE);
  }
}
