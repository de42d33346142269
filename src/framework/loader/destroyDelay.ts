import { Host } from '#engine/host/Host';
import { App } from '../App';
import { ChannelFlag } from '../device/ChannelFlag';
import type { MemoryModel } from '../device/deviceTier';
import { PlatformInfo } from '../device/PlatformInfo';
import { ResType, type ResTypeValue } from './ResType';

/** Milliseconds for which an unused resource is kept. */
interface KeepTimes {
  byMemory: Record<MemoryModel, number>;
  unknown: number;
  /** For mini games on iOS, first in high-performance mode, then otherwise. */
  iosMiniGame: [number, number];
  /** Factors for native apps, which keep resources longer: on iOS, then elsewhere. */
  native: [number, number];
  /** For debug mode with a local content server. It is short, so that mistakes are found soon. */
  debug: number;
}

const KEEP_TIMES: Partial<Record<ResTypeValue, KeepTimes>> = {
  [ResType.IMAGE]: {
    byMemory: { strict: 15000, normal: 60000, relax: 180000 },
    unknown: 60000,
    iosMiniGame: [25000, 15000],
    native: [1.6, 2],
    debug: 3000,
  },
  [ResType.TEXTURE]: {
    byMemory: { strict: 30000, normal: 60000, relax: 180000 },
    unknown: 60000,
    iosMiniGame: [35000, 20000],
    native: [1.6, 2],
    debug: 5000,
  },
  [ResType.PREFAB]: {
    byMemory: { strict: 30000, normal: 120000, relax: 300000 },
    unknown: 120000,
    iosMiniGame: [45000, 20000],
    native: [1.6, 2],
    debug: 2000,
  },
  [ResType.SPINE]: {
    byMemory: { strict: 45000, normal: 120000, relax: 300000 },
    unknown: 90000,
    iosMiniGame: [50000, 30000],
    native: [1.6, 2],
    debug: 5000,
  },
  [ResType.SOUND]: {
    byMemory: { strict: 50000, normal: 120000, relax: 300000 },
    unknown: 120000,
    iosMiniGame: [60000, 30000],
    native: [2, 2],
    debug: 5000,
  },
};

/** How long a resource of this kind is kept after its last use, in milliseconds; -1 means for good. */
export function destroyDelayOf(type: ResTypeValue): number {
  const times = KEEP_TIMES[type];
  if (!times) return Host.onNative ? 300000 : 540000;
  if (!App.config?.checkFlag(ChannelFlag.UI_CLEAR_ON)) return -1;
  const memory = App.appInfo?.MemoryModel;
  let delay = memory ? times.byMemory[memory] : times.unknown;
  if (Host.onMiniGame && PlatformInfo.IOS) delay = times.iosMiniGame[PlatformInfo.isIOSHighPerformanceMode ? 0 : 1];
  if (Host.onNative) delay *= times.native[PlatformInfo.IOS ? 0 : 1];
  return PlatformInfo.isInternet ? times.debug : delay;
}
