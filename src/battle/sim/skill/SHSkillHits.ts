import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import type { SHSkillContext } from '../core/SHSkillContext';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import type { SkillEffectTarget } from '../data/BattleRecords';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { UnitState } from '../data/UnitState';
import type { SHUnit } from '../unit/SHUnit';
import type { SHEffectChain } from './SHEffectChain';
import { SHSkillBase } from './SHSkillBase';

const MIN_BREAK_MS = 600;

/** How often each effect has run in a cast, by the id of its row. */
type RunCounts = Map<string | undefined, number>;

export type SectionArgs = Parameters<SHSkillHits['exceSingleEffect']>;

/** What a skill does from its release on: hits in timed sections, deaths, and the end of the cast. */
export abstract class SHSkillHits extends SHSkillBase {
  /** Whether the caster looked towards larger x when the cast began. */
  face = false;
  /** Targets that passives force on this cast. */
  specifiedTarget: SHUnit[] = [];
  /** Targets that have dodged this cast. */
  protected dodgeUnit: SHUnit[] = [];

  /** `cost`: MP spent on the cast. */
  execEffect(cost: number): void {
    this.scheduleEnd();
    const reported = this.selector.exec();
    this.strike(cost);
    this.reportEffect(reported);
  }

  /** One damage section. `share`: its part of the damage. */
  exceSingleEffect(
    context: SHSkillContext,
    cost: number,
    hitIds: Set<string>,
    runs: RunCounts,
    share: number,
    section: number,
  ): void {
    const { owner } = this;
    const isLast = section === this.lastSection;
    for (const chain of this.otherTargetEffector) {
      if (!owner.canActon(SHActionState.RELEASE)) break;
      if (!takeRun(chain, runs)) continue;
      for (const unit of chain.selectChain?.exec() ?? []) {
        this.exeEffect2Unit(chain, unit, this.newContext(context, cost, isLast));
      }
    }
    if (!owner.canActon(SHActionState.RELEASE)) {
      this.checkoutEnd(owner, []);
      return;
    }
    const found = this.targetsOf(section, hitIds);
    const targets = this.specifiedTarget.length > 0 ? this.specifiedTarget : found;
    context.targets = targets;
    context.per = share;
    context.section = section;
    const chains = this.multistageEffector.filter((chain) => takeRun(chain, runs));
    for (const target of targets) {
      if (this.dodgeUnit.includes(target)) continue;
      if (!this.hitTarget(target, chains, context, this.newContext(context, cost, isLast), section)) {
        this.checkoutEnd(owner, []);
        return;
      }
    }
    if (isLast) this.checkoutEnd(owner, targets);
  }

  /** What is left of the skill for a target that dodged, at once. `playTime`: that of the section it dodged. */
  quickAllDamage(
    context: SHSkillContext,
    chain: SHEffectChain,
    playTime: number,
    section: number,
    last: number,
    target: SHUnit,
  ): boolean {
    const { owner } = this;
    const hit = new SHBattleContext(context);
    hit.skillEffect = chain;
    hit.maId = this.maConfigLo?.id ?? null;
    hit.addTempInfo(owner, SHTempInfoKey.CUR_TIME, playTime);
    if (section === last) hit.addTempInfo(owner, SHTempInfoKey.LAST_SECTION, true);
    const result = chain.exec(owner, target, hit);
    if (result.valueReport) this.addReport(result.valueReport);
    const waiting = target.isDie() ? owner.deathReports.findIndex((death) => death.owner === target.id) : -1;
    for (const death of waiting < 0 ? [] : owner.deathReports.splice(waiting, 1)) this.addReport(death);
    return result.hit;
  }

  /** One effect on one unit; true when it hit. */
  exeEffect2Unit(chain: SHEffectChain, unit: SHUnit, context: SHBattleContext): boolean {
    if (!this.checkFace(unit)) return false;
    context.skillEffect = chain;
    context.target = unit;
    const { hit, valueReport } = chain.exec(this.owner, unit, context);
    const death = unit.createDieReport();
    if (death) this.addReport(death);
    if (valueReport) this.addReport(valueReport);
    return hit;
  }

  /** No hits on enemies behind the caster. */
  checkFace(unit: SHUnit): boolean {
    if (unit.isAttack === this.owner.isAttack) return true;
    return this.face ? unit.x >= this.owner.x : unit.x <= this.owner.x;
  }

  /** Tells the deaths that the cast has brought about. */
  checkoutEnd(owner: SHUnit, units: readonly SHUnit[]): void {
    for (const unit of units) {
      const death = unit.createDieReport();
      if (death) owner.deathReports.push(death);
    }
    if (owner.deathReports.length > 0) this.addDeathReport(owner);
  }

  addDeathReport(owner: SHUnit): void {
    owner.tellVictims();
    if (!owner.isDie() && owner.actionState === SHActionState.RELEASE) this.battleScene.checkEnd();
  }

  /** The after time is over: the caster is free again. */
  skillEnd(owner: SHUnit): void {
    if (owner.actionState === SHActionState.RELEASE) {
      owner.skills.clearPlaySkill();
      owner.changeActionState(SHActionState.IDLE);
    }
    this.tellDeaths(owner);
  }

  /** Index of the single section of a skill without sections. */
  protected get onlySection(): number {
    return 0;
  }

  protected get lastSection(): number {
    return Math.max(0, (this.skillCfg.multiDamage?.length ?? 0) - 1);
  }

  /** All sections at their times, or the only hit now. */
  protected strike(cost: number): void {
    const context = this.newSkillContext();
    const hitIds = new Set<string>();
    const runs: RunCounts = new Map();
    if (this.skillCfg.multiDamage?.length) {
      this.eachShare((share, section, playTime) => {
        this.scheduleSection(playTime, [context, cost, hitIds, runs, share, section]);
      });
    } else this.exceSingleEffect(context, cost, hitIds, runs, 1, this.onlySection);
  }

  /** What the cast has killed and nobody has heard of yet. */
  protected tellDeaths(owner: SHUnit): void {
    if (owner.deathReports.length === 0) return;
    owner.tellVictims();
    this.battleScene.checkEnd();
  }

  protected scheduleSection(playTime: number, args: SectionArgs): void {
    this.owner.timerSoon(playTime, this, this.exceSingleEffect, args);
  }

  /** Through the group of the owner, so that an interruption drops it. */
  protected scheduleEnd(): void {
    const { afterTime, singTime, hitTime } = this.skillCfg;
    const delay = afterTime - Math.max(singTime, hitTime) + this.lo.delayAfter;
    this.owner.timerOnce(delay, this.owner._singleTimer, endSkill, [this], false);
  }

  /** For all hits of one cast. */
  protected abstract newSkillContext(): SHSkillContext;

  /** The sections in order, each with its rate until the whole is used up. */
  protected eachShare(visit: (share: number, section: number, playTime: number) => void): void {
    let rest = 1;
    this.skillCfg.multiDamage?.forEach(({ rate, playTime }, section) => {
      const share = Math.min(rest, rate);
      rest = rest > rate ? rest - rate : 0;
      visit(share, section, playTime);
    });
  }

  protected reportEffect(units: readonly SHUnit[]): void {
    const chain = this.multistageEffector[0] ?? this.otherTargetEffector[0];
    if (!chain || units.length === 0) return;
    const targets = units.map((unit): SkillEffectTarget => {
      return { owner: unit.id, curState: unit.state & ~UnitState.DEATH, mp: unit.attrs.mp, values: null };
    });
    this.addReport(chain.getEffectReport(this, targets));
  }

  private newContext(skillContext: SHSkillContext, cost: number, isLast: boolean): SHBattleContext {
    const context = new SHBattleContext(skillContext);
    context.maId = this.maConfigLo?.id ?? null;
    context.addTempInfo(this.owner, SHTempInfoKey.COST_MP, cost);
    if (isLast) context.addTempInfo(this.owner, SHTempInfoKey.LAST_SECTION, true);
    return context;
  }

  /** The units that earlier sections hit, then the present selection; a first hit may interrupt. */
  private targetsOf(section: number, hitIds: Set<string>): SHUnit[] {
    const { owner, battleScene } = this;
    const targets = new Set<SHUnit>();
    for (const id of hitIds) {
      const unit = battleScene.unitMgr.getUnitById(id);
      if (unit) targets.add(unit);
    }
    this.selector.exec().forEach((unit, index) => {
      if (!hitIds.has(unit.id) && this.getBreakOther(index)) {
        if (!this.checkFace(unit)) return;
        const isBroken = unit.flagHitCooldownActive(owner, this.breakMs(section), true);
        if (isBroken && this.maConfigLo) owner.fighter?.breakSkill(this.maConfigLo.id);
      }
      targets.add(unit);
      hitIds.add(unit.id);
    });
    return [...targets];
  }

  /** The target stays interrupted until the last section has struck. */
  private breakMs(section: number): number {
    const { multiDamage } = this.skillCfg;
    const rest = (multiDamage?.[this.lastSection]?.playTime ?? 0) - (multiDamage?.[section]?.playTime ?? 0);
    return Math.max(rest + SHBattleConfig.BEING_HIT_TIME, MIN_BREAK_MS);
  }

  /** False when the caster was stopped on the way. */
  private hitTarget(
    target: SHUnit,
    chains: readonly SHEffectChain[],
    skillContext: SHSkillContext,
    context: SHBattleContext,
    section: number,
  ): boolean {
    for (const chain of chains) {
      if (!this.owner.canActon(SHActionState.RELEASE)) return false;
      context.clearValue();
      const isHit = this.exeEffect2Unit(chain, target, context);
      if (target.actionState === SHActionState.DODGE) {
        this.dodgeUnit.push(target);
        this.hitRest(target, chain, skillContext, section);
        return true;
      }
      if (!isHit) return true;
    }
    return true;
  }

  private hitRest(target: SHUnit, chain: SHEffectChain, skillContext: SHSkillContext, section: number): void {
    const sections = this.skillCfg.multiDamage ?? [];
    const rest = skillContext.copySkillContext();
    rest.per = sections.slice(section + 1).reduce((sum, { rate }) => sum + rate, 0);
    rest.section = this.lastSection;
    this.quickAllDamage(rest, chain, sections[section]?.playTime ?? 0, section, this.lastSection, target);
  }
}

/** Counts one run of the effect, unless it has had all that its row allows in a cast. */
function takeRun(chain: SHEffectChain, runs: RunCounts): boolean {
  const { id, effectTimes: most = 0 } = chain.config ?? {};
  if (!(most > 0)) return true;
  const count = runs.get(id) ?? 0;
  if (count >= most) return false;
  runs.set(id, count + 1);
  return true;
}

function endSkill(skill: SHSkillHits): void {
  skill.skillEnd(skill.owner);
}
