import { Lang, Text, table } from '../core/table';

/** Skills as players see them: name, description and presentation. */
export const EffectShowConfigLO = table('EffectShowConfigLO', {
  id: Text,
  name: Lang,
  skillDesc: Lang,
  skillType: Text,
  icon: Text,
  /** The small picture of a buff. */
  cornermarkURL: Text,
  /** The picture that pops up when the effect sets in. */
  pop: Text,
});
