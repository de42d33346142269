import type { BattleLook } from '../battle/looks';

/** Each level has its own landscape. */
export default { PET_DUNGEON: { music: 'battle_3' } } satisfies Record<string, BattleLook>;
