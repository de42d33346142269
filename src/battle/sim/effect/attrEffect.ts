import { fieldsOf } from '../core/content';
import type { SHBattleContext } from '../core/SHBattleContext';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { SHUnit } from '../unit/SHUnit';
import { intensityOf, SHAttrEffect } from './SHAttrEffect';

export interface AttrRun {
  caster: SHUnit;
  target: SHUnit;
  context: SHBattleContext;
  /** The fields of the row's content. */
  fields: readonly string[];
  /** Strength of the cast. */
  intensity: number;
}

/** Creates an effect class from one function, which returns false if the effect failed. */
export function attrEffect(run: (run: AttrRun) => boolean): new () => SHAttrEffect {
  return class extends SHAttrEffect {
    private fields: readonly string[] = [];

    override onInit(content: string): void {
      this.fields = fieldsOf(content);
    }

    protected override exeBeforePassive(
      caster: SHUnit,
      target: SHUnit,
      _chain: SHEffectChain,
      context: SHBattleContext,
    ): boolean {
      return run({ caster, target, context, fields: this.fields, intensity: intensityOf(context) });
    }
  };
}
