import type { SHBattleContext } from '../core/SHBattleContext';
import type { BattleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { SHEffectChain } from '../skill/SHEffectChain';
import { SHAttrCalc } from '../unit/SHAttrCalc';
import type { SHUnit } from '../unit/SHUnit';
import { SHAttrEffect } from './SHAttrEffect';
import type { HitResult } from './SHSkillEffect';

/** An effect that collects its changes, so that passives can alter them before they are applied. */
export abstract class SHStagedEffect extends SHAttrEffect {
  protected override execBattleContext(
    caster: SHUnit,
    _target: SHUnit,
    chain: SHEffectChain,
    context: SHBattleContext,
  ): HitResult {
    const valueReports: BattleRecord[] = [];
    const id2AttrChange = SHAttrCalc.modifyAttr(caster, context, valueReports);
    return {
      hit: true,
      valueReport: {
        owner: caster.id,
        type: BattleReportType.EFFECT,
        time: this.battleScene.execTime,
        effectId: chain.config?.id ?? '',
        id2AttrChange,
        valueReports,
      },
    };
  }
}
