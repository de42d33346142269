import type { AdvertisementCommands, AdvertisementInfo } from '#features/advertisement/records';
import { AdvertisementModuleIdx as Idx } from '#net/protocol/AdvertisementModuleIdx';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature } from '../game/feature';

interface Viewings {
  viewTimes: Record<string, number>;
  /** The placement whose video is running. */
  running: string | null;
}

export default feature<Viewings, AdvertisementCommands>({
  module: Idx.MODULE,
  state: () => ({ viewTimes: {}, running: null }),
  loginData: ({ viewTimes }): AdvertisementInfo => ({ viewTimes }),
  newDay(viewings) {
    viewings.viewTimes = {};
  },
  answers: {
    [Idx.REQ_VIEW_AD](viewings, { type }) {
      const isLeft = (viewings.viewTimes[type] ?? 0) < (AdvertisementConfigLO.get(type)?.dailyTimes ?? 0);
      viewings.running = isLeft ? type : null;
      return bare(isLeft ? 0 : ErrorCode.FAILED);
    },
    [Idx.VIEW_AD_FINISH](viewings, _args, player) {
      const { running, viewTimes } = viewings;
      if (!running) return bare(ErrorCode.FAILED);
      viewTimes[running] = (viewTimes[running] ?? 0) + 1;
      viewings.running = null;
      player.tell('ADVERTISEMENT');
      return bare(0);
    },
  },
});
