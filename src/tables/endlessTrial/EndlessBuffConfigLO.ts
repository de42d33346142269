import { Int, Lang, table } from '../core/table';

/** The buffs of the endless trial: a row for each quality of each. The spelling of the column is shared. */
export const EndlessBuffConfigLO = table('EndlessBuffConfigLO', { id: Int, buffId: Int, name: Lang, quailty: Int });
