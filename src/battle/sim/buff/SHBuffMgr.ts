import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { repeats } from '../core/content';
import type { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import { BattleUnitType } from '../data/BattleUnitType';
import type { BuffRow } from '../data/rows';
import { UnitState } from '../data/UnitState';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import { SHPassiveType } from '../passive/SHPassiveType';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';
import { buffHandlers } from './buffHandlers';
import type { SHBuffEffect } from './SHBuffEffect';
import { SHBuffDispelType, SHBuffEffectType } from './SHBuffEffectType';
import type { SHBuffState } from './SHBuffState';

/** Adds, ticks and removes all buffs. */
export class SHBuffMgr {
  /** The new buff. Null if the target refuses it or the tables don't have it. */
  static addBuff(caster: SHUnit, target: SHUnit, buffId: Id, context: SHBattleContext): SHBuffState | null {
    const row = rowOf(buffId);
    if (!row || target.data.type === BattleUnitType.PARTNER) return null;
    const handler = handlerOf(row.effectType, buffId);
    if (!handler) return null;
    if (!SHBuffMgr.canAddBuff(row, caster, target, context)) {
      target.battleScene.event(SHEventType.IMMUNO_DEBUFF, target, caster);
      return null;
    }
    for (let i = 1; i < repeats(row.addLayer); i++) handler.addBuff(caster, target, row, context);
    const state = handler.addBuff(caster, target, row, context);
    if (state) {
      const added = context.getTempInfo(target, SHTempInfoKey.ADD_BUFF);
      if (added) added.push(state);
      else context.addTempInfo(target, SHTempInfoKey.ADD_BUFF, [state]);
    }
    return state;
  }

  /** Draws a random number first, even if the buff is then refused. `source`: what adds the buff. */
  static addBuffByPro(
    caster: SHUnit,
    target: SHUnit,
    buffId: Id,
    context: SHBattleContext,
    chance: number,
    source: unknown,
  ): SHBuffState | null {
    if (!target.battleScene.isEffectHit(caster, target, chance)) return null;
    context.source = source;
    const state = SHBuffMgr.addBuff(caster, target, buffId, context);
    context.source = null;
    return state;
  }

  /** Adds a buff with the caller's own content. It can't be refused. */
  static addBuffByContentObj(
    caster: SHUnit,
    target: SHUnit,
    buffId: Id,
    context: SHBattleContext,
    content: unknown,
  ): SHBuffState | null {
    const row = rowOf(buffId);
    const handler = row && handlerOf(row.effectType, buffId);
    return handler ? handler.addBuff(caster, target, row, context, content) : null;
  }

  static canAddBuff(row: BuffRow, caster: SHUnit, target: SHUnit, context: SHBattleContext): boolean {
    if (SHBuffMgr.isControlBuff(row.effectType) && target.hasUnitState(UnitState.IMMUNE_CONTROL)) return false;
    if (row.dispelType === SHBuffDispelType.HARMFUL) {
      context.addTempInfo(target, SHTempInfoKey.ADD_DEBUFF, row);
      const { EVENT } = SHPassivePhase;
      const { IMMUNO_DEBUFF } = SHPassiveType;
      if (SHPassiveMgr.execPassiveByType(target, caster, target, context, EVENT, IMMUNO_DEBUFF)) return false;
    }
    for (const [key, condition] of target.buffs.buffConditions) {
      if (!condition.verifyAddBuff(key, caster, target, context, row, 0)) return false;
    }
    return true;
  }

  /** `remover`: the unit that removes the buff, or null if it ends by itself. False if there was nothing to remove. */
  static removeBuff(target: SHUnit, state: SHBuffState, context: SHBattleContext, remover: SHUnit | null): boolean {
    const record = handlerOf(state.configLO.effectType)?.removeBuff(state.caster, target, state, context, remover);
    if (!record) return false;
    target.battleScene.addReport(record);
    return true;
  }

  /** Runs one tick of a buff. */
  static execBuff(target: SHUnit, state: SHBuffState, context: SHBattleContext): void {
    handlerOf(state.configLO.effectType)?.execBuff(state.caster, target, state, context);
  }

  /** Called when a scene starts a battle. */
  static registerEvent(scene: SHBattleScene): void {
    buffHandlers.get(SHBuffEffectType.IMMUNO_DEATH)?.registerEvent?.(scene);
  }

  static isControlBuff(effectType: string): boolean {
    return effectType === SHBuffEffectType.STUN || effectType === SHBuffEffectType.IMMOBILIZE;
  }
}

function rowOf(buffId: Id): BuffRow | undefined {
  const row = SHBuffConfigLO.get(buffId);
  if (!row) simLog.error('buffId not found', buffId);
  return row;
}

function handlerOf(effectType: string, buffId: Id = ''): SHBuffEffect | undefined {
  const handler = buffHandlers.get(effectType);
  if (!handler) simLog.error('buffEffect not found', buffId, effectType);
  return handler;
}
