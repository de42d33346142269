import { Int, Text, table } from '../core/table';

/** The slots for gemstones. A martial art knows them by `id`, a piece of gear by `slot`. */
export const GemstoneInlayConfigLO = table('GemstoneInlayConfigLO', {
  id: Int,
  slot: Int,
  equipType: Int,
  condition: Text,
});
