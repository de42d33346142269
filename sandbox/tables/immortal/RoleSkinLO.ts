import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { skins } from '../battle/RoleSkinLO';
import { IMMORTALS } from './immortals';

export default rows(
  RoleSkinLO,
  IMMORTALS.flatMap(({ id, name, figure }) => skins(id, { [`role_${figure}`]: name })),
);
