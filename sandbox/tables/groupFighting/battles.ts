import { type BattleLook, DUEL } from '../battle/looks';

export default { GROUP_FIGHTING: DUEL } satisfies Record<string, BattleLook>;
