import type { SkillEditorEffectCfg } from '../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';
import type { EffectCategory } from './EffectCategory';

/** One play of an effect record. */
export interface EffectData {
  readonly id: number;
  /** The skill or effect under whose id it is played. */
  readonly loId: string;
  readonly category: EffectCategory;
  readonly cfg: SkillEditorEffectCfg;
  /** On whom, or for whom, it is played. */
  readonly caster: BattleActorBase;
  readonly targets: readonly BattleActorBase[];
  /** The targets of this hit don't flinch. */
  readonly adition: boolean;
}
