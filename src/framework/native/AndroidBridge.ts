import { reloadGame } from '../device/reloadGame';
import { Logger } from '../Logger';
import { AppBridge, type NativeCallback } from './AppBridge';

/** Sends the messages that the Android app knows. */
export class AndroidBridge extends AppBridge {
  static regNativeCallback(): void {
    AndroidBridge.listen();
  }

  /** Ask again until the answer is "success", which means that the app is ready. */
  static init(callback?: NativeCallback): void {
    AndroidBridge.customBridge('init', null, callback);
  }

  /** The answer is the login record as JSON text. */
  static login(argument: string, callback?: NativeCallback): void {
    AndroidBridge.customBridge('login', argument, callback);
  }

  /** The answer "success" means that the player has paid. */
  static pay(order: string, callback?: NativeCallback): void {
    AndroidBridge.customBridge('pay', order, callback);
  }

  static fakePay(order: string, callback?: NativeCallback): void {
    AndroidBridge.customBridge('fakePay', order, callback);
  }

  static exit(callback?: NativeCallback): void {
    AndroidBridge.customBridge('exit', null, callback);
  }

  static logout(callback?: NativeCallback): void {
    AndroidBridge.customBridge('logout', null, (text) => {
      Logger.warn('登出游戏回到登录页面');
      reloadGame();
      callback?.(text);
    });
  }

  static changeAccount(callback?: NativeCallback): void {
    AndroidBridge.customBridge('changeAccount', null, callback);
  }

  static reportUserInfo(report: string): void {
    AndroidBridge.customBridge('reportUserInfo', report);
  }

  static hasCertified(callback?: NativeCallback): void {
    AndroidBridge.customBridge('hasCertified', null, callback);
  }

  static getUserAge(callback?: NativeCallback): void {
    AndroidBridge.customBridge('getUserAge', null, callback);
  }

  static realNameCertification(record: object, callback?: NativeCallback): void {
    AndroidBridge.customBridge('realNameCertification', JSON.stringify(record), callback);
  }

  static launchMiniGame(record: object, callback?: NativeCallback): void {
    AndroidBridge.customBridge('launchMiniGame', JSON.stringify(record), callback);
  }

  static closeAccountWithUserInfo(argument: string, callback?: NativeCallback): void {
    AndroidBridge.customBridge('closeAccountWithUserInfo', argument, callback);
  }

  static updateCertificationStatus(callback?: NativeCallback): void {
    AndroidBridge.customBridge('updateCertificationStatus', null, callback);
  }

  static getPcid(callback?: NativeCallback): void {
    AndroidBridge.customBridge('getPcid', null, callback);
  }

  static openBrowserUrl(url: string): void {
    AndroidBridge.customBridge('openBrowserUrl', url);
  }
}
