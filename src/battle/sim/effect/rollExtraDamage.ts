import type { SHBattleContext } from '../core/SHBattleContext';
import type { BattleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { SHUnit } from '../unit/SHUnit';

/** Decides by chance on extra damage for a hit or a tick, and applies it at once. */
export function rollExtraDamage(caster: SHUnit, target: SHUnit, base: number, context: SHBattleContext): void {
  if (!caster.formula.EXTRA(context)) return;
  const { battleScene } = target;
  const valueReports: BattleRecord[] = [];
  const amount = caster.formula.EXTRA_DAMAGE(target, base, context);
  const attrChange = target.attrs.modify(caster, 'HP', -amount, context, valueReports) ?? undefined;
  battleScene.addReport({
    owner: target.id,
    type: BattleReportType.BONUS_DAMAGE,
    time: battleScene.execTime,
    attrChange,
    valueReports,
  });
}
