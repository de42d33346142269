import { jsonListOf } from '../core/content';
import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRecord } from '../data/BattleRecords';
import { BuffAlterType } from '../data/BattleReportType';
import type { SHUnit } from '../unit/SHUnit';
import { BuffStep } from './BuffStep';
import { LayeredBuff } from './LayeredBuff';
import type { SHBuffState } from './SHBuffState';

/**
 * Deals damage when its time is over, more for each layer on the unit. It then stays on the unit and counts as a layer,
 * until the next fire of its group or a dispel removes it.
 */
export class BurnBuff extends LayeredBuff<number[]> {
  constructor() {
    super({ content: jsonListOf });
  }

  override removeBuff0(
    target: SHUnit,
    state: SHBuffState<number[], undefined>,
    caster: SHUnit,
    context: SHBattleContext,
    remover: SHUnit | null,
  ): BuffRecord {
    if (remover) return super.removeBuff0(target, state, caster, context, remover);
    const record = this.record(caster, target, state, BuffAlterType.REMOVE);
    const layers = target.buffs.getBuffLayerByTag(state.configLO.tags?.[0] ?? '');
    const { contentObj } = state;
    const coefficient = contentObj[Math.min(Math.max(layers, 1), contentObj.length) - 1] ?? 0;
    new BuffStep(caster, target, state, context, record).change('HP', -caster.getAttr('ATTACK') * coefficient);
    return record;
  }

  /** A fire that is replaced by a new one ends without its damage. */
  protected override replace(caster: SHUnit, target: SHUnit, present: SHBuffState, context: SHBattleContext): void {
    this.drop(caster, target, present, context, caster);
  }
}
