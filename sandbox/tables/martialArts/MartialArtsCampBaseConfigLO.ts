import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampBaseConfigLO } from '#tables/martialArts/MartialArtsCampBaseConfigLO';
import { CAMP_ARTS, previewReportOf } from './looks';

export default rows(
  MartialArtsCampBaseConfigLO,
  CAMP_ARTS.map(({ art, camp }) => ({
    id: art.id,
    campBaseId: camp.id,
    openStar: 7,
    campConditionId: 'LEVEL_50',
    reportId: previewReportOf(art.id),
    nameSpine: `art${art.id}`,
  })),
);
