import { type BattleLook, DUEL } from '../battle/looks';

export default { SEEK_WAY: DUEL } satisfies Record<string, BattleLook>;
