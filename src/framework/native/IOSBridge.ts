import { AppBridge, type NativeCallback } from './AppBridge';
import { nativeHost } from './NativeApp';

/** Sends the messages that the iOS app knows. */
export class IOSBridge extends AppBridge {
  /** Ask again until the answer is "success", which means that the app is ready. */
  static init(callback?: NativeCallback): void {
    IOSBridge.listen();
    IOSBridge.customBridge('init', null, callback);
  }

  /** The answer is the login record as JSON text. */
  static login(callback?: NativeCallback): void {
    IOSBridge.customBridge('login', null, callback);
  }

  static logout(): void {
    IOSBridge.customBridge('logout');
  }

  static reportUserInfo(report: string): void {
    IOSBridge.customBridge('reportUserInfo', report);
  }

  static pay(order: string): void {
    IOSBridge.customBridge('pay', order);
  }

  static openBrowserUrl(url: string): void {
    nativeHost.app?.openURL(url);
  }
}
