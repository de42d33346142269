import { Attrs } from '../core/columns';
import { Int, Lang, table } from '../core/table';

/** The bonuses that QJ points unlock. */
export const VeinInfoConfigLO = table('VeinInfoConfigLO', { id: Int, title: Lang, needPoint: Int, fixedValues: Attrs });
