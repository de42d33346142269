import { Int, Lang, table } from '../core/table';

/** What earns a further star. */
export const EvilValleyStarConditionConfigLO = table('EvilValleyStarConditionConfigLO', { id: Int, desc: Lang });
