import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { BattleComplete } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SkipChoice } from '#battle/view/room/SkipChoice';
import type { ArenaEntry, ArenaFact } from '#features/arenaHub/ArenaEntry';
import { UNRANKED } from '#features/ranking/ranked';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { MainUIMgr } from '#framework/MainUIMgr';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { PhaseClock } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { Thresholds } from '#model/claim/Thresholds';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { storedJson } from '#model/clientData/storedJson';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { ArenaModuleIdx } from '#net/protocol/ArenaModuleIdx';
import { CrossArenaAchieveConfigLO } from '#tables/arena/CrossArenaAchieveConfigLO';
import { CrossArenaGlobalSettingLO as Setting } from '#tables/arena/CrossArenaGlobalSettingLO';
import { lightFunction } from '#ui/frames/functionRed';
import { ArenaMsg } from './ArenaMsg';
import { ArenaNetCmd } from './ArenaNetCmd';
import type { ArenaBattleResult, ArenaDefeat, ArenaInfo, ArenaMirror, ArenaRecord, ArenaVerdict } from './records';
import { rowsOfSeason } from './rowsOfSeason';

declare module '#framework/modules/Modules' {
  interface Modules {
    CrossArenaModule: CrossArenaModule;
  }
}

/** Client value: "true" while the player has been beaten and hasn't seen by whom. */
const NEWS_KEY = 'CHECK_LOG_RED_KEY';
/** Client value: ids of the records that the player has taken revenge for; the season's info doesn't tell. */
const AVENGED_KEY = 'CROSS_ARENA_AVENGED';

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = {
  ...{ oldScore: 0, changeScore: 0, rank: 0, winTimes: 0, historyWinTimes: 0 },
  ...{ attackTimes: 0, weekAttackTimes: 0, dailyAttackTimes: 0, historyTimes: 0 },
};

/** The player's season in the cross arena. It is empty until the function is open and the server has answered. */
@MVCRegister('CrossArenaModule')
export class CrossArenaModule extends BaseModule implements ArenaEntry {
  declare static readonly ins: CrossArenaModule;
  static override readonly moduleId = ArenaModuleIdx.MODULE;

  readonly skipChoice = new SkipChoice('CROSS_ARENA_IGNORE', {
    done: () => this.info?.weekAttackTimes ?? 0,
    needed: () => Setting.ARENA_IGNORE_TIMES,
  });
  readonly achievements = new Thresholds({
    rows: () => this.getAchieveRewardLos(),
    needOf: ({ id }) => id,
    value: () => this.attackTimes,
    drawn: () => this.info?.achieveTimes,
  });
  /** Whether an attack is a series of quick battles. */
  sweepState = false;
  realScore = 0;
  private info: ArenaInfo | undefined;
  private readonly clock = new PhaseClock(
    () => [
      { name: 'season', from: 0 },
      { name: 'over', from: this.getEndTime() },
    ],
    (phase) => phase === 'over' && this.fetch(),
  );

  override onEnterGame(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.checkRed);
    this.regViewFun(VitalityModule.ins, VitalityModule.VITALITY_CHANGE, this.checkRed);
    ConditionMgr.regViewFunByUiSettingId(UiId.ARENA, this, this.fetch);
  }

  override onZeroHour(): void {
    this.fetch();
  }

  get season(): number {
    return this.info?.season ?? 1;
  }

  /** 0 is unranked. */
  get rank(): number {
    return Math.max(0, this.info?.rank ?? 0);
  }

  /** Rewards for the season's attacks, whose number is the id. */
  getAchieveRewardLos() {
    const rows = rowsOfSeason(CrossArenaAchieveConfigLO.getAll(), this.season, ({ reason }) => reason);
    return rows.map(({ challengeTimes: id, rewards }) => ({ id, prize: rewards?.item1st }));
  }

  /** Attacks of the season. */
  get attackTimes(): number {
    return this.info?.attackTimes ?? 0;
  }

  /** Attacks of all time. */
  get historyTimes(): number | undefined {
    return this.info?.historyTimes;
  }

  get mirrorPlayerVos(): readonly ArenaMirror[] {
    return this.info?.mirrorPlayerVos ?? [];
  }

  get attackRecord(): readonly ArenaRecord[] {
    return this.info?.attackRecord ?? [];
  }

  get defendRecord(): readonly ArenaRecord[] {
    return this.info?.defendRecord ?? [];
  }

  checkNewlogRed(): boolean {
    return !!ClientDataModule.ins.getValue(NEWS_KEY);
  }

  checkAttackRed(): boolean {
    return (Setting.ATTACK_POINT_COST?.parser?.getTotalNum() ?? 0) > 0;
  }

  scoreAfter(change: number): number {
    return Math.max(0, this.realScore + change);
  }

  canAvenge({ uniqueId, win }: ArenaRecord): boolean {
    return !win && !hasId(avengedIds(), uniqueId);
  }

  /** For the scene: a season without an end, or one that has ended, is asked for again. */
  checkSeason(): void {
    if (this.getEndTime() <= TimerMgr.time) this.fetch();
  }

  sendGetArenaInfo(info: ArenaInfo | undefined): void {
    if (!info) {
      App.log.warn('竞技场没有下发信息');
      return;
    }
    this.info = { ...NOTHING_YET, ...info };
    this.realScore = this.info.oldScore + this.info.changeScore;
    if (this.defendRecord.length === 0) this.noteNews(false);
    this.clock.update();
    this.checkRed();
    this.updateModel(ArenaMsg.GET_CROSSARENA_INFO);
  }

  sendFreshMirrorInfo(mirrors: ArenaMirror[]): void {
    if (this.info) this.info.mirrorPlayerVos = mirrors;
    this.updateModel(ArenaMsg.FRESH_MIRROR_ENENY);
  }

  sendAttackMirror(battle: BattleInitInfo): void {
    this.skipChoice.applyTo(BattleRoomMgr.ins.enter(battle, this.onFought));
  }

  /** Revenge is always watched. */
  sendRevengePlayer(battle: BattleInitInfo, recordId: Id): void {
    BattleRoomMgr.ins.enter(battle, this.onFought);
    const listed = avengedIds().filter((id) => this.defendRecord.some(({ uniqueId }) => isSameId(uniqueId, id)));
    ClientDataModule.ins.setValue(AVENGED_KEY, JSON.stringify(withIds(listed, recordId)));
    this.updateModel(ArenaMsg.CROSSARENA_REVENGE);
  }

  /** Score and counts come with the next record of the season. */
  onQuickBattleResult(results: readonly ArenaBattleResult[]): void {
    const wins = results.filter(({ record }) => record?.win).length;
    for (const { record, arenaMirrorVos } of results) this.keep(record, arenaMirrorVos);
    App.tips.toast(`胜利：${wins}场，失败：${results.length - wins}场`);
    this.updateModel(ArenaMsg.ATTACK_MIRROR_ENENY);
  }

  onDrawAchieveReward(times: readonly number[]): void {
    if (this.info) this.info.achieveTimes = [...(this.info.achieveTimes ?? []), ...times];
    this.updateModel(ArenaMsg.GET_ACHIEVE_REWARD);
  }

  pushArenaDefend({ curScore = 0 }: ArenaDefeat): void {
    this.realScore = curScore;
    this.noteNews(true);
    this.fetch();
  }

  /** The player has seen the records. */
  readNews(): void {
    this.noteNews(false);
  }

  // What the hub shows.

  getEndTime(): number {
    return this.info?.endTime ?? 0;
  }

  getCountDownDesc(): string {
    return '赛季倒计时：';
  }

  getModuleViewInfos(): ArenaFact[] {
    return [
      { name: '排名', value: this.rank > 0 ? `${this.rank}` : UNRANKED },
      { name: '积分', value: `${this.realScore}` },
    ];
  }

  getCardEvent() {
    return [{ ins: this, event: ArenaMsg.GET_CROSSARENA_INFO }];
  }

  private fetch(): void {
    if (MainUIMgr.ins.checkFun(UiId.ARENA)) ArenaNetCmd.ins.getInfo();
  }

  /** Requests the season again if the verdict was lost, or if the season's record already includes the battle. */
  private readonly onFought: BattleComplete = (_isWin, verdict: ArenaVerdict | null, _isUnjudged, isCounted) => {
    const { info } = this;
    const result = verdict?.arenaBattleResult;
    if (!verdict) App.tips.toast('战报初始化失败');
    else if (!result) App.log.error('竞技场没有获取到战斗结果CrossArenaBattleResult');
    const isTold = this.attackRecord.some(({ uniqueId }) => isSameId(result?.record?.uniqueId, uniqueId));
    if (!result || !info || isCounted || isTold) {
      this.fetch();
      return;
    }
    this.realScore = this.scoreAfter(Number(result.score ?? 0));
    this.keep(result.record, result.arenaMirrorVos);
    info.rank = result.rank ?? info.rank;
    info.attackTimes++;
    info.weekAttackTimes++;
    info.dailyAttackTimes++;
    info.historyTimes++;
    this.checkRed();
    this.updateModel(ArenaMsg.ATTACK_MIRROR_ENENY);
  };

  private keep(record: ArenaRecord | null | undefined, mirrors: ArenaMirror[] | null | undefined): void {
    const { info } = this;
    if (!info) return;
    if (record) info.attackRecord = [...this.attackRecord, record];
    if (record?.win) {
      info.winTimes++;
      info.historyWinTimes++;
    }
    if (mirrors) info.mirrorPlayerVos = mirrors;
  }

  private noteNews(isNew: boolean): void {
    ClientDataModule.ins.setValue(NEWS_KEY, isNew ? 'true' : '');
    this.checkRed();
    this.updateModel(ArenaMsg.LOG_CHANGE);
  }

  private checkRed(): void {
    lightFunction(UiId.ARENA, MainUIMgr.ins.checkFun(UiId.ARENA) && (this.checkAttackRed() || this.checkNewlogRed()));
  }
}

function avengedIds(): readonly Id[] {
  return (storedJson(AVENGED_KEY) as Id[] | undefined) ?? [];
}
