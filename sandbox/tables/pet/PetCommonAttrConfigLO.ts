import { rows } from '#tables/core/TableWriter';
import { PetCommonAttrConfigLO } from '#tables/pet/PetCommonAttrConfigLO';
import { baseAttrs } from './companions';

export default rows(
  PetCommonAttrConfigLO,
  [1, 2, 3].map((id) => ({ id, exp: 100 * id, fixedValues: baseAttrs(10 * id) })),
);
