import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRecord } from '../data/BattleRecords';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import { BuffKind } from './BuffKind';
import type { SHBuffState } from './SHBuffState';

/** A new buff replaces the one of its group and has one layer more. */
export class LayeredBuff<Content = string, Run = undefined> extends BuffKind<Content, Run> {
  override addBuff(
    caster: SHUnit,
    target: SHUnit,
    row: BuffRow,
    context: SHBattleContext,
    content: unknown = this.decodeContent(caster, target, row.content),
  ): SHBuffState<Content, Run> {
    const present = this.oldestOf(row.group, target);
    if (present) this.replace(caster, target, present, context);
    const state = this.initBuffState(caster, target, row, content as Content, context);
    state.layer = (present?.layer ?? 0) + 1;
    return this.start(caster, target, state, context);
  }

  override addBuff0(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): BuffRecord | null {
    const record = super.addBuff0(caster, target, state, context);
    return record && { ...record, layer: state.layer ?? 1 };
  }

  protected replace(caster: SHUnit, target: SHUnit, present: SHBuffState, context: SHBattleContext): void {
    this.drop(caster, target, present, context, null);
  }
}
