import { Attr } from '../core/columns';
import { Int, table } from '../core/table';

/** What a buff of the endless trial adds, by its quality and level. */
export const EndlessBuffLevelConfigLO = table('EndlessBuffLevelConfigLO', {
  id: Int,
  buffId: Int,
  level: Int,
  quality: Int,
  fixedValue: Attr,
});
