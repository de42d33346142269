import { Host } from '#engine/host/Host';
import { PlatformInfo } from '#framework/device/PlatformInfo';

/** The device as the channels' servers want it named. */
export function phoneType(): string {
  if (PlatformInfo.IOS) return 'IOS';
  return (Host.onNative && Host.onAndroid) || /android/i.test(Host.userAgent) ? 'ANDROID' : 'OTHER';
}
