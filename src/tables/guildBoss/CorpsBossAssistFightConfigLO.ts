import { Costs, Int, table } from '../core/table';

/** What a player's first, second … inspiration costs. */
export const CorpsBossAssistFightConfigLO = table('CorpsBossAssistFightConfigLO', { id: Int, costItems: Costs });
