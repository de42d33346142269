import { BattleType } from '#battle/sim/data/BattleType';
import type { LineupPreset } from '#features/lineup/LineupPreset';

/** The lineups that fight in the valley. */
export class ValleyPreset implements LineupPreset {
  readonly lineupType = BattleType.EVIL_VALLEY;
}
