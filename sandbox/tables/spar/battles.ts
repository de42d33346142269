import { type BattleLook, DUEL } from '../battle/looks';

export default { SPAR: DUEL } satisfies Record<string, BattleLook>;
