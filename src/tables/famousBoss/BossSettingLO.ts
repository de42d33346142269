import { Int, Lang, table } from '../core/table';

/** The world bosses; the id is the weekday of each, from 1 on Monday. */
export const BossSettingLO = table('BossSettingLO', { id: Int, name: Lang, level: Int });
