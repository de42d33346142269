import { numbersOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { BattleRecord } from '../../data/BattleRecords';
import { BattleReportType } from '../../data/BattleReportType';
import { SHSkillEffect } from '../../effect/SHSkillEffect';
import { SHPassiveState } from '../../passive/SHPassiveState';
import type { SHUnit } from '../../unit/SHUnit';
import { type BuffDefinition, BuffKind } from '../BuffKind';
import type { BuffStep } from '../BuffStep';
import type { BuffHandlers } from '../buffHandlers';

type ShieldStep = BuffStep<number, number>;

/** Buffs that absorb hits. */
export const shieldBuffs: BuffHandlers = {
  HP_PER_SHILED: shield((share, target) => target.attrs.hpMax * share),
  ATTACK_PER_SHILED: shield((share, _target, caster) => caster.getAttr('ATTACK') * share),

  /** "share,factor": a unit that breaks the shield loses attack. */
  ATTACK_SHIELD_AND_BOOM: shield((share, _target, caster) => caster.getAttr('ATTACK') * share, {
    remove: weakenRemover,
  }),

  /** Stronger the more MP its cast has cost. */
  PER_SHIELD_IMPROVE: shield((share, target) => target.attrs.hpMax * share, {
    factor: ({ caster, context }) => {
      const cost = context.getTempInfo(caster, SHTempInfoKey.COST_MP) ?? 0;
      return 1 + Math.abs(cost) / caster.attrs.mpMax;
    },
  }),

  /** Absorbs one whole hit. */
  HOLY_SHIELD: new BuffKind({
    add: ({ target, state }) => {
      target.buffs.holyShield.push(state.uuid);
    },
    remove: ({ target, state }) => {
      target.buffs.holyShield = target.buffs.holyShield.filter((uuid) => uuid !== state.uuid);
    },
  }),
};

/** `amountOf`: computes the shield's strength from the first number of the content. */
function shield(
  amountOf: (share: number, target: SHUnit, caster: SHUnit) => number,
  more: Pick<BuffDefinition<number, number>, 'remove'> & { factor?: (step: ShieldStep) => number } = {},
): BuffKind<number, number> {
  return new BuffKind<number, number>({
    content: (text, target, caster) => Math.ceil(amountOf(Number.parseFloat(text), target, caster)),
    add: (step) => {
      const { target, state, context, record } = step;
      const strength = strengthOf(context) * (more.factor?.(step) ?? 1) * (1 + target.getAttr('SHIELD_ADDITION'));
      // A shield with NaN as its strength would block every hit for ever.
      const amount = step.content * strength || 0;
      state.runObj = amount;
      target.addShield(state.uuid, amount);
      record.attrChange = { SHIELD: amount };
    },
    remove: (step) => {
      const { target, state, record } = step;
      record.attrChange = { SHIELD: 0 - target.removeShield(state.uuid) };
      target.buffs.buff2MaxShield.delete(state.uuid);
      more.remove?.(step);
    },
  });
}

/** Shields of skills and of the passives of martial arts depend on the strength of the cast. */
function strengthOf({ source, skillContext }: SHBattleContext): number {
  const isOfCast = source instanceof SHSkillEffect || (source instanceof SHPassiveState && source.maId !== null);
  return isOfCast ? (skillContext?.skill.intensity ?? 1) : 1;
}

function weakenRemover({ target, state, context, record, remover }: ShieldStep): void {
  if (!remover) return;
  const [, factor = 0] = numbersOf(state.configLO.content);
  const valueReports: BattleRecord[] = [];
  const attrChange =
    remover.attrs.modify(target, 'ATTACK', -state.contentObj * factor, context, valueReports) ?? undefined;
  const { time } = record;
  record.valueReports = [{ type: BattleReportType.VALUE_REPORT, owner: target.id, time, attrChange, valueReports }];
}
