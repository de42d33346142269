import { rows } from '#tables/core/TableWriter';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { IMMORTALS } from './immortals';

export default rows(
  ImmortalBaseConfigLO,
  IMMORTALS.map(({ id, name, quality, model }) => ({
    id,
    name,
    nameImg: `vname_${name}`,
    quality,
    model,
    skillTag: `${id}`,
  })),
);
