import { Int, Lang, list, Text, table } from '../core/table';

/** Relics: the player bears one of them as a blessing. */
export const CavernRelicConfigLO = table('CavernRelicConfigLO', {
  id: Int,
  icon: Text,
  bgImg: Text,
  name: Lang,
  descs: list(Lang),
});
