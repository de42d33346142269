import { type BattleLook, DUEL } from '../battle/looks';

export default { CROSS_ARENA: DUEL } satisfies Record<string, BattleLook>;
