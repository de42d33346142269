import { rows } from '#tables/core/TableWriter';
import { MartialArtsBondConfigLO } from '#tables/martialArts/MartialArtsBondConfigLO';

export default rows(MartialArtsBondConfigLO, [
  { id: 1, name: '冰炭同炉', bondIds: [7, 21], attrs: [{ type: 'ATTACK', value: 300 }] },
  { id: 2, name: '剑气纵横', bondIds: [6, 8, 22], attrs: [{ type: 'CRITICAL', value: 0.05 }] },
  { id: 3, name: '风雷激荡', bondIds: [13, 18, 26], attrs: [{ type: 'HASTE', value: 0.04 }] },
  { id: 4, name: '烟雨江南', bondIds: [1, 2], attrs: [{ type: 'HP', value: 1500 }] },
]);
