import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '#framework/App';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { reloadGame } from '#framework/device/reloadGame';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SdkFacade } from '../channel/SdkFacade';
import { withQuery } from '../channel/withQuery';

const RESTART_DELAY_MS = 1000;

export interface ErrorPlace {
  source?: string | undefined;
  line?: number | undefined;
  column?: number | undefined;
}

/** Sends each error of the client once to the channel's address, and offers the player a restart. */
@RegGlobalM('ErrorUpLoadMgr')
@SingletonM
export class ErrorUpLoadMgr {
  declare static readonly ins: ErrorUpLoadMgr;
  private readonly _errorMap = new Set<unknown>();

  /** Offers a restart unless `noRestart` is set. It never throws, as it runs while something else fails. */
  upLoadErrorInfo(message: string, place: ErrorPlace = {}, error?: unknown, noRestart = false): void {
    const key = (error as Error | undefined)?.stack ?? error ?? message;
    const address = SdkFacade.channelObj?.upErrorUrl;
    if (this._errorMap.has(key)) return;
    this._errorMap.add(key);
    if (!address) return;
    try {
      new HttpRequest().send(withQuery(address, reportOf(message, place, error)));
    } catch (failure) {
      App.log.warn('The error report could not be sent', failure);
    }
    App.timer.clear(this, reloadGame);
    if (noRestart || SdkFacade.checkFlag(ChannelFlag.ERROR_REFRESH_OFF)) return;
    App.tips.alert('游戏运行发生错误，即将重新启动游戏!', '', () => {
      App.timer.once(RESTART_DELAY_MS, this, reloadGame);
    });
  }
}

function reportOf(message: string, place: ErrorPlace, error: unknown): Record<string, string | number> {
  const player = ModuleMgr.find('PlayerModule');
  // Before the login the player's record exists, but is empty.
  const { id = -1, name = -1, level = -1 } = player?.vo?.id ? player.vo : {};
  return {
    errortime: timeText(new Date(TimerMgr.time)),
    agent: SdkFacade.channelObj?.agent ?? '',
    playerId: id,
    serverid: String(SdkFacade.curServerVo?.id ?? -1),
    roleName: name,
    uid: SdkFacade.operationConfigVo.uid,
    level,
    errorInfo: describe(message, place, error),
  };
}

function describe(message: string, { line, column }: ErrorPlace, error: unknown): string {
  const { config, appInfo } = App;
  return [
    ` --gameid: ${SdkFacade.gameid}`,
    ` --代码版本号:${config?.codeVersion}`,
    ` --channel版本号:${config?.chanelVersion}`,
    ` --系统:${systemText()}`,
    ` --内存等级:${appInfo?.MemoryModel}`,
    ` --机子档位:${appInfo?.ModelLevel}`,
    ` --硬件信息:${JSON.stringify(appInfo?.deviceInfo)}`,
    ' --错误信息errorInfo：--->',
    message,
    '',
    `stack--->${(error as Error | undefined)?.stack ?? error ?? message}`,
    ` --行列数: ${line}:${column}`,
    ' --',
    ' --',
  ].join('\n');
}

function systemText(): string {
  let text = 'PC';
  if (PlatformInfo.IOS) text = 'ios';
  else if (PlatformInfo.onAndroid) text = 'android';
  if (PlatformInfo.onMiniGame) text += '.miniGame';
  if (PlatformInfo.onWindows) text += '.windows';
  return PlatformInfo.onNative ? `${text}.native` : text;
}

function timeText(time: Date): string {
  const date = [time.getFullYear(), time.getMonth() + 1, time.getDate()].join('-');
  return `${date} ${[time.getHours(), time.getMinutes(), time.getSeconds()].join(':')}`;
}
