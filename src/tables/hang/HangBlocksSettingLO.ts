import { Int, Lang, Rewards, table } from '../core/table';

/** Blocks of the idle main line, in their order. */
export const HangBlocksSettingLO = table('HangBlocksSettingLO', {
  id: Int,
  nextId: Int,
  chapter: Int,
  /** Waves before the boss may be challenged. */
  attackNum: Int,
  fighterSettingId: Int,
  lvName: Lang,
  attrId: Int,
  levelLimit: Int,
  level: Int,
  firstReward: Rewards,
  /** What the block yields in `IDLE_SETTLE_TIME` while nobody plays. */
  idleEnemyReward: Rewards,
});
