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

/** The number of runs of each effect in a cast, by the id of its row. */
type RunCounts = Map<string | undefined, number>;

export type SectionArgs = Parameters<SHSkillHits['exceSingleEffect']>;

/** The part of a skill after its release: hits in timed sections, deaths, and the end of the cast. */
export abstract class SHSkillHits extends SHSkillBase {
  /** True if the caster faced right at the start of the cast. */
  face = false;
  /** Targets set by passives for this cast. */
  specifiedTarget: SHUnit[] = [];
  /** Targets that have dodged this cast. */
  protected dodgeUnit: SHUnit[] = [];

  /** `cost`: the MP spent on the cast. */
  execEffect(cost: number): void {
    this.scheduleEnd();
    const reported = this.selector.exec();
    this.strike(cost);
    this.reportEffect(reported);
  }

  /** Runs one damage section. `share`: its part of the damage. */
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

  /** Runs the rest of the skill at once for a target that dodged. `playTime`: the time of the dodged section. */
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

  /** Runs one effect on one unit. True if it hit. */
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

  /** False for enemies behind the caster, who aren't hit. */
  checkFace(unit: SHUnit): boolean {
    if (unit.isAttack === this.owner.isAttack) return true;
    return this.face ? unit.x >= this.owner.x : unit.x <= this.owner.x;
  }

  /** Reports the deaths caused by the cast. */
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

  /** Called when the recovery time is over and the caster is free again. */
  skillEnd(owner: SHUnit): void {
    if (owner.actionState === SHActionState.RELEASE) {
      owner.skills.clearPlaySkill();
      owner.changeActionState(SHActionState.IDLE);
    }
    this.tellDeaths(owner);
  }

  /** The section index of a skill with only one hit. */
  protected get onlySection(): number {
    return 0;
  }

  protected get lastSection(): number {
    return Math.max(0, (this.skillCfg.multiDamage?.length ?? 0) - 1);
  }

  /** Schedules all sections, or runs the only hit now. */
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

  /** Reports the deaths by this cast that aren't reported yet. */
  protected tellDeaths(owner: SHUnit): void {
    if (owner.deathReports.length === 0) return;
    owner.tellVictims();
    this.battleScene.checkEnd();
  }

  protected scheduleSection(playTime: number, args: SectionArgs): void {
    this.owner.timerSoon(playTime, this, this.exceSingleEffect, args);
  }

  /** Uses the timer group of the owner, so that an interruption cancels it. */
  protected scheduleEnd(): void {
    const { afterTime, singTime, hitTime } = this.skillCfg;
    const delay = afterTime - Math.max(singTime, hitTime) + this.lo.delayAfter;
    this.owner.timerOnce(delay, this.owner._singleTimer, endSkill, [this], false);
  }

  /** Creates the data that all hits of a cast share. */
  protected abstract newSkillContext(): SHSkillContext;

  /** Calls `visit` for the sections in order, each with its rate, until the total is used up. */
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

  /** The units hit by earlier sections, then the present selection. Only the first hit on a unit can interrupt it. */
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

  /** How long the target is interrupted: until the last section. */
  private breakMs(section: number): number {
    const { multiDamage } = this.skillCfg;
    const rest = (multiDamage?.[this.lastSection]?.playTime ?? 0) - (multiDamage?.[section]?.playTime ?? 0);
    return Math.max(rest + SHBattleConfig.BEING_HIT_TIME, MIN_BREAK_MS);
  }

  /** False if the caster was stopped meanwhile. */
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

/** Counts a run of the effect. False if its row allows no more in this cast. */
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
