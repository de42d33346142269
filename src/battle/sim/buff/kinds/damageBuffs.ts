import { fieldsOf, flagOf, jsonListOf, numbersOf } from '../../core/content';
import type { BattleRecord } from '../../data/BattleRecords';
import { UnitState } from '../../data/UnitState';
import { SHSelectChain } from '../../skill/SHSelectChain';
import { SHSkillHelper } from '../../skill/SHSkillHelper';
import type { Coefficients } from '../../unit/SHFormulaComp';
import { BuffKind } from '../BuffKind';
import type { BuffStep } from '../BuffStep';
import { BurnBuff } from '../BurnBuff';
import type { BuffHandlers } from '../buffHandlers';
import { FrostbiteBuff } from '../FrostbiteBuff';
import { InjuryBuff } from '../InjuryBuff';
import { LayeredBuff } from '../LayeredBuff';
import { StackedBuff } from '../StackedBuff';

interface Selection {
  chain: SHSelectChain;
  isPhysical: boolean;
  coefficients: Coefficients;
}

/** Buffs that hurt over time. */
export const damageBuffs: BuffHandlers = {
  BLEED: new StackedBuff<number>({ content: Number.parseFloat, tick: bleed }),

  POISON: new StackedBuff<number>({
    content: Number.parseFloat,
    add: ({ target }) => target.addUnitState(UnitState.POISON),
    tick: bleed,
    remove: ({ target }) => {
      target.removeUnitState(UnitState.POISON);
    },
  }),

  /** A list for each layer, with a coefficient for each tick. Beyond the end of a list, its last entry is used. */
  LAYER_BLEED: new LayeredBuff<number[][]>({
    content: jsonListOf,
    tick: (step) => {
      const { layer = 1, configLO, exceTimes } = step.state;
      const ticks = clamped(step.content, layer) ?? [];
      step.hurt(step.caster.getAttr('ATTACK') * (clamped(ticks, configLO.effectTimes - exceTimes) ?? 0));
    },
  }),

  /** "share,limit": damage by the maximum HP, at most `limit` times the caster's attack. */
  HP_PER_BLEED: new BuffKind<number[]>({
    content: numbersOf,
    tick: (step) => {
      const [share = 0, limit = 0] = step.content;
      const damage = step.target.attrs.hpMax * share * unresisted(step);
      step.hurt(Math.min(damage, step.caster.getAttr('ATTACK') * limit));
    },
  }),

  /** "limit,base": damage by the unit's HP above the share `base` of its maximum, at most the share `limit`. */
  PER_BLEED: new BuffKind<number[]>({
    content: numbersOf,
    tick: (step) => {
      const [limit = 0, base = 0] = step.content;
      const { hpMax, hpPer } = step.target.attrs;
      if (hpPer <= base) return false;
      step.hurt(Math.min(hpMax * (hpPer - base) * unresisted(step), hpMax * limit));
    },
  }),

  /** The unit with the buff damages those that a selector chain finds for the caster, with a record for each. */
  DAMAGE_SELECT: new BuffKind<Selection>({
    content: (text, _target, caster) => {
      const [chainId = '', flag, ...coefficients] = fieldsOf(text);
      const chain = new SHSelectChain();
      chain.init(caster, chainId, 0);
      return { chain, isPhysical: flagOf(flag), coefficients: coefficients.map(Number.parseFloat) };
    },
    tick: ({ caster, target: carrier, content, context, record }) => {
      const { chain, isPhysical, coefficients } = content;
      const isPvp = SHSkillHelper.isPvp(caster);
      const valueReports: BattleRecord[] = [];
      for (const unit of chain.exec()) {
        const damage = carrier.formula.BASE_DAMAGE(coefficients, unit, isPvp, isPhysical, false, context);
        const attrChange = unit.attrs.modify(carrier, 'HP', -damage, context, valueReports);
        carrier.battleScene.addReport({ ...record, owner: unit.id, attrChange, valueReports });
      }
      return false;
    },
  }),

  BURN: new BurnBuff(),
  FROSTBITE: new FrostbiteBuff(),

  INJURY: new InjuryBuff(([hpShare = 0, attackShare = 0], caster, target, context) => {
    const total = target.attrs.hp * hpShare + caster.getAttr('ATTACK') * attackShare;
    return caster.formula.calDotDmage(total, target, context);
  }),

  /** The shares are of the caster's HP and of the hit that caused the wound. */
  INJURY_PER: new InjuryBuff(([hpShare = 0, hitShare = 0], caster, target, context) => {
    const total = caster.attrs.hp * hpShare + context.skillDamage * hitShare;
    return caster.formula.calDotDmage(total, target, context);
  }, false),

  QI_SHANG_QUAN_INJURY: new InjuryBuff(([attackShare = 0, hpShare = 0], caster, target) => {
    const total = caster.getAttr('ATTACK') * attackShare + caster.attrs.hpMax * hpShare;
    return total * (1 + caster.getAttr('DOT') - target.getAttr('UN_DOT'));
  }),
};

function bleed(step: BuffStep<number>): void {
  const { caster, target, content, context, state } = step;
  step.hurt(caster.formula.BLEED_DAMAGE(target, content, context) * (state.layer ?? 1) * state.intensity);
}

function unresisted({ target }: BuffStep<unknown>): number {
  return 1 - target.getAttr('UN_DOT');
}

/** The entry at this index, or the last one. */
function clamped<T>(list: readonly T[], index: number): T | undefined {
  return list[Math.min(index, list.length - 1)];
}
