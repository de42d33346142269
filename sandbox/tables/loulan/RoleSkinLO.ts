import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { STAGES } from './trials';

export default rows(
  RoleSkinLO,
  STAGES.map(({ figure: id, name, model }) => ({ id, name, model: `role_${model}` })),
);
