import { Cost, Lang, Text, table } from '../core/table';

/** Types of martial arts. */
export const MartialArtsTypeConfigLO = table('MartialArtsTypeConfigLO', {
  id: Text,
  name: Lang,
  icon: Text,
  minIcon: Text,
  /** Stands for the experience of the type's mastery. */
  cost: Cost,
});
