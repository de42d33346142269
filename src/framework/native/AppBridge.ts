import { reloadGame } from '../device/reloadGame';
import { Logger } from '../Logger';
import { type VibrateStrength, vibrationMs } from './Bridge';
import { nativeHost } from './NativeApp';

export type NativeCallback = (text: string) => void;

/** What the bridges to the native apps share. */
export class AppBridge {
  /** The callback that was registered last for each message. It stays: the app may answer again. */
  static readonly _nativeCallbackMap = new Map<string, NativeCallback>();

  /** Sends a message, with its argument unless that is empty, and remembers who gets the answers. */
  static customBridge(name: string, argument?: string | null, callback?: NativeCallback): void {
    if (callback) AppBridge._nativeCallbackMap.set(name, callback);
    if (argument) nativeHost.app?.send(name, argument);
    else nativeHost.app?.send(name);
  }

  /** False outside the app. */
  static copy(text: string): boolean {
    nativeHost.app?.copyText(text);
    return nativeHost.app !== null;
  }

  static vibrate(ms?: number, _strength?: VibrateStrength, done?: () => void): boolean {
    if (!nativeHost.app) return false;
    const length = vibrationMs(ms);
    nativeHost.app.callStatic('vibrate', '(F)V', length / 1000);
    if (done) setTimeout(done, length);
    return true;
  }

  static setScreenKeepOn(isOn: boolean): void {
    try {
      nativeHost.app?.callStatic('setKeepScreenOn', '(Z)V', isOn);
      Logger.log(`屏幕常亮已${isOn ? '开启' : '关闭'}`);
    } catch (error) {
      Logger.error('设置屏幕常亮失败:', error);
    }
  }

  /** Takes the app's messages, also a logout that nobody asked for. */
  protected static listen(): void {
    if (!AppBridge._nativeCallbackMap.has('logout')) AppBridge._nativeCallbackMap.set('logout', reloadGame);
    nativeHost.app?.listen((name, text) => {
      // Never the text: a login's holds the account's token.
      Logger.log(`原生调用脚本：${name}`);
      AppBridge._nativeCallbackMap.get(name)?.(text);
    });
  }
}
