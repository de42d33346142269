import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { PlatformInfo } from './PlatformInfo';

/** How much the client may keep in memory. */
export type MemoryModel = 'strict' | 'normal' | 'relax';
/** How fast the device is. The odd spelling is that of stored settings. */
export type ModelLevel = 'low' | 'mid' | 'hight';

export interface DeviceTier {
  memorySize: number;
  memory: MemoryModel;
  level: ModelLevel;
  device: unknown;
}

interface DeviceRecord {
  model?: string;
  benchmarkLevel?: number;
  memorySize?: number | string;
}

const LOW_PHONES = [
  'iphone 5',
  'iphone 6',
  'iphone 7',
  'iphone 8',
  'iphone x',
  'noh-an70',
  'noh-an40',
  '23035rkc1c',
  '23036rkc1c',
  'm2102k1c',
  'cph1831',
  'cph2031',
  'v2102a10g',
  'v2103a10g',
  'rmx3021',
  'rmx3031',
  'bkl-an00',
  'bkl-an10',
];
const HIGH_IPHONES = [
  'iphone 17',
  'iphone 17 pro',
  'iphone 17 pro max',
  'iphone 16 pro',
  'iphone 16 pro max',
  'iphone 15 pro max',
  'iphone 15 pro',
];
const STRICT_BELOW_MB = 2072;
const RELAX_FROM_MB = 7192;

const names = (device: string, phones: string[]) => phones.some((phone) => device.toLowerCase().includes(phone));

/** Determines the device's tier from what its host reports. */
export function findDeviceTier(): DeviceTier {
  if (Host.onMiniGame) return miniGameTier();
  const tier: DeviceTier = { memorySize: 0, memory: 'normal', level: 'hight', device: null };
  if (Host.onNative || !Host.HTML5) return tier;
  const device = Host.userAgent.toLowerCase();
  tier.device = device;
  if (names(device, LOW_PHONES)) return { ...tier, level: 'low', memory: 'strict' };
  const { memorySize } = Host;
  if (memorySize) return { ...tier, memorySize, memory: memoryModelOf(memorySize) };
  if (!PlatformInfo.IOS || names(device, HIGH_IPHONES)) return { ...tier, level: 'hight', memory: 'relax' };
  return { ...tier, level: 'mid', memory: 'normal' };
}

function memoryModelOf(sizeMb: number): MemoryModel {
  if (!sizeMb || sizeMb === -1) return 'normal';
  if (sizeMb < STRICT_BELOW_MB) return 'strict';
  return sizeMb < RELAX_FROM_MB ? 'normal' : 'relax';
}

function miniGameTier(): DeviceTier {
  const device = (pageGlobals.__$nx_deviceInfo ?? {}) as DeviceRecord;
  const benchmark = pageGlobals.__$nx_deviceBenchmarkInfo as
    | { benchmarkLevel?: number; modelLevel?: number }
    | undefined;
  const size = Number(device.memorySize) || 0;
  const memory = memoryModelOf(size);
  const tier: DeviceTier = { memorySize: size === -1 ? 0 : size, memory, level: 'hight', device };
  const isFastIOS = PlatformInfo.IOS && PlatformInfo.isIOSHighPerformanceMode;
  const isHighIPhone = names(device.model ?? '', HIGH_IPHONES);
  const benchmarkLevel = benchmark ? (benchmark.benchmarkLevel ?? 0) : (device.benchmarkLevel ?? -1);
  if (benchmarkLevel === -1) {
    if (!isFastIOS) return { ...tier, level: levelByMemory(memory) };
    return isHighIPhone ? { ...tier, level: 'hight', memory: 'relax' } : tier;
  }
  switch (benchmark?.modelLevel) {
    case 1:
      return { ...tier, level: PlatformInfo.IOS && !(isFastIOS && isHighIPhone) ? 'mid' : 'hight' };
    case 2:
      return { ...tier, level: PlatformInfo.IOS && !isFastIOS ? 'low' : 'mid' };
    case 3:
      return { ...tier, level: 'low' };
    default:
      return { ...tier, level: levelByMemory(memory) };
  }
}

/** Without a benchmark the speed is estimated from the memory. */
function levelByMemory(memory: MemoryModel): ModelLevel {
  if (memory === 'strict') return 'low';
  if (memory === 'relax') return PlatformInfo.IOS ? 'mid' : 'hight';
  return PlatformInfo.IOS && !PlatformInfo.isIOSHighPerformanceMode ? 'low' : 'mid';
}
