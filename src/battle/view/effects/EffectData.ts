import type { SkillEditorEffectCfg } from '../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';
import type { EffectCategory } from './EffectCategory';

/** One play of an effect. */
export interface EffectData {
  readonly id: number;
  /** Id of the skill or effect under which it is played. */
  readonly loId: string;
  readonly category: EffectCategory;
  readonly cfg: SkillEditorEffectCfg;
  /** The unit on which, or for which, it is played. */
  readonly caster: BattleActorBase;
  readonly targets: readonly BattleActorBase[];
  /** True if the targets don't react to this hit. */
  readonly adition: boolean;
}
