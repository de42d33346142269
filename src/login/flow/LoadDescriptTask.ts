import { App } from '#framework/App';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { SystemNetCmd } from '#model/system/SystemNetCmd';
import { ZlibAnalyzer } from '#net/codec/ZlibAnalyzer';
import { SocketConnection } from '#net/SocketConnection';
import { askUntilAnswered } from './askUntilAnswered';

/** Loads the server's descriptions of its record types, without which the login data can't be read. */
export class LoadDescriptTask {
  private static isLoaded = false;

  /** Loads them once in a run. */
  static async run(): Promise<void> {
    if (LoadDescriptTask.isLoaded) return;
    App.log.login('login:加载协议配置完成-start');
    const packed = await askUntilAnswered(LoadDescriptTask.request);
    LaunchHooks.loadingPush?.('LOAD_DESCRIPT');
    App.log.login('login:1.加载协议配置完成-end');
    SocketConnection.transfer.describe(ZlibAnalyzer.analyzeData(packed));
    LoadDescriptTask.isLoaded = true;
  }

  static reset(): void {
    LoadDescriptTask.isLoaded = false;
  }

  private static request(): Promise<ArrayBuffer> {
    return new Promise((resolve) => SystemNetCmd.ins.requestDescription(resolve));
  }
}
