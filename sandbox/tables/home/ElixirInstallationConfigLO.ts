import { rows } from '#tables/core/TableWriter';
import { ElixirInstallationConfigLO } from '#tables/home/ElixirInstallationConfigLO';
import { haste, LEVELS } from './buildings';

export default rows(
  ElixirInstallationConfigLO,
  LEVELS.map((level) => ({ id: level, shortenMinutes: haste(level) })),
);
