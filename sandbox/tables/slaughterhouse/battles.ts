import { type BattleLook, DUEL } from '../battle/looks';

export default { ABATTOIR: DUEL } satisfies Record<string, BattleLook>;
