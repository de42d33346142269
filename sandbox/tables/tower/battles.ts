import type { BattleLook } from '../battle/looks';

export default { TOWER: { autoAttackId: 'TOWER_FLOOR_3', overwhelmingly: 30 } } satisfies Record<string, BattleLook>;
