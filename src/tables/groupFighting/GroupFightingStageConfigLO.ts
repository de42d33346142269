import { Int, Lang, Rewards, Text, table } from '../core/table';

/** The stages of group fighting, one row for each star. */
export const GroupFightingStageConfigLO = table('GroupFightingStageConfigLO', {
  id: Int,
  /** Their order, without gaps. */
  level: Int,
  /** The tier; neighbours share it. */
  bigStage: Int,
  /** Stars within the tier. */
  star: Int,
  name: Lang,
  /** Pictures of the tier and, if any, of the stage. */
  icon: Text,
  icon1: Text,
  /** The animation of "fx_duanweijinji" for a promotion to here. */
  spineName: Text,
  /** The colour of its name in messages. */
  color: Text,
  strokeColor: Text,
  /** For a player who gets here for the first time. */
  rewardList: Rewards,
  /** For players who stand here when the season ends. */
  endRewardList: Rewards,
});
