import { App } from '#framework/App';
import { type ChannelCallback, ChannelModel } from '../ChannelModel';
import { ChannelSession } from '../ChannelSession';
import type { DataInfo } from '../DataInfo';
import { signServerList } from '../signServerList';

const RETRY_MS = 300;
const SUCCESS = 'success';

/** What the app's own login answers. */
export interface AppLogin {
  uid: string;
  token: string;
  /** Whether the player has proved their identity. */
  hasCertified?: boolean | string;
  versionCode?: string | number;
}

type Answer = (text: string) => void;

/** What the two native apps share: messages to the app's own account service, whose answers are texts. */
export abstract class NativeChannel extends ChannelModel {
  override appLoginData: AppLogin | null = null;
  protected _isInit = false;

  protected abstract sendInit(onAnswer: Answer): void;
  protected abstract sendLogin(parameters: unknown, onAnswer: Answer): void;

  /** Asks the app again and again until it is ready. */
  override init(caller: unknown, callback?: ChannelCallback | null, argument?: unknown): void {
    if (this._isInit) {
      callback?.call(caller, argument);
      return;
    }
    this.sendInit((answer) => {
      if (answer !== SUCCESS) {
        App.timer.once(RETRY_MS, this, this.init, [caller, callback, argument]);
        return;
      }
      // The app may report more than once that it is ready.
      if (this._isInit) return;
      this._isInit = true;
      callback?.call(caller, argument);
    });
  }

  override login(caller: unknown, callback?: ChannelCallback | null, parameters?: unknown): void {
    const again = () => App.timer.once(RETRY_MS, this, this.login, [caller, callback, parameters]);
    if (!this._isInit) {
      again();
      return;
    }
    this.loginCall = caller;
    this.loginCallBack = callback ?? null;
    this.loginCallBackParams = parameters;
    this.sendLogin(parameters, (answer) => {
      if (answer) this.onLogin(answer);
      else again();
    });
  }

  /** The app signs the list unless it came signed. */
  override serverComp(): void {
    signServerList();
    super.serverComp();
  }

  protected readLogin(answer: string): AppLogin {
    const login = JSON.parse(answer) as AppLogin | null;
    if (!login) throw new TypeError('The app has logged in nobody');
    return login;
  }

  private onLogin(answer: string): void {
    try {
      this.appLoginData = this.readLogin(answer);
    } catch (error) {
      // The answer itself is not logged, as it may hold the account's token.
      App.log.error('登录回调解析失败:', (error as Error).name);
      this.loginCallBack?.call(this.loginCall);
      return;
    }
    ChannelSession.account.uid = this.appLoginData.uid;
    this.getServerList(this.loginCall, this.loginCallBack);
  }
}

/** The level that the report is about: the one before the level-up, where it is known. */
export function reportedLevel({ oldPlayerLevel, playerLevel }: DataInfo): number {
  return oldPlayerLevel || playerLevel;
}
