import { Int, Rewards, table } from '../core/table';

/** What the monsters of the cavern guard. */
export const CavernMonsterConfigLO = table('CavernMonsterConfigLO', { id: Int, rewards: Rewards });
