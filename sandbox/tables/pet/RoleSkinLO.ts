import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import figures, { skins } from '../battle/RoleSkinLO';
import { COMPANIONS, SOUL_QUALITY } from './companions';

/** The figures of awakened souls: the same weapon in another robe. */
export default rows(
  RoleSkinLO,
  COMPANIONS.filter(({ quality }) => quality >= SOUL_QUALITY).flatMap(({ name, model }) => {
    const plain = figures.records.find(({ id }) => id === model);
    return skins(model + 50, { [`${plain?.model}_hun`]: name });
  }),
);
