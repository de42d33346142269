import { Ints } from '../core/columns';
import { Int, Lang, list, Text, table } from '../core/table';

/** Recommended lineups. A slot's entry is a kind of martial art, followed by the moves for it. */
export const MartialArtsSectDetailConfigLO = table('MartialArtsSectDetailConfigLO', {
  id: Int,
  /** The tab on which it stands. */
  uiid: Text,
  name: Lang,
  desc: Lang,
  main: list(Ints),
  qingGong: Ints,
  assist: list(Ints),
});
