import { hostConsole } from '#framework/core/hostConsole';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import type { TableRow } from '#tables/core/TableRow';
import { SHBuffMgr } from '../buff/SHBuffMgr';
import { SeededRandom } from '../core/SeededRandom';
import { BattleConst } from '../data/BattleConst';
import type { AngerManualInfo, BattleInitInfo } from '../data/BattleInitInfo';
import type { BattleRecord, BattleRecordVo, BattleUploadVo, EndRecord, IdleInitRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { BattleResult } from '../data/BattleResult';
import { BattleType } from '../data/BattleType';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { UnitState } from '../data/UnitState';
import '../leaves';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHAttrCalc } from '../unit/SHAttrCalc';
import { SHMainRoleHatredComp } from '../unit/SHMainRoleHatredComp';
import type { SHUnit } from '../unit/SHUnit';
import { BattleStatistics } from './BattleStatistics';
import { SHLineupScene } from './SHLineupScene';
import { SHMonsterFactoryComp } from './SHMonsterFactoryComp';
import { SHPartnerCreateComp } from './SHPartnerCreateComp';
import { SHPlayerCreateComp } from './SHPlayerCreateComp';
import type { ReportHandler } from './SHSceneBase';

/** The real time that a battle may take when it is computed at once. */
const BUDGET_MS = 5000;
export const DEFAULT_LIMIT_S = 120;

export type EndHandler = (scene: SHBattleScene) => void;

/**
 * A battle of two sides. Its init info decides it completely: the same seed and fighters always give the same battle.
 * It runs live with the frame loop, or at once. Scenes are reused, and `initData` resets them for each battle.
 */
export class SHBattleScene extends SHLineupScene {
  result: BattleResult | null = null;
  reports: BattleRecord[] = [];
  angerManualInfos: AngerManualInfo[] = [];
  startTime = 0;
  protected onEnd: EndHandler | null = null;

  constructor(frameRate?: number) {
    super(frameRate);
    this.unitMgr.init(this);
  }

  /** Called by the pool. Does nothing, as `initData` prepares the scene. */
  override init(): void {}

  /** Prepares a battle. Without an init info this is the idle battle, and its first units are returned. */
  initData(
    info: BattleInitInfo | null,
    onReport: ReportHandler | null = null,
    onEnd: EndHandler | null = null,
  ): IdleInitRecord | null {
    this.beginAnew();
    this.onReport = onReport;
    if (!info) {
      this.battleMode.set(SHBattleMoleType._1VN, true, false, false);
      this.addComponent(SHPlayerCreateComp).createPlayer();
      this.addComponent(SHPartnerCreateComp).createPartner();
      this.mainRole?.addUnitState(UnitState.IMMOBI_DAMAGE);
      this.addComponent(SHMonsterFactoryComp).init();
      return this.generateBattleSceneAndInitializeReport();
    }
    this.takeSeed(info);
    if (BattleConst.LOG) {
      this.statistics = new BattleStatistics();
      this.statistics.init(this, info);
    }
    this.buildSides(info);
    this.onEnd = onEnd;
    return null;
  }

  /** Starts live play. Without `autoAnger` the player releases the main role's anger skill. */
  action(onReport: ReportHandler | null, speed = 1, autoAnger = true): void {
    this.onReport = onReport;
    this.timer.setScale(speed);
    this.prepareUnits();
    if (!this.type) {
      for (const unit of this.unitMgr.attackUnits) unit.skills.reduceCD(BattleConfigValueLO.HANG_REDUCE_CD);
    }
    this.letUnitsAct();
    if (!autoAnger && this.mainRole) this.mainRole.autoReleaseAngerSkill = false;
    const limit = this.config?.maxTime ?? 0;
    if (limit > 0) this.timeout(limit);
  }

  /**
   * Computes the whole battle now. If the anger skills of an earlier run are given, it repeats them. As on the server,
   * players release full anger automatically even then, so a run in which somebody has kept it back can end differently.
   */
  quickBattle(manualInfos?: readonly AngerManualInfo[] | null): BattleRecordVo {
    const reports: BattleRecord[] = [];
    this.reports = reports;
    this.onReport = (record) => {
      // After the result, only the END record is still reported. Move records are reused, so they are copied.
      if (this.isEnd() && record.type !== BattleReportType.END) return;
      reports.push(record.type === BattleReportType.MOVE ? { ...record } : record);
    };
    this.prepareUnits();
    this.letUnitsAct();
    const limit = this.config?.maxTime ?? 0;
    this.timeout(limit > 0 ? limit : DEFAULT_LIMIT_S);
    for (const info of manualInfos ?? []) this.repeatAnger(info);
    for (const unit of this.unitMgr.unitinfos) unit.autoReleaseAngerSkill = !manualInfos;
    this.skip();
    const end = reports[reports.length - 1] as EndRecord | undefined;
    this.reports = [];
    this.onReport = null;
    return {
      battleReportAddress: '',
      battleInitInfo: null,
      battleResult: end?.result ?? null,
      allReports: reports,
      attackRecorder: end?.uploadVo?.attackerUploadVo ?? null,
      defendRecorder: end?.uploadVo?.defenderUploadVo ?? null,
      costTime: end ? Math.floor(end.time) : 0,
    };
  }

  /** Computes the rest of the battle now. */
  skip(): void {
    if (this.isEnd()) return;
    for (const unit of this.unitMgr.unitinfos) {
      if (unit.data.type === BattleUnitType.PLAYER) unit.autoReleaseAngerSkill = true;
    }
    this.timer.skip(
      BUDGET_MS,
      () => this.isEnd(),
      () => {
        hostConsole.warn('强制结算:', this.type);
        this.end(BattleResult.TIME_OUT);
      },
    );
  }

  /** The attackers give up. */
  finish(): void {
    this.end(BattleResult.DEFEND);
    this.timer.pause();
    this.timer.clearAll();
    this._active = false;
    this.onReport = null;
    this.finishOnce();
  }

  /** Ends the battle without a last record. */
  abandon(): void {
    this.onReport = null;
    this.finish();
  }

  /** Ends the battle after this much battle time from now, unless it is called again. */
  timeout(seconds: number): void {
    this.timer.once(seconds * 1000, this, this.end, [BattleResult.TIME_OUT]);
  }

  isEnd(): boolean {
    return this.result !== null;
  }

  /** Companions and pets aren't counted. */
  allDeath(units: readonly SHUnit[]): boolean {
    return units.every((unit) => {
      const { type } = unit.data;
      return type === BattleUnitType.PARTNER || type === BattleUnitType.PET || unit.isDie();
    });
  }

  /** Ends the battle if all units of a side are dead. The attackers are checked first. */
  checkEnd(): boolean {
    if (this.type === BattleType.HANG_MONSTER.name) return true;
    if (this.allDeath(this.unitMgr.attackUnits)) this.end(BattleResult.DEFEND);
    else if (this.allDeath(this.unitMgr.defenceUnits)) this.end(BattleResult.ATTACK);
    return this.isEnd();
  }

  end(result: BattleResult): void {
    if (this.type === BattleType.HANG_MONSTER.name || this.isEnd()) return;
    this.tellDeaths();
    this.timer.clearAll();
    this.result = result;
    this.reportEnd();
    this.timer.pause();
    this.onReport = null;
    this.finishOnce();
  }

  /** Called by the player's anger button. */
  actionAngerSkill(): void {
    const { mainRole } = this;
    if (mainRole && mainRole.attrs.anger >= BattleConfigValueLO.ANGER_SKILL_COST) this.unitActionAngerSkill(mainRole);
  }

  /** The unit's AI uses the skill with its next step. */
  unitActionAngerSkill(unit: SHUnit): void {
    const { angerSkill } = unit.skills;
    if (angerSkill && !unit.isDie()) unit.skills.releaseAngerSkill = angerSkill;
  }

  /** Repeats a recorded release. */
  quickActionAngerSkill(unitId: string): void {
    const unit = this.unitMgr.getUnitById(unitId);
    const skill = unit?.skills.angerSkill;
    if (!unit || !skill || unit.attrs.anger < BattleConfigValueLO.ANGER_SKILL_COST) return;
    unit.skills.releaseAngerSkill = skill;
    skill.play();
    unit.skills.releaseAngerSkill = null;
  }

  clear(): void {
    this.offAll();
    this.angerManualInfos = [];
    this.unitMgr.clearAll();
    this.timer.reset();
    this.active = false;
  }

  // For the idle battle. Adding a stopped component again restarts it.

  updatePlayerInfo(): void {
    this.addComponent(SHPlayerCreateComp).updateInfo();
    this.addComponent(SHPartnerCreateComp).updateInfo();
  }

  attackHangBoss(): void {
    this.addComponent(SHMonsterFactoryComp).enable = false;
    for (const unit of [...this.unitMgr.defenceUnits]) unit.attrs.setHP(0);
  }

  getIndexMoster(): number {
    return this.addComponent(SHMonsterFactoryComp).getIndex();
  }

  resetMonsterIndex(): void {
    this.addComponent(SHMonsterFactoryComp).resetIndex();
  }

  nextChapter(): void {
    this.addComponent(SHMonsterFactoryComp).nextChapter();
  }

  createMonster(): void {
    this.getComponent(SHMonsterFactoryComp)?.createMonster();
  }

  generateBattleSceneAndInitializeReport(): IdleInitRecord {
    const { mainRole, petUnit, partner } = this.unitMgr;
    return {
      mainRole: mainRole?.getReport() ?? null,
      pet: petUnit?.getReport() ?? null,
      partner: partner?.getReport() ?? null,
    };
  }

  protected get config(): TableRow<typeof BattleConfigLO> | undefined {
    return BattleConfigLO.get(this.type);
  }

  /** Removes all that is left of the last battle. */
  protected beginAnew(): void {
    this._active = true;
    this.dodgeBodyTime = this.qinggongTime = 0;
    this.pitySystem.resetAll();
    SHAttrCalc.initAngerConfig();
    this.offAll();
    this.angerManualInfos = [];
    this.onReport = this.onEnd = null;
    this.damageListener = this.statistics = null;
    this.unitMgr.clearAll();
    this.timer.reset();
    this.timer.pause();
    this.isPause = false;
    this.result = null;
    this.unitMgr.init(this);
    SHPassiveMgr.registerEventListener(this);
    SHBuffMgr.registerEvent(this);
  }

  protected takeSeed({ type, seed }: BattleInitInfo): void {
    this.type = type;
    this.seed = seed;
    this.random = new SeededRandom(seed);
  }

  /** Creates the fighters and sets the rules. */
  protected buildSides(info: BattleInitInfo): void {
    this.builderFighter(info.attackerVo, true);
    this.builderFighter(info.defendVo, false);
    this.setMode(SHBattleMoleType._1V1, false);
  }

  /** Sets that skills cost MP, and by the kind of battle whether the stronger side has an advantage. */
  protected setMode(mode: SHBattleMoleType, canMove: boolean): void {
    this.battleMode.set(mode, canMove, true, this.config?.closePowerSuppression ?? false);
  }

  /** The results of both sides: one fighter each, or lists in group battles. */
  protected uploadSides(): Partial<BattleUploadVo> {
    return {
      attackerUploadVo: this.buildBattleUnitUploadVo(this.unitMgr.attackUnits),
      defenderUploadVo: this.buildBattleUnitUploadVo(this.unitMgr.defenceUnits),
    };
  }

  /** Reports deaths that still wait for the end of the killer's cast, so that they are shown. */
  protected tellDeaths(): void {
    for (const unit of this.unitMgr.unitinfos) unit.tellVictims();
  }

  protected reportEnd(): void {
    const { name } = this.result as BattleResult;
    const uploadVo: BattleUploadVo = {
      type: this.type,
      battleResult: name,
      attackerUploadVo: null,
      defenderUploadVo: null,
      costTime: Math.floor(this.execTime),
      angerManualInfos: this.angerManualInfos,
      attackerUploadVos: [],
      defenderUploadVos: [],
      ...this.uploadSides(),
    };
    this.addReport({
      uploadVo,
      type: BattleReportType.END,
      result: name,
      time: this.execTime,
      owner: this.mainRole?.id ?? null,
    });
  }

  /** Calls the end handler, only once. */
  protected finishOnce(): void {
    const { onEnd } = this;
    this.onEnd = null;
    onEnd?.(this);
  }

  /** Starts the time and the start effects. */
  private prepareUnits(): void {
    this.timer.resume();
    this.startTime = this.timer.currTimer;
    this._active = true;
    for (const unit of this.unitMgr.unitinfos) this.initEffect(unit);
  }

  private letUnitsAct(): void {
    this.getComponent(SHMonsterFactoryComp)?.createMonster();
    this.mainRole?.getComponent(SHMainRoleHatredComp)?.resume();
  }

  private repeatAnger({ manualTime, gid, unitId }: AngerManualInfo): void {
    const handler = this.timer.once(manualTime, this, this.quickActionAngerSkill, [unitId], false);
    if (!handler) return;
    handler._gid = gid;
    this.timer.needSort = true;
    this.timer.addFilterGid(gid);
  }
}
