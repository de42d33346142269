import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampAttrBaseConfigLO } from '#tables/martialArts/MartialArtsCampAttrBaseConfigLO';
import { CAMP_ATTRIBUTES } from './looks';

export default rows(
  MartialArtsCampAttrBaseConfigLO,
  CAMP_ATTRIBUTES.map(({ id, name, desc, stem }) => ({ id, name, desc, nameIcon: stem })),
);
