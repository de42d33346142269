import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRecord } from '../data/BattleRecords';
import { BuffAlterType } from '../data/BattleReportType';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import { BuffStep } from './BuffStep';
import { SHBuffEffect } from './SHBuffEffect';
import type { SHBuffState } from './SHBuffState';

/** What makes up a kind of buff. Each function may add to the record of its step. */
export interface BuffDefinition<Content, Run> {
  /** What the row's content means; by default the text itself. */
  content?: (text: string, target: SHUnit, caster: SHUnit) => Content;
  /** True: nothing is added. */
  refuses?: (row: BuffRow, target: SHUnit, context: SHBattleContext) => boolean;
  /** The unit carries it now. False: there is nothing to tell, and it neither ticks nor ends by itself. */
  add?: (step: BuffStep<Content, Run>) => false | void;
  /** False: there is nothing to tell. */
  tick?: (step: BuffStep<Content, Run>) => false | void;
  /** It ticks once more, when it has come. */
  isAppliedAtOnce?: boolean;
  /** The unit carries it no more. */
  remove?: (step: BuffStep<Content, Run>) => void;
}

/** A kind of buff that a few functions describe. */
export class BuffKind<Content = string, Run = undefined> extends SHBuffEffect<Content, Run> {
  constructor(private readonly definition: BuffDefinition<Content, Run> = {}) {
    super();
  }

  override decodeContent(caster: SHUnit, target: SHUnit, content: string): Content {
    return this.definition.content?.(content, target, caster) ?? super.decodeContent(caster, target, content);
  }

  override addBuff(
    caster: SHUnit,
    target: SHUnit,
    row: BuffRow,
    context: SHBattleContext,
    content?: unknown,
  ): SHBuffState<Content, Run> | null {
    if (this.definition.refuses?.(row, target, context)) return null;
    const state = super.addBuff(caster, target, row, context, content);
    if (state && this.definition.isAppliedAtOnce) {
      const record = this.execBuff0(caster, target, state, context);
      if (record) target.battleScene.addReport(record);
    }
    return state;
  }

  override addBuff0(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): BuffRecord | null {
    target.addBuffState(state);
    const record = this.record(caster, target, state, BuffAlterType.ADD);
    return this.definition.add?.(new BuffStep(caster, target, state, context, record)) === false ? null : record;
  }

  override execBuff0(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): BuffRecord | null {
    const { tick } = this.definition;
    if (!tick) return null;
    const record = this.record(caster, target, state, BuffAlterType.UPDATE);
    return tick(new BuffStep(caster, target, state, context, record)) === false ? null : record;
  }

  override removeBuff0(
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    caster: SHUnit,
    context: SHBattleContext,
    remover: SHUnit | null,
  ): BuffRecord {
    target.removeBuffState(state);
    const record = this.record(caster, target, state, BuffAlterType.REMOVE);
    this.definition.remove?.(new BuffStep(caster, target, state, context, record, remover));
    return record;
  }
}
