import { type BattleLook, DUEL } from '../battle/looks';

export default { GROUP_ARENA: DUEL } satisfies Record<string, BattleLook>;
