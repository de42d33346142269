import type { Wait } from '#features/speedUp/SpeedUpItem';
import { InstallationConfigValueLO } from '#tables/home/InstallationConfigValueLO';
import { BuildingState } from '../buildings/buildingStates';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueNetCmd } from './TimeQueueNetCmd';
import { TimeQueueType } from './TimeQueueType';

export const queueOf = ({ onlyId }: InstallationVoData) =>
  TimeQueueModule.ins.timeQueueInfoToContent(TimeQueueType.INSTALLATION, onlyId);

/** The wait until a building is ready. Only an upgrade runs in a queue; nothing shortens a first construction. */
export function buildingWait(building: InstallationVoData): Wait {
  const state = building.getState();
  const wait = {
    endTime: () => building.levelUpCdTime,
    totalMs: 1000 * building.levelLo.time,
    endedText: state === BuildingState.UNDER_CONSTRUCTION ? '建造已完成' : '升级已完成',
  };
  if (state !== BuildingState.UPGRADING) return wait;
  return {
    ...wait,
    use(itemId, count) {
      const queue = queueOf(building);
      if (queue) TimeQueueNetCmd.ins.useItemToSpeedUp(queue, itemId, count);
    },
    finish: {
      costOfMinute: InstallationConfigValueLO.USE_GOLD_SPEED_UP_COSTS,
      pay(minutes) {
        const queue = queueOf(building);
        if (queue) TimeQueueNetCmd.ins.useGoldToSpeedUp(queue, minutes);
      },
    },
  };
}
