import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { SHActionState } from '../core/SHActionState';
import { SHEventType } from '../core/SHEventType';
import type { Id } from '../core/sameId';
import { WeightExtractor } from '../core/WeightExtractor';
import { BattleConst } from '../data/BattleConst';
import type { BattleMAInfoVo } from '../data/BattleInitInfo';
import { BattleUnitType } from '../data/BattleUnitType';
import { SkillPosType } from '../data/SkillEditorConfig';
import { UnitState } from '../data/UnitState';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { isSkillBound, passivePhases } from '../passive/skillBound';
import type { SHUnit } from '../unit/SHUnit';
import { SHAngerSkill } from './SHAngerSkill';
import { SHDartsSlot } from './SHDartsSlot';
import { SHDefaultSkill } from './SHDefaultSkill';
import { SHFakeSkill } from './SHFakeSkill';
import type { SHSkill } from './SHSkill';
import { SHSkillHelper } from './SHSkillHelper';
import { SHSkillList } from './SHSkillList';
import { SHSkillType } from './SHSkillType';

/** A buff that can block skills. */
export interface SkillSingCondition {
  /** `key`: uuid of the buff. False if the skill can't be chosen. */
  canUse(key: string, owner: SHUnit, skill: SHSkill): boolean;
}

/** Skills with their weights. */
type Candidates = Map<SHSkill, number>;

const QING_GONG = 'QING_GONG';
const XIN_FA = 'XIN_FA';
const MAX_WAITING = 50;

/** The skills of one unit. Decides which one is next. */
export class SHSkillComp extends SHSkillList {
  static readonly passivePhases = passivePhases;

  /** True if the next cast is free. It is as strong as a paid one. */
  costMpFree = false;
  angerSkill: SHAngerSkill | null = null;
  /** The anger skill that the unit's AI casts with its next step. */
  releaseAngerSkill: SHAngerSkill | null = null;
  dartsInfos: SHDartsSlot[] = [];
  readonly skillSingConditions = new Map<string, SkillSingCondition>();
  _index = 0;
  /** Skills to try first, each only once. */
  private _firstSkill: SHSkill[] = [];
  private _sortSkills: SHSkill[] = [];
  private sortIndex = 0;
  private _againSkill: SHSkill[] = [];
  private _curSkill: SHSkill | null = null;
  private _beBreakSkill: SHSkill | null = null;
  private readonly fakeSkills = new Map<string, SHFakeSkill | null>();

  initSkill(): void {
    const { owner } = this;
    this.recoverSkills();
    for (const info of owner.data.dartsInfos) {
      const skill = SHSkillHelper.make(SHDefaultSkill, owner, info.skillId);
      if (!skill) continue;
      for (const id of info.passiveIds ?? []) addPassive(skill, id, null);
      this.dartsInfos.push(new SHDartsSlot(info.slot, info.baseId, skill, info.pro, info.conditionId ?? ''));
    }
    for (const id of owner.data.skillIds) {
      const skill = SHSkillHelper.make(SHDefaultSkill, owner, id);
      if (skill) this._skills.push(skill);
    }
    owner.data.battleSkillInfo.sort((a, b) => a.slotId - b.slotId);
    for (const info of owner.data.battleSkillInfo) this.addMartialArt(info);
    this._sortSkills = [...this._firstSkill];
    const { angerSkillId } = owner.data;
    if (angerSkillId) this.angerSkill = SHSkillHelper.make(SHAngerSkill, owner, angerSkillId);
    owner.on(SHEventType.PLAY_SKILL_END, this, this.onPlaySkillEnd);
    owner.on(SHEventType.DIE, this, this.onPlaySkillEnd);
    if (owner.data.type === BattleUnitType.PET) this._firstSkill = [];
  }

  /** Creates all skills again from the unit's data. A cast in progress is dropped. */
  resetData(): void {
    const { owner } = this;
    this.enable = false;
    this.enable = true;
    if (owner.actionState === SHActionState.SING || owner.actionState === SHActionState.RELEASE) {
      owner.timer.clearAll(owner._singleTimer);
      owner.changeActionState(SHActionState.IDLE);
    }
    this.initSkill();
  }

  override onDisable(): void {
    this.recoverSkills();
    this.owner.off(SHEventType.PLAY_SKILL_END, this, this.onPlaySkillEnd);
    this.owner.off(SHEventType.DIE, this, this.onPlaySkillEnd);
  }

  /** Returns the skill to cast now. Hidden weapons and the last two steps draw random numbers. */
  takeupSkill(target: SHUnit | null = null): SHSkill | null {
    if (!this.enable) return null;
    if (this._curSkill && !this._curSkill.isOnCd()) return this._curSkill;
    if (this._skills.length === 0) return null;
    if (this._beBreakSkill) return this._beBreakSkill;
    const again = this._againSkill.shift();
    if (again) return again;
    const { owner } = this;
    const isImmobilised = owner.hasUnitState(UnitState.IMMOBILIZE);
    const isSilenced = owner.hasUnitState(UnitState.SILENCE);
    for (const slot of this.dartsInfos) if (slot.canUse(owner, target)) return slot.skill;
    for (let skill = this._firstSkill.shift(); skill; skill = this._firstSkill.shift()) {
      if (this.checkSkill(skill, isImmobilised, isSilenced)) return skill;
    }
    const rotated = this.takeFromRotation(isImmobilised, isSilenced);
    if (rotated) return rotated;
    const candidates: Candidates = new Map();
    const reply = this.randomDefendSkill(target, this._skills, isImmobilised, isSilenced, candidates);
    if (reply) return reply;
    for (const skill of this._skills) {
      if (skill.lo.skillType === SHSkillType.DEFEND || skill.isOnCd()) continue;
      if (this.checkSkill(skill, isImmobilised, isSilenced)) candidates.set(skill, skill.weight);
    }
    return this.pick(candidates);
  }

  /** True if the skill can be chosen now. */
  checkSkill(skill: SHSkill, isImmobilised: boolean, isSilenced: boolean): boolean {
    for (const [key, condition] of this.skillSingConditions) {
      if (!condition.canUse(key, this.owner, skill)) return false;
    }
    if (skill.isOnCd()) return false;
    if (isSilenced && !skill.isNormal) return false;
    if (!isImmobilised) return true;
    const [first] = skill.selector.exec();
    if (!first) return false;
    if (first.isAttack === this.owner.isAttack || this.battleScene.battleMode.canMove) return true;
    const distance = Math.abs(first.x - this.owner.x);
    const isNear = skill.skillCfg.skillPos === SkillPosType.near;
    return isNear ? distance <= BattleConst.nearDis : distance >= BattleConst.midDis;
  }

  /** Chooses the answer to a target that casts a martial art. */
  randomDefendSkill(
    target: SHUnit | null,
    skills: readonly SHSkill[],
    isImmobilised: boolean,
    isSilenced: boolean,
    candidates: Candidates,
  ): SHSkill | null {
    if (!target?.canActon() || !target.skills.curSkill?.maConfigLo) return null;
    for (const skill of skills) {
      if (skill.lo.skillType !== SHSkillType.DEFEND || !skill.maConfigLo || skill.isOnCd()) continue;
      if (this.checkSkill(skill, isImmobilised, isSilenced)) candidates.set(skill, skill.lo.weight);
    }
    return this.pick(candidates);
  }

  /** Chooses the next skill and casts it. */
  attack(): void {
    const skill = this.takeupSkill();
    if (!skill) return;
    this.updateSkill(skill);
    skill.play();
    this._index++;
  }

  updateSkill(skill: SHSkill | null): void {
    this._curSkill = skill;
  }

  get curSkill(): SHSkill | null {
    return this._curSkill;
  }

  clearPlaySkill(): void {
    this._curSkill = null;
    this.owner.buffs.clearFollowSkillBuff();
  }

  onPlaySkillEnd(): void {
    this.clearPlaySkill();
  }

  /** Called when the present skill was interrupted. It isn't released, but will be chosen again. */
  beBreak(): void {
    const skill = this._curSkill;
    this._beBreakSkill = skill;
    if (skill) this.timer.clear(skill, skill.release);
  }

  isBeBreakSkill(): boolean {
    return this._beBreakSkill !== null;
  }

  clearBeBreak(): void {
    this._beBreakSkill = null;
  }

  /** Creates another skill of the same kind for this unit. */
  copySkill(skill: SHSkill): SHSkill | null {
    return SHSkillHelper.initSkill(this.owner, skill.skillId, skill.maSkillInfo);
  }

  /** The extra skill that passives cast for this unit. Null if the tables don't have it. */
  getFakeSkill(skillId: string): SHFakeSkill | null {
    let skill = this.fakeSkills.get(skillId);
    if (skill === undefined) {
      skill = SHSkillHelper.make(SHFakeSkill, this.owner, skillId);
      this.fakeSkills.set(skillId, skill);
    }
    return skill;
  }

  /** Makes this the next skill. If too many are waiting, the oldest is removed. */
  addFirstSkill(skill: SHSkill): void {
    this._firstSkill.unshift(skill);
    const oldest = this._firstSkill.length > MAX_WAITING ? this._firstSkill.pop() : undefined;
    if (oldest && !this._skills.includes(oldest)) this.pool.recover(oldest);
  }

  againSkill(skill: SHSkill): void {
    this._againSkill.unshift(skill);
  }

  /** A random one of its martial arts that isn't yet among the next skills. */
  randomUsedSkill(): SHSkill | null {
    const skills = this._skills.filter((skill) => skill.maConfigLo && !this._firstSkill.includes(skill));
    return skills.length > 0 ? this.battleScene.randomArray(skills) : null;
  }

  /** True if all hidden weapons are ready. */
  isDartsNotCd(): boolean {
    return this.dartsInfos.length > 0 && !this.dartsInfos.some((slot) => slot.skill.isOnCd());
  }

  addSkillSingCondition(key: string, condition: SkillSingCondition): void {
    this.skillSingConditions.set(key, condition);
  }

  removeSkillSingCondition(key: string): void {
    this.skillSingConditions.delete(key);
  }

  private addMartialArt(info: BattleMAInfoVo): void {
    const { battleType = '' } = MartialArtsConfigLO.get(info.baseId) ?? {};
    const hasOwnPassives = battleType !== XIN_FA && battleType !== QING_GONG;
    const boundPassives = (hasOwnPassives ? (info.passiveIds ?? []) : []).filter((id) => {
      const row = SHPassiveConfigLO.get(id);
      return row && isSkillBound(row);
    });
    for (const id of info.skillIds ?? []) {
      const skill = SHSkillHelper.make(SHDefaultSkill, this.owner, id, info);
      if (!skill) continue;
      this._skills.push(skill);
      if (battleType !== QING_GONG) this._firstSkill.push(skill);
      for (const passiveId of boundPassives) addPassive(skill, passiveId, info.baseId);
    }
  }

  /** Continues after the last chosen skill. One call doesn't start at the front again. */
  private takeFromRotation(isImmobilised: boolean, isSilenced: boolean): SHSkill | null {
    const skills = this._sortSkills;
    for (let i = skills.length > 0 ? this.sortIndex % skills.length : 0; i < skills.length; i++) {
      this.sortIndex++;
      const skill = skills[i] as SHSkill;
      if (this.checkSkill(skill, isImmobilised, isSilenced)) return skill;
    }
    return null;
  }

  private pick(candidates: Candidates): SHSkill | null {
    if (candidates.size === 0) return null;
    return WeightExtractor.buildFromMap(candidates).extractOne(this.battleScene.random);
  }

  private recoverSkills(): void {
    const { pool } = this;
    // Also includes copies made by passives, which are only in the queues, or nowhere else while they are cast.
    const all = new Set([
      ...this._skills,
      ...this._firstSkill,
      ...this._againSkill,
      ...this.dartsInfos.map(({ skill }) => skill),
      ...this.fakeSkills.values(),
      this.angerSkill,
      this._curSkill,
      this._beBreakSkill,
    ]);
    this._skills = [];
    this._firstSkill = [];
    this._sortSkills = [];
    this._againSkill = [];
    this.dartsInfos = [];
    this.fakeSkills.clear();
    this.skillSingConditions.clear();
    this.sortIndex = 0;
    this.costMpFree = false;
    this.angerSkill = this.releaseAngerSkill = null;
    this._curSkill = this._beBreakSkill = null;
    for (const skill of all) if (skill) pool.recover(skill);
  }
}

function addPassive(skill: SHSkill, passiveId: Id, maId: Id | null): void {
  const state = SHPassiveMgr.initPassiveState(skill.owner, passiveId, maId);
  if (state) skill.passiveStates.push(state);
}
