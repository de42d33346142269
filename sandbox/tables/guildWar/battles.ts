import { type BattleLook, DUEL } from '../battle/looks';

export default { CORPS_MATCH: DUEL, CORPS_MELEE: DUEL } satisfies Record<string, BattleLook>;
