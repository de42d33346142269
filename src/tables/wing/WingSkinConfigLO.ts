import { Attrs, Figure } from '../core/columns';
import { Cost, Int, Lang, Text, table } from '../core/table';

/** The looks of the pet that follows the hero. */
export const WingSkinConfigLO = table('WingSkinConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  gainDesc: Lang,
  quality: Int,
  modelId: Figure,
  /** The cost of unlocking the skin; one without is free, and has no stars. */
  costs: Cost,
  unlockStage: Int,
  /** Attributes that count while the skin is owned. */
  fixedValues: Attrs,
  /** Tag of `ModuleSkillConfigLO`; counts while the skin is followed. */
  skill: Text,
  skillIcon: Text,
});
