import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRecord } from '../data/BattleRecords';
import { BuffAlterType } from '../data/BattleReportType';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import { BuffStep } from './BuffStep';
import { SHBuffEffect } from './SHBuffEffect';
import type { SHBuffState } from './SHBuffState';

/** Describes a kind of buff. Each function can add changes to the record of its step. */
export interface BuffDefinition<Content, Run> {
  /** Parses the row's content. By default the text itself is used. */
  content?: (text: string, target: SHUnit, caster: SHUnit) => Content;
  /** Returns true to refuse the buff. */
  refuses?: (row: BuffRow, target: SHUnit, context: SHBattleContext) => boolean;
  /** Called when the unit gets the buff. False means no record, no ticks and no end by time. */
  add?: (step: BuffStep<Content, Run>) => false | void;
  /** Called at each tick. False means no record. */
  tick?: (step: BuffStep<Content, Run>) => false | void;
  /** True if the buff also acts once when it is added. This isn't one of its ticks. */
  isAppliedAtOnce?: boolean;
  /** Called when the unit has lost the buff. */
  remove?: (step: BuffStep<Content, Run>) => void;
}

/** A kind of buff that is described by a few functions. */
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
