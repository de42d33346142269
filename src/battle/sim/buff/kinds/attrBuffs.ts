import { attrsOf, fieldsOf, groupsOf, numbersOf } from '../../core/content';
import { BattleAttrName } from '../../data/BattleAttrName';
import type { AttrChange } from '../../data/BattleRecords';
import { BuffAlterType } from '../../data/BattleReportType';
import { type BuffDefinition, BuffKind } from '../BuffKind';
import type { BuffStep } from '../BuffStep';
import type { BuffHandlers } from '../buffHandlers';

interface AttrList {
  attrs: Map<string, number>;
  /** The highest amount, as a share of the caster's own value. 0 means no limit. */
  limit: number;
}

type ListStep = BuffStep<AttrList, AttrChange>;

/** Changes of these values stay when the buff ends. */
const KEPT: ReadonlySet<string> = new Set(['HP', 'MP', 'ANGER']);
const DOUBLING_MS = 10000;

/** Buffs that change attributes. */
export const attrBuffs: BuffHandlers = {
  ADD_ATTRS: attrList(shareOfOwn),

  /** Ends with the cast that brought it. */
  ADD_ATTRS_FOLLOW_SKILL: attrList(shareOfOwn, {
    add: ({ caster, state, context }) => {
      if (!context.skillContext) return;
      state.time = context.skillContext.endTime - caster.battleScene.execTime;
      caster.buffs.followSkillBuffStates.push(state);
    },
  }),

  /** Takes the shares from the unit that the calculation is about. */
  ADD_ATTRS_FROM_TARGET: attrList(
    ({ caster, target, content, context }, name, value) => {
      if (!BattleAttrName.isShare(name)) return value;
      const amount = (context.target ?? target).getAttr(name) * value;
      return content.limit ? Math.min(amount, caster.getAttr(name) * content.limit) : amount;
    },
    { refuses: (row, target) => target.buffs.getBuffByConfigId(row.id) !== null },
  ),

  DE_ATTRS_LOWEST_ZERO: attrList(({ target }, name, value) => {
    const present = target.getAttr(name);
    return -Math.min(BattleAttrName.isShare(name) ? present * value : value, present);
  }),

  /**
   * Each tick adds what the attributes would have gained since the start of the battle by doubling every ten seconds.
   * The end takes back only the last increase.
   */
  POWER_ADD_ATTRS: new BuffKind<string[], AttrChange>({
    content: fieldsOf,
    isAppliedAtOnce: true,
    tick: (step) => {
      step.state.runObj ??= {};
      for (const name of step.content) {
        const origin = step.target.attrs.getOriginAttr(name);
        const growth = origin * 2 ** (step.target.battleScene.execTime / DOUBLING_MS) - origin;
        // In very long battles the increase becomes infinite.
        if (growth < 0 || !Number.isFinite(growth)) continue;
        step.change(name, growth);
        step.state.runObj[name] = growth;
      }
    },
    remove: giveBack,
  }),

  IMPRO_HP_MAX: new BuffKind<number, number>({
    content: Number.parseFloat,
    isAppliedAtOnce: true,
    tick: ({ target, state, record }) => {
      const growth = target.attrs.hpMax * state.contentObj;
      target.attrs.changeVal('HP_MAX', growth);
      state.runObj = (state.runObj ?? 0) + growth;
      record.attrChange = { HP_MAX: growth };
    },
    remove: ({ target, state: { runObj = 0 }, record }) => {
      target.attrs.changeVal('HP_MAX', -runObj);
      record.attrChange = { HP_MAX: -runObj };
    },
  }),

  ALL_DEFEND_2_ATTACK: new BuffKind<number, number>({
    content: Number.parseFloat,
    add: (step) => {
      const defence = Math.max(step.target.getAttr('DEFEND'), 0);
      step.state.runObj = defence;
      step.record.alterType = BuffAlterType.UPDATE;
      step.change('ATTACK', defence * step.content);
      step.change('DEFEND', -defence);
    },
    remove: (step) => {
      const { runObj: defence = 0 } = step.state;
      step.change('ATTACK', -defence * step.content);
      step.change('DEFEND', defence);
    },
  }),

  /** "share,factor": the unit pays this share of its HP, and gains it times the factor as attack. */
  DUDE_HP_COVERT_ATTACK: new BuffKind<number[], number>({
    content: numbersOf,
    add: (step) => {
      const { caster, target, context } = step;
      const [share = 0, factor = 0] = step.content;
      const price = target.attrs.hp * share;
      if (!(price > 0)) return;
      step.change('HP', -price);
      step.state.runObj = price * factor;
      target.attrs.modify(caster, 'ATTACK', price * factor, context, []);
    },
    remove: (step) => {
      if (step.state.runObj) step.change('ATTACK', -step.state.runObj);
    },
  }),

  MP_RESTORE: new BuffKind<number>({
    content: Number.parseFloat,
    add: ({ target, content }) => target.attrs.changeVal('MP_RESTORE', content),
    remove: ({ target, content }) => target.attrs.changeVal('MP_RESTORE', -content),
  }),

  /** Only holds the value, which the payment for a skill reads. */
  REDUCE_MP_COST_PER: new BuffKind<number>({ content: Number.parseFloat }),
};

/** "ATTACK:0.1,CRITICAL:0.05[;limit]": added when the buff comes and with each tick, and taken back at its end. */
function attrList(
  amountOf: (step: ListStep, name: string, value: number) => number,
  more: BuffDefinition<AttrList, AttrChange> = {},
): BuffKind<AttrList, AttrChange> {
  return new BuffKind<AttrList, AttrChange>({
    content: (text) => {
      const [list, limit = ''] = groupsOf(text);
      return { attrs: attrsOf(list), limit: Number.parseFloat(limit) || 0 };
    },
    isAppliedAtOnce: true,
    tick: (step) => {
      step.state.runObj ??= {};
      const sums = step.state.runObj;
      for (const [name, value] of step.content.attrs) {
        const change = step.change(name, amountOf(step, name, value)) ?? {};
        for (const [changed, amount] of Object.entries(change)) sums[changed] = (sums[changed] ?? 0) + amount;
      }
    },
    remove: giveBack,
    ...more,
  });
}

function shareOfOwn({ target }: ListStep, name: string, value: number): number {
  return BattleAttrName.isShare(name) ? target.getAttr(name) * value : value;
}

function giveBack(step: BuffStep<unknown, AttrChange>): void {
  for (const [name, sum] of Object.entries(step.state.runObj ?? {})) if (!KEPT.has(name)) step.change(name, -sum);
}
