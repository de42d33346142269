import type { BattleLook } from '../battle/looks';

export default { DHARMA: { jump: 5, bgImg: 'zhulin', music: 'battle_3' } } satisfies Record<string, BattleLook>;
