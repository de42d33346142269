import { md5 } from 'js-md5';
import { pageGlobals } from '#engine/host/HostPage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SdkFacade } from '../channel/SdkFacade';
import { withQuery } from '../channel/withQuery';

const SENT = '1';

/** Tells the analytics how far a player has come, each step once. Switched off in this build. */
@SingletonM
export class DotMgr {
  declare static readonly ins: DotMgr;
  /** The master switch. It is read when the instance is made. */
  static enable = false;
  static readonly Loading_FLAG = 'loading';

  playerId: number | string = -1;
  /** Outside code may supply this and the next getter. */
  getPlayerName: (() => string) | null = null;
  getPlayerLevel: (() => number) | null = null;
  private url = '';
  /** The operator's secret, which ends the text that is signed. */
  private sign = '';
  private readonly _mapInfo = new Map<string, string>();

  constructor() {
    if (!DotMgr.enable) return;
    const config = App.config?.gameConfig;
    this.url = config?.dotURL ?? String(pageGlobals.DOT_URL ?? '');
    this.sign = config?.dotSign ?? String(pageGlobals.DOT_SIGN ?? '');
  }

  setInfo(url: string | undefined, sign: string | undefined): void {
    if (!DotMgr.enable) return;
    this.url = url ?? '';
    this.sign = sign ?? '';
  }

  loadingPush(step: string): void {
    if (this.url && !this.getDotState(step)) this.upload(step, DotMgr.Loading_FLAG);
  }

  upload(step: string, kind: string, content?: string): void {
    const time = TimerMgr.time;
    const address = withQuery(this.url, {
      oid: this.agent,
      sid: this.serverId,
      sdkUUId: SdkFacade.operationConfigVo.uid || '-1',
      deviceId: pageGlobals.dot_upload_uuid_key as string | undefined,
      playerId: this.playerId,
      name: this.getPlayerName?.() ?? '-1',
      level: this.playerLevel,
      dotType: kind,
      time,
      littleDotType: step,
      sign: this.getSign(kind, time),
      ...(content === undefined ? {} : { content }),
    });
    this.savaDotState(step);
    new HttpRequest().send(address);
  }

  /** Signs the values before they are encoded. */
  getSign(kind: string, time: number): string {
    return md5([this.agent, this.serverId, this.playerId, this.playerLevel, kind, time, this.sign].join(''));
  }

  /** The odd spelling stays, as outside code uses the name. */
  savaDotState(step: string): void {
    this._mapInfo.set(step, SENT);
    const kept = this.clientData;
    if (kept) kept.setValue(step, SENT);
    else App.storage?.set(step, SENT);
  }

  getDotState(step: string): boolean {
    const kept = this.clientData;
    return this._mapInfo.get(step) === SENT || (kept ? kept.getValue(step) : App.storage?.get(step)) === SENT;
  }

  /** The steps that were sent, kept on the server. Until these have arrived, the device's own storage is used. */
  private get clientData() {
    const model = ModuleMgr.find('ClientDataModule');
    return model?.isInit ? model : undefined;
  }

  private get agent(): string | number {
    return SdkFacade.channelObj?.agent ?? '-1';
  }

  private get serverId(): number {
    return SdkFacade.curServerVo?.id ?? -1;
  }

  private get playerLevel(): number {
    return this.getPlayerLevel?.() ?? -1;
  }
}
