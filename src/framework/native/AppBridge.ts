import { reloadGame } from '../device/reloadGame';
import { Logger } from '../Logger';
import { type VibrateStrength, vibrationMs } from './Bridge';
import { nativeHost } from './NativeApp';

export type NativeCallback = (text: string) => void;

/** Base of the bridges to the native apps. */
export class AppBridge {
  /** The last callback for each message. It is kept, as the app may answer more than once. */
  static readonly _nativeCallbackMap = new Map<string, NativeCallback>();

  /** Sends a message, with its argument unless that is empty. `callback` gets the answers. */
  static customBridge(name: string, argument?: string | null, callback?: NativeCallback): void {
    if (callback) AppBridge._nativeCallbackMap.set(name, callback);
    if (argument) nativeHost.app?.send(name, argument);
    else nativeHost.app?.send(name);
  }

  /** False outside of the app. */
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

  /** Receives the app's messages. A logout restarts the game even if the game has not asked for it. */
  protected static listen(): void {
    if (!AppBridge._nativeCallbackMap.has('logout')) AppBridge._nativeCallbackMap.set('logout', reloadGame);
    nativeHost.app?.listen((name, text) => {
      // The text isn't logged, as that of a login contains the account's token.
      Logger.log(`原生调用脚本：${name}`);
      AppBridge._nativeCallbackMap.get(name)?.(text);
    });
  }
}
