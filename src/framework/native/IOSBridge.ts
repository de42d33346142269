import { AppBridge, type NativeCallback } from './AppBridge';
import { nativeHost } from './NativeApp';

/** The messages of the iOS app. */
export class IOSBridge extends AppBridge {
  /** The answer "success" means ready; ask again until it comes. */
  static init(callback?: NativeCallback): void {
    IOSBridge.listen();
    IOSBridge.customBridge('init', null, callback);
  }

  /** Answers with the login record as JSON text. */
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
