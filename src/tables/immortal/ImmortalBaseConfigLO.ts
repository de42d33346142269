import { Int, Lang, table } from '../core/table';

/** The immortals who may stand by a player. */
export const ImmortalBaseConfigLO = table('ImmortalBaseConfigLO', {
  id: Int,
  name: Lang,
  quality: Int,
  /** Row of `RoleSkinLO`. */
  model: Int,
});
