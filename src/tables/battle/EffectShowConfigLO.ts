import { Lang, Text, table } from '../core/table';

/** Skills as players see them: name, description and presentation. */
export const EffectShowConfigLO = table('EffectShowConfigLO', {
  id: Text,
  name: Lang,
  skillDesc: Lang,
  skillType: Text,
  icon: Text,
});
