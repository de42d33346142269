import { Int, Lang, Text, table } from '../core/table';

/** The phases of the fighting platform, in their order. */
export const FightingPlatformTimeSettingLO = table('FightingPlatformTimeSettingLO', {
  /** Name of the `FightingPlatformPhase`. */
  id: Text,
  /** Minutes since the phase before it began, for the first one since the season's start. */
  relativeMinute: Int,
  nextStage: Text,
  /** How many players are left when it begins. */
  round: Int,
  desc: Lang,
});
