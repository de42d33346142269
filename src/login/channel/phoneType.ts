import { Host } from '#engine/host/Host';
import { PlatformInfo } from '#framework/device/PlatformInfo';

/** The device's kind, in the words of the channels' servers. */
export function phoneType(): string {
  if (PlatformInfo.IOS) return 'IOS';
  return (Host.onNative && Host.onAndroid) || /android/i.test(Host.userAgent) ? 'ANDROID' : 'OTHER';
}
