import { rows } from '#tables/core/TableWriter';
import { ElixirStageConfigLO } from '#tables/home/ElixirStageConfigLO';
import { ELIXIR_GROUPS } from './elixirs';

export default rows(
  ElixirStageConfigLO,
  ELIXIR_GROUPS.map((name, index) => ({ id: index + 1, name })),
);
