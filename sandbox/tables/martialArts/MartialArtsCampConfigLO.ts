import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampConfigLO } from '#tables/martialArts/MartialArtsCampConfigLO';
import { CAMP_ATTRIBUTES, CAMPS } from './looks';

export default rows(
  MartialArtsCampConfigLO,
  CAMPS.map(({ id, name, desc, stem, color }) => ({
    id,
    name,
    desc,
    icon: `camp_${stem}`,
    campAttrIds: CAMP_ATTRIBUTES.map((attribute) => attribute.id),
    skillColor: color,
    moreColor: '#6d6257',
    nameSpine: stem,
  })),
);
