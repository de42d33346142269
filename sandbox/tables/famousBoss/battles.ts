import type { BattleLook } from '../battle/looks';

export default {
  FAMOUS_BOSS_PVE: { bgImg: 'moyuan', effectURL: 'fx_tianqi_moyuan', music: 'battle_3' },
} satisfies Record<string, BattleLook>;
