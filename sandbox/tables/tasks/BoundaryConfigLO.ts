import { rows } from '#tables/core/TableWriter';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { REALMS } from './realms';

export default rows(
  BoundaryConfigLO,
  REALMS.map((realm, index) => ({
    ...realm,
    id: index + 1,
    icon: `plaque_${realm.name}`,
    effect: `chapter_${realm.name}`,
    fixedValues: [
      { type: 'HP', value: 1000 * (index + 1) },
      { type: 'ATTACK', value: 100 * (index + 1) },
      { type: 'DEFEND', value: 40 * (index + 1) },
    ],
  })),
);
