import { rows } from '#tables/core/TableWriter';
import { MartialArtsSkinConfigLO } from '#tables/martialArts/MartialArtsSkinConfigLO';
import { previewReportOf, SKINS } from './looks';

const WAYS = {
  free: () => ({ quality: 3, free: true }),
  paid: () => ({ quality: 5, activeCosts: '2_1924_20', nameConID: 'LEVEL_60' }),
  condition: (id: number) => ({ quality: 4, conditionId: `ART_SKIN_${id}` }),
};

const plain = [...new Set(SKINS.map(({ artId }) => artId))].map((baseId) => ({
  id: baseId * 100,
  baseId,
  name: '本色',
  quality: 2,
  free: true,
  isInit: true,
  nameSpine: 'plain',
}));

const others = SKINS.map(({ id, artId, name, way }) => {
  const terms = WAYS[way](id);
  return {
    ...terms,
    id,
    baseId: artId,
    name,
    nameSpine: `skin${id}`,
    reportId: previewReportOf(artId),
    activeValues: [{ type: 'HP', value: 200 * terms.quality }],
    wearValues: [
      { type: 'ATTACK', value: 20 * terms.quality },
      { type: 'DEFEND', value: 8 * terms.quality },
    ],
  };
});

export default rows(MartialArtsSkinConfigLO, [...plain, ...others]);
