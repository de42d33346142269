import { rows } from '#tables/core/TableWriter';
import { CharmConfigLO } from '#tables/player/CharmConfigLO';

export default rows(CharmConfigLO, [
  { id: 0, charmAttrs: [{ type: 'HP', value: 100 }] },
  { id: 50, charmAttrs: [{ type: 'HP', value: 500 }] },
  {
    id: 150,
    charmAttrs: [
      { type: 'HP', value: 1500 },
      { type: 'ATTACK', value: 150 },
    ],
  },
]);
