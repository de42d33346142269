import { rows } from '#tables/core/TableWriter';
import { TowerDiffConfigLO } from '#tables/tower/TowerDiffConfigLO';
import { DIFFICULTIES } from './floors';

export default rows(
  TowerDiffConfigLO,
  DIFFICULTIES.map(({ id, name }) => ({ id, name })),
);
