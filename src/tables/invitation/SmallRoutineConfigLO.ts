import { Lang, list, Rewards, Text, table } from '../core/table';

/** What the mini-game hosts' own features bring, by the names of `SmallRoutineType`. */
export const SmallRoutineConfigLO = table('SmallRoutineConfigLO', { id: Text, rewards: Rewards, descList: list(Lang) });
