import { numbersOf } from '../core/content';
import type { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import type { BuffRecord } from '../data/BattleRecords';
import { rollExtraDamage } from '../effect/rollExtraDamage';
import type { SHUnit } from '../unit/SHUnit';
import { BuffKind } from './BuffKind';
import type { BuffStep } from './BuffStep';
import { SHBuffEffectType } from './SHBuffEffectType';
import type { SHBuffState } from './SHBuffState';

/** A wound whose whole damage is set when the buff comes. The ticks deal it in equal parts. */
export class InjuryBuff extends BuffKind<number[], number> {
  constructor(
    private readonly totalOf: (
      coefficients: readonly number[],
      caster: SHUnit,
      target: SHUnit,
      context: SHBattleContext,
    ) => number,
    /** True if only hits of skills can cause the wound. */
    isOfSkills = true,
  ) {
    super({
      content: numbersOf,
      refuses: (_row, _target, context) => isOfSkills && !context.skillContext,
      tick: payOut,
    });
  }

  override addBuff0(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<number[], number>,
    context: SHBattleContext,
  ): BuffRecord | null {
    target.battleScene.event(SHEventType.ADD_INJURY, caster, target, context);
    const total = this.totalOf(state.contentObj, caster, target, context);
    state.init(caster, state.configLO, [total / Math.max(1, state.configLO.effectTimes)]);
    state.runObj = total;
    return super.addBuff0(caster, target, state, context);
  }
}

function payOut(step: BuffStep<number[], number>): void {
  const { caster, target, state, context } = step;
  const [part = 0] = step.content;
  let damage = part;
  state.runObj = (state.runObj ?? 0) - part;
  context.maId = state.maId;
  if (target.hasBuffEffectType(SHBuffEffectType.AGONY)) {
    damage *= 1.5 + caster.getAttr('CRITICAL') - target.getAttr('CRITDMG_RESIST');
  }
  if (target.hasBuffEffectType(SHBuffEffectType.DECAY)) rollExtraDamage(caster, target, part, context);
  if (target.traumaAdd) damage *= 1 + caster.getAttr('HASTE');
  step.hurt(damage);
}
