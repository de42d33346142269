import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { skins } from '../battle/RoleSkinLO';
import { WING_SKINS } from './wings';

export default rows(
  RoleSkinLO,
  WING_SKINS.flatMap(({ modelId, name, figure }) => skins(modelId, { [`pet_${figure}`]: name })),
);
