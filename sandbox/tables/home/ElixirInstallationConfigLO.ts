import { rows } from '#tables/core/TableWriter';
import { ElixirInstallationConfigLO } from '#tables/home/ElixirInstallationConfigLO';
import { MAX_HOUSE_LEVEL } from './buildings';

export default rows(
  ElixirInstallationConfigLO,
  Array.from({ length: MAX_HOUSE_LEVEL }, (_, index) => ({ id: index + 1, shortenMinutes: 0.02 * index })),
);
