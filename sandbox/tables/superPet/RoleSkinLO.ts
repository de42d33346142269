import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { skins } from '../battle/RoleSkinLO';
import { FIRST_MODEL, KINDS } from './beasts';

export default rows(
  RoleSkinLO,
  skins(FIRST_MODEL, Object.fromEntries(KINDS.map(({ model, name }) => [`pet_${model}`, name]))),
);
