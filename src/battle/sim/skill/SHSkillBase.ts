import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import type { SHSceneTimer } from '../core/SHSceneTimer';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import type { BattleMAInfoVo } from '../data/BattleInitInfo';
import type { BattleRecord, SkillReleaseRecord, SkillSingRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { BattleUnitType } from '../data/BattleUnitType';
import '../data/HSkillConfig';
import type { SkillRow } from '../data/rows';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { SkillEditorConfig, type SkillEditorSkillCfg } from '../data/SkillEditorConfig';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import type { SHPassiveState } from '../passive/SHPassiveState';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';
import { SHEffectChain } from './SHEffectChain';
import { SHSelectChain } from './SHSelectChain';
import { SHSkillType } from './SHSkillType';

/** The minimum cooldown in addition to the skill's own duration. */
const MIN_REST_MS = 500;
const DEFAULT_RANGE = [210, 50];

type ArtRow = TableRow<typeof MartialArtsConfigLO>;

/** One skill of a unit: its row, timing, targets, effects and cooldown. */
export abstract class SHSkillBase {
  owner!: SHUnit;
  skillId = '';
  lo!: SkillRow;
  isPhsy = false;
  weight = 0;
  skillCfg!: SkillEditorSkillCfg;
  /** Battle time at which it can be cast again. */
  playTime = 0;
  /** ms */
  cdTime = 100;
  /** MP that a cast costs. */
  costMp = 0;
  selector = new SHSelectChain();
  /** Effects on the skill's own targets. */
  multistageEffector: SHEffectChain[] = [];
  /** Effects with a selector chain of their own. */
  otherTargetEffector: SHEffectChain[] = [];
  maConfigLo: ArtRow | null = null;
  maSkillInfo: BattleMAInfoVo | null = null;
  passiveStates: SHPassiveState[] = [];
  gemstonePassiveStates: SHPassiveState[] = [];
  /** Horizontal and vertical range. */
  protected _range: readonly number[] = DEFAULT_RANGE;

  /** Called by the scene's pool. The row must exist. */
  init(_scene: SHBattleScene, skillId: Id, owner: SHUnit, maSkillInfo: BattleMAInfoVo | null = null): void {
    this.skillId = `${skillId}`;
    this.owner = owner;
    this.lo = HSkillConfigLO.get(skillId) as SkillRow;
    this.maSkillInfo = maSkillInfo;
    this.maConfigLo = (maSkillInfo && MartialArtsConfigLO.get(maSkillInfo.baseId)) ?? null;
    this.isPhsy = this.lo.isPhsy;
    this.weight = this.maConfigLo
      ? Math.floor(this.lo.weight * (1 + (maSkillInfo?.addWeightPercent ?? 0)))
      : this.lo.weight;
    this.initTiming();
    this.initCost();
    this.initChains();
    this.passiveStates = [];
    this.gemstonePassiveStates = [];
    for (const id of maSkillInfo?.gemstonePassiveIds ?? []) {
      const state = SHPassiveMgr.initPassiveState(owner, id);
      if (state) this.gemstonePassiveStates.push(state);
    }
  }

  /** Called by the pool. Afterwards nothing of the skill may run. */
  disposeObj(): void {
    this.owner.tellVictims();
    this.timer.clearAll(this);
    for (const state of this.passiveStates) state.dispose();
    for (const state of this.gemstonePassiveStates) state.dispose();
  }

  get battleScene(): SHBattleScene {
    return this.owner.battleScene;
  }

  get timer(): SHSceneTimer {
    return this.owner.timer;
  }

  get execTime(): number {
    return this.battleScene.execTime;
  }

  get range(): readonly number[] {
    return this._range;
  }

  /** Battle type of the skill's martial art. */
  get maType(): string | null {
    return this.maConfigLo?.battleType ?? null;
  }

  get addMp(): number {
    return this.lo.addMp;
  }

  get priority(): number {
    return this.lo.priority;
  }

  get isNormal(): boolean {
    return this.lo.skillType === SHSkillType.NORMAL;
  }

  isOnCd(): boolean {
    const { owner, battleScene } = this;
    const meetsWaves = battleScene.battleMode.battleMoleType === SHBattleMoleType._1VN;
    if (meetsWaves && owner.data.type === BattleUnitType.PARTNER) return false;
    return this.playTime > battleScene.execTime;
  }

  reduceCd(ms: number): void {
    this.playTime -= ms;
    this.addReport({
      type: BattleReportType.SKILL_CD_REDUCE,
      owner: this.owner.id,
      time: this.execTime,
      skillId: this.skillId,
      lastTime: this.playTime - this.execTime,
      // Set later by the scene. Declared here because objects with a fixed shape need less memory.
      realtime: 0,
    });
  }

  resetCd(): void {
    this.playTime = 0;
  }

  /** True if the hit interrupts the target at this index of the selection. */
  getBreakOther(index: number): boolean {
    if (this.isNormal) return false;
    const { breakOther } = this.lo;
    return breakOther === 1 || (breakOther === 2 && this.skillCfg.getBreakOther(index));
  }

  getSingReport(targets: readonly SHUnit[], face: boolean, moveTime: number): SkillSingRecord {
    const { owner } = this;
    return {
      type: BattleReportType.SKILL_SING,
      skillId: this.skillId,
      owner: owner.id,
      time: this.execTime,
      mp: owner.attrs.mp,
      anger: owner.attrs.anger,
      face,
      pointX: owner.x,
      pointY: owner.y,
      moveTime,
      skillTargets: targets.map(({ id }) => id),
    };
  }

  getReleaseReport(_targets: readonly SHUnit[]): SkillReleaseRecord {
    return {
      type: BattleReportType.SKILL_RELEASE,
      skillId: this.skillId,
      owner: this.owner.id,
      time: this.execTime,
    };
  }

  addReport(record: BattleRecord): void {
    this.battleScene.addReport(record);
  }

  private initTiming(): void {
    const { lo, maSkillInfo } = this;
    const id = lo.getSkillEffectId(maSkillInfo?.campId, maSkillInfo?.campLevel);
    const editor = SkillEditorConfig.ins;
    this.skillCfg = (id && editor.getSkillCfg(id, false)) || editor.getSkillCfg(SHBattleConfig.DEFAULT_NORMAL_SKILL_ID);
    this.cdTime = this.isNormal ? 0 : Math.max(this.skillCfg.afterTime + MIN_REST_MS, lo.cd);
    // A time long ago, so that all skills are ready at the start of the battle.
    this.playTime = -60000;
  }

  private initCost(): void {
    const { costMp } = this.lo;
    this.costMp = costMp > 0 && costMp < 1 ? this.owner.attrs.mpMax * costMp : costMp;
  }

  private initChains(): void {
    const { lo, owner, maSkillInfo } = this;
    const reach = lo.range?.[0];
    this._range =
      reach === undefined ? DEFAULT_RANGE : [Math.max(SHBattleConfig.MIN_DISTANCE + 10, reach), lo.range?.[1] ?? 0];
    const range = this._range[0] as number;
    this.selector = new SHSelectChain();
    this.multistageEffector = [];
    this.otherTargetEffector = [];
    if (!lo.selectChainId) {
      simLog.error('技能没有选择链：', this.skillId);
      this.selector.onwer = owner;
      return;
    }
    this.selector.init(owner, lo.selectChainId, range);
    if (!lo.effectChainIds) simLog.error('技能没有效果链：', this.skillId);
    for (const id of lo.effectChainIds ?? []) {
      const chain = new SHEffectChain();
      chain.init(id, range, owner, maSkillInfo);
      (chain.selectChain ? this.otherTargetEffector : this.multistageEffector).push(chain);
    }
  }
}
