import { Int, Lang, Text, table } from '../core/table';

/** The phases of the fighting platform, in their order. */
export const FightingPlatformTimeSettingLO = table('FightingPlatformTimeSettingLO', {
  /** Name of the `FightingPlatformPhase`. */
  id: Text,
  /** Since the phase before it began, for the first since the season's start. */
  relativeMinute: Int,
  nextStage: Text,
  /** Players who are left when it begins. */
  round: Int,
  desc: Lang,
});
