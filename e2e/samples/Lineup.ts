import { LineupUtil } from '#features/lineup/LineupUtil';
import { Enum } from '#framework/core/Enum';
import type { Sample } from '../Sample';

class ValleyPreset {
  readonly lineupType = new Enum('EVIL_VALLEY');
}

export const sample: Sample = async ({ login }) => {
  await login();
  void LineupUtil.openLineup(ValleyPreset);
};
