import { type Id, sameId } from '../core/sameId';
import { BattleReportType } from '../data/BattleReportType';
import { SHUnitComp } from '../unit/SHUnitComp';
import { SHSelectChain } from './SHSelectChain';
import type { SHSkill } from './SHSkill';

/** The skills of a unit, with methods for start effects, buffs and passives that find and change them. */
export abstract class SHSkillList extends SHUnitComp {
  protected _skills: SHSkill[] = [];

  getSkills(): readonly SHSkill[] {
    return this._skills;
  }

  getNormalSkill(): SHSkill | null {
    return this._skills.find((skill) => skill.isNormal) ?? null;
  }

  getSkillByTag(tag: Id): SHSkill | null {
    return this.withTag(tag)[0] ?? null;
  }

  changeSkillPsy(tag: Id, isPhysical: boolean): void {
    for (const skill of this.withTag(tag)) skill.isPhsy = isPhysical;
  }

  /** A cost below 1 is a share of the maximum MP. */
  changeSkillMp(tag: Id, cost: number): void {
    if (!(cost > 0)) return;
    for (const skill of this.withTag(tag)) skill.costMp = cost < 1 ? this.owner.attrs.mpMax * cost : cost;
  }

  changeSkillMpPer(tag: Id, share: number): void {
    for (const skill of this.withTag(tag)) skill.costMp = this.owner.attrs.mpMax * share;
  }

  changeSkillCD(tag: Id, ms: number): void {
    for (const skill of this.withTag(tag)) this.setCd(skill, ms);
  }

  changeSkillCDPer(tag: Id, factor: number): void {
    for (const skill of this.withTag(tag)) this.setCd(skill, skill.cdTime * factor);
  }

  changeSkillSelect(tag: Id, chainId: Id): void {
    for (const skill of this.withTag(tag)) this.setSelector(skill, chainId);
  }

  /** Sets other targets for the skill. */
  setSelector(skill: SHSkill, chainId: Id): void {
    skill.selector = new SHSelectChain();
    skill.selector.init(this.owner, chainId, skill.range[0] ?? 0);
  }

  /** Shortens the cooldown of one skill. False if all are ready. */
  ramdomReduceCD(ms: number): boolean {
    const skills = this._skills.filter((skill) => skill.isOnCd());
    if (skills.length === 0) return false;
    this.battleScene.randomArray(skills).reduceCd(ms);
    return true;
  }

  randomRefreshCd(): void {
    const skills = this._skills.filter((skill) => skill.isOnCd());
    if (skills.length === 0) return;
    const skill = this.battleScene.randomArray(skills);
    skill.reduceCd(skill.cdTime);
  }

  /** Shortens all cooldowns by this share. */
  reduceCD(fraction: number): void {
    for (const skill of this._skills) skill.cdTime = Math.max(skill.cdTime - skill.cdTime * fraction, 0);
  }

  /** The shortest cooldown in the tables among the unit's skills, except normal ones. */
  getMinCd(): number {
    return this._skills.reduce(
      (least, skill) => (skill.isNormal ? least : Math.min(least, skill.lo.cd)),
      Number.MAX_VALUE,
    );
  }

  resetSkillCd(): void {
    for (const skill of this._skills) skill.resetCd();
  }

  /** Sorts by priority and then by id, both descending. */
  sort(a: SHSkill, b: SHSkill): number {
    return b.priority - a.priority || (a.skillId < b.skillId ? 1 : -1);
  }

  private withTag(tag: Id): SHSkill[] {
    return this._skills.filter((skill) => sameId(skill.lo.tag, tag));
  }

  private setCd(skill: SHSkill, ms: number): void {
    skill.cdTime = ms;
    this.battleScene.addReport({
      type: BattleReportType.CHANGE_SKILL_CD,
      skillId: skill.skillId,
      cd: ms,
      owner: this.owner.id,
      time: this.battleScene.execTime,
    });
  }
}
