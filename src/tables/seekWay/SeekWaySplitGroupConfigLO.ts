import { Int, Lang, table } from '../core/table';

/** The groups in which players of like realms compete. */
export const SeekWaySplitGroupConfigLO = table('SeekWaySplitGroupConfigLO', { id: Int, name: Lang });
