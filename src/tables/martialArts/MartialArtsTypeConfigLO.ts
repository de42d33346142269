import { Lang, Text, table } from '../core/table';

/** Types of martial arts. */
export const MartialArtsTypeConfigLO = table('MartialArtsTypeConfigLO', {
  id: Text,
  name: Lang,
  icon: Text,
  minIcon: Text,
});
