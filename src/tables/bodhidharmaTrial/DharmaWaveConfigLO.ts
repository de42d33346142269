import { Int, Rewards, table } from '../core/table';

/** The waves of the Bodhidharma trial, in the order in which they are fought. */
export const DharmaWaveConfigLO = table('DharmaWaveConfigLO', {
  /** From 1 on, without gaps. */
  id: Int,
  /** For every win against the wave. */
  rewards: Rewards,
  /** For the first win; the player claims it. */
  passRewards: Rewards,
  /** How strong its monsters are: a row of `DharmaMonsterLevelConfigLO`. */
  attrId: Int,
  /** Its master: a row of `MonsterFighterLO`. */
  monsterId: Int,
});
