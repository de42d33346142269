import { Int, Lang, Text, table } from '../core/table';

/** The phases of the king battle, in their order. */
export const KingBattleTimeSettingLO = table('KingBattleTimeSettingLO', {
  /** Name of the `KingBattlePhase`. */
  id: Text,
  /** Minutes since the phase before it began. */
  relativeMinute: Int,
  nextStage: Text,
  /** How many players are left when it begins. */
  round: Int,
  desc: Lang,
});
