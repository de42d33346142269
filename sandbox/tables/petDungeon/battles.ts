import type { BattleLook } from '../battle/looks';

/** No landscape is named, as each level has its own. */
export default { PET_DUNGEON: { music: 'battle_3' } } satisfies Record<string, BattleLook>;
