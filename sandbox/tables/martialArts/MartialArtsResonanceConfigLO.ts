import { rows } from '#tables/core/TableWriter';
import { MartialArtsResonanceConfigLO } from '#tables/martialArts/MartialArtsResonanceConfigLO';
import { MASTERIES } from './masteries';

/** Each resonance opens at a level of mastery, and is doubled six levels later. */
export default rows(
  MartialArtsResonanceConfigLO,
  Object.entries(MASTERIES).flatMap(([type, { resonances }], typeIndex) =>
    resonances.flatMap((name, index) =>
      [1, 2].map((rank) => ({
        id: (typeIndex + 1) * 100 + index * 10 + rank,
        type,
        num: index + 2,
        masteryLv: 1 + 2 * index + 6 * (rank - 1),
        name: rank > 1 ? `${name}·极` : name,
        attrs: [
          { type: 'ATTACK', value: 30 * (index + 1) * rank },
          { type: 'HP', value: 300 * (index + 1) * rank },
        ],
      })),
    ),
  ),
);
