import { Attrs, Ints } from '../core/columns';
import { Int, Lang, table } from '../core/table';

/** Kinds of martial arts that belong together. */
export const MartialArtsBondConfigLO = table('MartialArtsBondConfigLO', {
  id: Int,
  name: Lang,
  bondIds: Ints,
  attrs: Attrs,
});
