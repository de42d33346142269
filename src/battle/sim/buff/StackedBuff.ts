import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRecord } from '../data/BattleRecords';
import { BuffAlterType } from '../data/BattleReportType';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import { BuffKind } from './BuffKind';
import type { SHBuffState } from './SHBuffState';

/** Equal buffs on one unit are layers of one buff, up to the row's `layer`. Each new layer restores its ticks. */
export class StackedBuff<Content = string, Run = undefined> extends BuffKind<Content, Run> {
  override addBuff(
    caster: SHUnit,
    target: SHUnit,
    row: BuffRow,
    context: SHBattleContext,
    content?: unknown,
  ): SHBuffState<Content, Run> {
    const present = target.buffs.getBuffByConfigId(row.id) as SHBuffState<Content, Run> | null;
    if (!present) return this.addState(caster, target, row, context, content);
    const { layer = 1 } = present;
    if (layer < row.layer) {
      present.layer = layer + 1;
      present.refresh();
      target.battleScene.addReport(this.record(caster, target, present, BuffAlterType.ADD));
    }
    return present;
  }

  override initBuffState(...args: Parameters<BuffKind<Content, Run>['initBuffState']>): SHBuffState<Content, Run> {
    const state = super.initBuffState(...args);
    state.layer = 1;
    return state;
  }

  /** Reports each layer by a record of its own, so that views can count them down. */
  override removeBuff0(
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    caster: SHUnit,
    context: SHBattleContext,
    remover: SHUnit | null,
  ): BuffRecord {
    const record = super.removeBuff0(target, state, caster, context, remover);
    for (let layer = state.layer ?? 1; layer > 1; layer--) target.battleScene.addReport({ ...record });
    return record;
  }
}
