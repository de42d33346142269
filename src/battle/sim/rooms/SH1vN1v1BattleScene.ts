import { SHActionState } from '../core/SHActionState';
import type { SHComponent } from '../core/SHComponent';
import type { SHComponentClass } from '../core/SNode';
import { BattleConst } from '../data/BattleConst';
import type { BattleFighterVo, BattleInitInfo, BattleUnitVo } from '../data/BattleInitInfo';
import type { BattleRecord, BattleUploadVo, IdleInitRecord } from '../data/BattleRecords';
import { BattleResult } from '../data/BattleResult';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { DEFAULT_LIMIT_S, type EndHandler, SHBattleScene } from '../scene/SHBattleScene';
import type { ReportHandler } from '../scene/SHSceneBase';
import { SHAttrCalc } from '../unit/SHAttrCalc';
import { SHMainRole1vNHatredComp } from '../unit/SHMainRole1vNHatredComp';
import { SHMainRoleHatredComp } from '../unit/SHMainRoleHatredComp';
import type { SHUnit } from '../unit/SHUnit';

const FAST_STEPS = 1;

/** Sends the waves of a run. */
export interface WaveSpawner extends SHComponent {
  /** `onWavesOver`: called after the last wave. */
  init(onWavesOver: (() => void) | null): void;
  createMonster(): void;
  stop(): void;
}

/** A run through waves of monsters, then a duel with their master. Another run can follow after a win. */
export class SH1vN1v1BattleScene extends SHBattleScene {
  /** The wave spawners by kind of battle. Each feature registers its own. */
  static readonly spawners = new Map<string, SHComponentClass<WaveSpawner>>();

  private spawner: WaveSpawner | null = null;
  private bossUnits: SHUnit[] = [];
  private isSkip = false;

  override initData(
    info: BattleInitInfo | null,
    onReport: ReportHandler | null = null,
    onEnd: EndHandler | null = null,
  ): IdleInitRecord {
    this.isSkip = false;
    this.timer.setFrameRate(FAST_STEPS);
    super.initData(info, onReport, onEnd);
    return this.generateBattleSceneAndInitializeReport();
  }

  /** `onWavesOver` is called after the last wave, when a duel can follow. */
  startWaves(onReport: ReportHandler | null, onWavesOver: (() => void) | null = null): void {
    this.onReport = onReport;
    this.timer.setFrameRate(FAST_STEPS);
    this.beginPhase();
    this.setMode(SHBattleMoleType._1VN, true);
    this.setSpeed(1);
    this._active = true;
    this.timer.resume();
    for (const unit of this.unitMgr.unitinfos) this.initEffect(unit);
    this.spawner?.init(onWavesOver);
    this.spawner?.createMonster();
    this.resetSkillCd();
    this.useAi(SHMainRole1vNHatredComp, SHMainRoleHatredComp);
  }

  /** Starts the duel at the place that the main role has reached. */
  action1v1([x, y]: readonly [number, number], boss: BattleFighterVo): void {
    this.timer.setFrameRate();
    // One slow step per frame, as these make up for missing frames themselves.
    this.timer.fpsRate = () => 1;
    this.beginPhase();
    this.mainRole?.pos(x, y);
    this.useAi(SHMainRoleHatredComp, SHMainRole1vNHatredComp);
    this.spawner?.stop();
    this.resetSkillCd();
    this.bossUnits = this.builderFighter(boss, false).filter((unit) => unit.data.type === BattleUnitType.PLAYER);
    for (const unit of this.bossUnits) {
      unit.autoReleaseAngerSkill = true;
      unit.pos(x + BattleConst.midDis, BattleConst.Y);
    }
    this.setMode(SHBattleMoleType._1V1, false);
    const limit = this.config?.maxTime ?? 0;
    this.timeout(limit > 0 ? limit : DEFAULT_LIMIT_S);
  }

  /** Prepares another run with the same attackers. */
  next(info: BattleInitInfo): void {
    this.takeSeed(info);
    this._active = true;
    this.dodgeBodyTime = this.qinggongTime = 0;
    this.pitySystem.resetAll();
    SHAttrCalc.initAngerConfig();
    this.angerManualInfos = [];
    this.timer.pause();
    // The time limit of the last duel must not end the next waves.
    this.timer.clear(this, this.end);
    this.result = null;
    this.battleMode.set(SHBattleMoleType._1VN, true, false, false);
  }

  /** Skipping the waves counts as giving up. */
  override skip(): void {
    this.isSkip = true;
    if (this.isEnd()) this.finishOnce();
    else if (this.isDuel) super.skip();
    else this.end(BattleResult.DEFEND);
  }

  /** The waves have no time limit. */
  override timeout(seconds: number): void {
    if (this.isDuel) super.timeout(seconds);
  }

  override checkEnd(): boolean {
    if (this.allDeath(this.unitMgr.attackUnits)) this.end(BattleResult.DEFEND);
    else if (this.isDuel && this.allDeath(this.unitMgr.defenceUnits)) this.end(BattleResult.ATTACK);
    return this.isEnd();
  }

  /** The scene stays for the next run, unless this one was lost or skipped. */
  override end(result: BattleResult): void {
    if (this.isEnd()) return;
    this.tellDeaths();
    this.result = result;
    this.reportEnd();
    this.timer.pause();
    if (result !== BattleResult.DEFEND && !this.isSkip) return;
    this.timer.clearAll();
    this.finishOnce();
  }

  override setUnitPos(vo: BattleUnitVo, unit: SHUnit, isAttack: boolean): void {
    if (vo.point) unit.pos(vo.point.x, vo.point.y);
    else super.setUnitPos(vo, unit, isAttack);
  }

  getBossUnits(): readonly SHUnit[] {
    return this.bossUnits;
  }

  resetSkillCd(): void {
    for (const unit of this.unitMgr.attackUnits) unit.skills.resetSkillCd();
  }

  protected override buildSides(info: BattleInitInfo): void {
    this.battleMode.set(SHBattleMoleType._1VN, true, false, false);
    this.bossUnits = [];
    this.builderFighter(info.attackerVo, true);
    const spawner = SH1vN1v1BattleScene.spawners.get(info.type);
    this.spawner = spawner ? this.addComponent(spawner) : null;
    this.mainRole?.addComponent(SHMainRole1vNHatredComp);
    this.useAi(SHMainRole1vNHatredComp, SHMainRoleHatredComp);
    this.mainRole?.pos(-BattleConst.midDis / 2, SHBattleConfig.Y);
  }

  protected override uploadSides(): Partial<BattleUploadVo> {
    return {
      attackerUploadVo: this.buildBattleUnitUploadVo(this.unitMgr.attackUnits),
      defenderUploadVo: this.buildBattleUnitUploadVo(this.bossUnits),
    };
  }

  protected override tell(record: BattleRecord): void {
    record.time = this.execTime - this.startTime;
    super.tell(record);
  }

  private get isDuel(): boolean {
    return this.battleMode.battleMoleType === SHBattleMoleType._1V1;
  }

  private beginPhase(): void {
    for (const { id } of [...this.unitMgr.defenceUnits]) this.unitMgr.removeUnit(id);
    this.bossUnits = [];
    this.startTime = this.execTime;
    if (!this.mainRole) return;
    this.mainRole.autoReleaseAngerSkill = true;
    this.mainRole.changeActionState(SHActionState.IDLE);
  }

  private useAi(used: MainRoleAi, resting: MainRoleAi): void {
    const { mainRole } = this;
    if (!mainRole) return;
    mainRole.getComponent(resting)?.pause();
    mainRole.ai = mainRole.getComponent(used) ?? null;
    mainRole.ai?.resume();
    mainRole.ai?.updateSpeed();
  }
}

type MainRoleAi = SHComponentClass<SHMainRole1vNHatredComp | SHMainRoleHatredComp>;
