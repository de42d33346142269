import { Host } from '#engine/host/Host';
import { App } from '../App';
import { ChannelFlag } from '../device/ChannelFlag';
import { AndroidBridge } from './AndroidBridge';
import type { Bridge, VibrateStrength } from './Bridge';
import { HtmlBridge } from './HtmlBridge';
import { IOSBridge } from './IOSBridge';

/** Passes the client's calls to the host's bridge. Without a bridge they do nothing. */
export class NativeBridge {
  private static bridge: Bridge | undefined;

  static init(): void {
    if (Host.onNative) NativeBridge.bridge = Host.onAndroid ? AndroidBridge : IOSBridge;
    else NativeBridge.bridge = typeof navigator === 'undefined' || Host.onMiniGame ? undefined : HtmlBridge;
  }

  static openBrowserUrl(url: string): void {
    NativeBridge.bridge?.openBrowserUrl(url);
  }

  /** True when the text was copied. */
  static async copy(text: string): Promise<boolean> {
    return (await NativeBridge.bridge?.copy(text)) ?? false;
  }

  /** Vibrates only if the channel has switched it on. */
  static vibrate(ms?: number, strength?: VibrateStrength, done?: () => void): boolean {
    if (!App.config?.checkFlag(ChannelFlag.VIBRATE_ON)) return false;
    return NativeBridge.bridge?.vibrate(ms, strength, done) ?? false;
  }

  static setScreenKeepOn(isOn: boolean): void {
    NativeBridge.bridge?.setScreenKeepOn(isOn);
  }
}
