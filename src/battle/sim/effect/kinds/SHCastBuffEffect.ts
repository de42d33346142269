import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { fieldsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import { simLog } from '../../core/simLog';
import { onSimReset } from '../../core/simReset';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { intensityOf, SHAttrEffect } from '../SHAttrEffect';

/** "chance,buff,buff,…": adds each buff with this chance, drawn separately. */
export class SHCastBuffEffect extends SHAttrEffect {
  /** Reports errors in the tables. Hosts with a screen can show them there. */
  static alert: (text: string) => void = simLog.error;
  static {
    onSimReset(() => {
      SHCastBuffEffect.alert = simLog.error;
    });
  }

  private chance = 0;
  private buffIds: readonly string[] = [];

  override onInit(content: string): void {
    const [chance = '', ...buffIds] = fieldsOf(content);
    this.chance = Number.parseFloat(chance);
    this.buffIds = buffIds;
    if (Number.isNaN(this.chance)) SHCastBuffEffect.alert('效果类型:CAST_BUFF,配置错误');
  }

  protected override exeBeforePassive(
    caster: SHUnit,
    target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
  ): boolean {
    const chance = this.chance * intensityOf(context);
    const added = this.choose(this.buffIds).filter((id) =>
      SHBuffMgr.addBuffByPro(caster, target, id, context, chance, this),
    );
    return added.length > 0;
  }

  protected choose(buffIds: readonly string[]): readonly string[] {
    return buffIds;
  }
}
