import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import type { AttrChange, BattleRecord } from '../data/BattleRecords';
import { BattleReportType, PassiveAlterType } from '../data/BattleReportType';
import { BattleUnitType } from '../data/BattleUnitType';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';
import { passiveConditions, passiveDefinitions, passiveExecutors } from './passiveLeaves';
import { passivesOfHit } from './passivesOfHit';
import { SHPassiveChainContext } from './SHPassiveChainContext';
import { SHPassivePhase } from './SHPassivePhase';
import { SHPassiveRun } from './SHPassiveRun';
import { SHPassiveState } from './SHPassiveState';
import type { SHPassiveType } from './SHPassiveType';

/**
 * A passive can cause the event that triggers it, directly or through another passive, which could go on for ever.
 * After this many nested runs, or runs within a second, it pauses. In a battle of ten fighters the busiest passive has
 * about 20 a second.
 */
const MAX_ANSWERS = 8;
const MAX_RUNS = 300;
const BREATH_MS = 1000;

/**
 * Runs the passives at the fixed points of a battle. Their choice, their order and their random numbers decide the
 * result of the battle, so they must stay as they are.
 */
export class SHPassiveMgr {
  /** `maId`: the martial art to which the passive is bound. Returns null if the tables or the code lack the passive. */
  static initPassiveState(unit: SHUnit, passiveId: Id, maId: Id | null = null): SHPassiveState | null {
    const row = SHPassiveConfigLO.get(passiveId);
    if (!row) {
      simLog.error('SH:挂机战斗找不到被动技能配置：', passiveId);
      return null;
    }
    const definition = passiveDefinitions.get(row.type);
    if (!definition) {
      simLog.warn('被动类型不存在', row.type);
      return null;
    }
    const state = new SHPassiveState(definition, row, unit, definition.events ? null : maId);
    if (definition.events) {
      unit.passives.eventStates.add(state);
      for (const type of Object.keys(definition.events)) unit.battleScene.on(type, state, onEvent, [type]);
    }
    return state;
  }

  /** Runs the unit's passives of this phase, in the order of its list. */
  static execPassive(
    owner: SHUnit,
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    phase: SHPassivePhase,
  ): boolean {
    return SHPassiveMgr.execPassive0(owner, owner.passives.getPassiveState(phase), phase, caster, target, context);
  }

  static execPassiveByType(
    owner: SHUnit,
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    phase: SHPassivePhase,
    type: SHPassiveType,
  ): boolean {
    return SHPassiveMgr.execPassive0(owner, owner.passives.getPassiveStateByType(type), phase, caster, target, context);
  }

  /** True if the last passive took effect, whatever the others did. */
  static execPassive0(
    owner: SHUnit,
    states: readonly SHPassiveState[],
    phase: SHPassivePhase,
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
  ): boolean {
    let hasFired = false;
    for (const state of states) {
      const followers = state.afterPassive;
      const chain = followers.length > 0 ? new SHPassiveChainContext() : null;
      hasFired = SHPassiveMgr.execSinglePassive(owner, state, phase, caster, target, context, chain);
      if (!hasFired) continue;
      for (const follower of followers) {
        SHPassiveMgr.execSinglePassive(owner, follower, phase, caster, target, context, chain);
      }
    }
    return hasFired;
  }

  /** Runs all passives for a skill's effect: the skill's own, and those of the unit that fit it. */
  static execSkillPassive(
    owner: SHUnit,
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    phase: SHPassivePhase,
  ): boolean {
    const states = passivesOfHit(owner, caster, context, phase);
    return states.length > 0 && SHPassiveMgr.execPassive0(owner, states, phase, caster, target, context);
  }

  /** Runs one passive in a phase. True if it took effect. */
  static execSinglePassive(
    owner: SHUnit,
    state: SHPassiveState,
    phase: SHPassivePhase,
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    chain: SHPassiveChainContext | null,
  ): boolean {
    const scene = owner.battleScene;
    const now = scene.execTime;
    const { skillContext } = context;
    if (state.isCD(now)) return false;
    if (state.immortal && owner.passives.preImmortalExectTime + BattleConfigValueLO.IMMORTAL_CD > now) return false;
    if (!supports(state, phase)) return false;
    // Set before the roll, as a passive that fails it has no second chance in this cast.
    if (skillContext && state.skillOnce) {
      const { afterTime, singTime } = skillContext.skill.skillCfg;
      state.skillCd(afterTime - singTime);
    }
    const { pro } = state.configLO;
    if (pro > 0 && !scene.isHit(pro)) return false;
    const run = new SHPassiveRun(owner, caster, target, state, context, chain);
    context.passiveState = state;
    const record = fire(run);
    context.passiveState = null;
    if (!record) return false;
    if (state.immortal) owner.passives.preImmortalExectTime = now;
    state.execTime(now);
    if (skillContext && state.skillEffectMaxTimes > 0 && ++state.skillEffectTimes >= state.skillEffectMaxTimes) {
      state.nextExectTime = skillContext.endTime;
    }
    if (state.times <= 0) owner.passives.removePassiveState(state);
    scene.addReport(record);
    return true;
  }

  /** Runs one passive for a scene event, without its chance and without the rules for casts and immortals. */
  static exeEventPassive(
    owner: SHUnit,
    caster: SHUnit,
    target: SHUnit,
    state: SHPassiveState,
    context = new SHBattleContext(),
  ): boolean {
    if (state.owner !== owner) return false;
    const scene = owner.battleScene;
    const now = scene.execTime;
    if (state.isCD(now) || !supports(state, SHPassivePhase.EVENT) || state.times <= 0) return false;
    const record = fire(new SHPassiveRun(owner, caster, target, state, context, null));
    if (!record) return false;
    state.execTime(now);
    if (state.times <= 0) owner.passives.removePassiveState(state);
    scene.addReport(record);
    return true;
  }

  static addPassive(caster: SHUnit, unit: SHUnit, context: SHBattleContext, passiveId: Id): SHPassiveState | null {
    const state = unit.passives.addPassive(passiveId);
    if (!state) return null;
    credit(state, caster, context);
    report(unit, state, PassiveAlterType.ADD);
    return state;
  }

  /** Removes the passive, and takes back from `caster` what it has added. */
  static removePassive(
    caster: SHUnit,
    unit: SHUnit,
    context: SHBattleContext,
    state: SHPassiveState | null | undefined,
  ): void {
    if (!state) return;
    const changes: AttrChange = {};
    const reports: BattleRecord[] = [];
    for (const [name, value] of Object.entries(state.tempAttrs ?? {})) {
      Object.assign(changes, caster.attrs.modify(caster, name, -value, context, reports));
    }
    state.tempAttrs = null;
    if (!unit.passives.removePassive(state)) return;
    state.remove();
    report(unit, state, PassiveAlterType.REMOVE, { [caster.id]: changes }, reports);
  }

  /** Counts passives by passive and buff. Writes no record. */
  static addPassiveByBuff(
    caster: SHUnit,
    unit: SHUnit,
    context: SHBattleContext,
    passiveId: Id,
    buffId: Id,
  ): SHPassiveState | null {
    const state = unit.passives.addPassiveByBuff(passiveId, buffId);
    if (state) credit(state, caster, context);
    return state;
  }

  static removePassiveByBuff(
    _caster: SHUnit,
    unit: SHUnit,
    _context: SHBattleContext,
    passiveId: Id,
    buffId: Id,
  ): SHPassiveState | null {
    return unit.passives.removePassiveByBuff(passiveId, buffId);
  }

  /** Called when a scene starts a battle. A second call changes nothing. */
  static registerEventListener(scene: SHBattleScene): void {
    scene.on(SHEventType.PLAY_SKILL, SHPassiveMgr, onPlaySkill);
    scene.on(SHEventType.SING, SHPassiveMgr, onSing);
    scene.on(SHEventType.SHIELD_DISAPPEAR, SHPassiveMgr, onShieldDisappear);
  }
}

/** Checks the conditions and runs the effect, unless the passive has run too often. */
function fire(run: SHPassiveRun): BattleRecord | null {
  const { state } = run;
  const { conditions, effect } = state.definition;
  for (const name of conditions) {
    const holds = passiveConditions.get(name);
    if (!holds) simLog.error('被动条件不存在', name);
    else if (!holds(run)) return null;
  }
  const execute = passiveExecutors.get(effect);
  if (!execute) {
    simLog.error('被动效果不存在', effect);
    return null;
  }
  if (state.answering >= MAX_ANSWERS || state.countRun(run.scene.execTime, BREATH_MS) > MAX_RUNS) {
    state.skillCd(BREATH_MS);
    return null;
  }
  state.answering++;
  try {
    return execute(run);
  } finally {
    state.answering--;
  }
}

function supports(state: SHPassiveState, phase: SHPassivePhase): boolean {
  const phases = state.getSupportPhase();
  if (phases.includes(phase)) return true;
  simLog.error('不支持的阶段:', state.configLO.id, phase, phases);
  return false;
}

/** Notes the unit and the martial art that gave the passive. */
function credit(state: SHPassiveState, caster: SHUnit, context: SHBattleContext): void {
  state.caster = caster;
  const skill = context.skillContext?.skill;
  if (skill?.maConfigLo && skill.owner === caster) state.originMaId = skill.maConfigLo.id;
}

function report(
  unit: SHUnit,
  state: SHPassiveState,
  altertType: PassiveAlterType,
  id2AttrChange: Record<string, AttrChange> | null = null,
  valueReports: BattleRecord[] | null = null,
): void {
  const scene = unit.battleScene;
  scene.addReport({
    type: BattleReportType.PASSIVE,
    owner: unit.id,
    passiveId: state.configLO.id,
    time: scene.execTime,
    id2AttrChange,
    altertType,
    valueReports,
  });
}

function onEvent(this: SHPassiveState, type: SHEventType, ...args: unknown[]): void {
  const run = this.definition.events?.[type]?.(this, ...args);
  if (!run) return;
  SHPassiveMgr.exeEventPassive(this.owner, run.caster ?? this.owner, run.target ?? this.owner, this, run.context);
}

function runListeners(unit: SHUnit, type: SHEventType, caster: SHUnit, target: SHUnit): void {
  const states = unit.passives.getPassiveStateByEvent(type);
  if (states.length === 0) return;
  SHPassiveMgr.execPassive0(unit, states, SHPassivePhase.EVENT, caster, target, new SHBattleContext());
}

function onPlaySkill(playing: SHUnit): void {
  for (const unit of playing.battleScene.unitMgr.unitinfos) {
    if (unit.data.type === BattleUnitType.PLAYER) runListeners(unit, SHEventType.PLAY_SKILL, playing, playing);
  }
}

function onSing(unit: SHUnit): void {
  runListeners(unit, SHEventType.SING, unit, unit);
}

function onShieldDisappear(unit: SHUnit, breaker: SHUnit): void {
  runListeners(unit, SHEventType.SHIELD_DISAPPEAR, breaker, unit);
}
