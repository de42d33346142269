import { BattleType } from '#battle/sim/data/BattleType';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import type { SampleOf } from '#tables/core/Field';
import { rows } from '#tables/core/TableWriter';
import { WAYS_TO_GROW } from './BattleJumpConfigLO';

/** Between players. The power of the stronger side is no advantage. */
const DUEL = { isPvp: true, closePowerSuppression: true, music: 'battle_2' };

/** What a mode has of its own: its landscape (`bgImg` and `effectURL`), limit, conditions. */
const MODES: Partial<Record<string, SampleOf<typeof BattleConfigLO.columns>>> = {
  ABATTOIR: DUEL,
  CAVERN: { bgImg: 'jianzhong', effectURL: 'fx_tianqi_jianzhong', music: 'battle_3' },
  CORPS_MATCH: DUEL,
  CORPS_MELEE: DUEL,
  CROSS_ARENA: DUEL,
  DARK_SINGLE: { music: 'battle_3' },
  DHARMA: { jump: 5, bgImg: 'zhulin', music: 'battle_3' },
  ENDLESS: { autoAttackId: 'ENDLESS_AUTO', music: 'battle_3' },
  EVIL_VALLEY: { bgImg: 'jianzhong', effectURL: 'fx_tianqi_jianzhong', music: 'battle_3' },
  FAMOUS_BOSS_PVE: { bgImg: 'moyuan', effectURL: 'fx_tianqi_moyuan', music: 'battle_3' },
  GROUP_ARENA: DUEL,
  GROUP_FIGHTING: DUEL,
  HANG: { autoAttackId: 'HANG_AUTO_NEXT' },
  PET_DUNGEON: { bgImg: 'damo', effectURL: 'fx_tianqi_damo', music: 'battle_3' },
  SEEK_WAY: DUEL,
  SPAR: DUEL,
  TOWER: { autoAttackId: 'TOWER_FLOOR_3', overwhelmingly: 30 },
};

export default rows(
  BattleConfigLO,
  BattleType.getAllEnum().map(({ name }) => ({
    id: name,
    maxTime: 60,
    music: 'battle',
    bgImg: 'DJ',
    effectURL: 'fx_tianqi_DJ',
    jump: 3,
    jumpIds: WAYS_TO_GROW.map(({ id }) => id),
    jumpNum: 3,
    ...MODES[name],
  })),
);
