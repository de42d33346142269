import { Int, Rewards, table } from '../core/table';

/** What the guild's activity of a day pays to every member. */
export const CorpsActiveBoxConfigLO = table('CorpsActiveBoxConfigLO', { id: Int, active: Int, rewards: Rewards });
