import { pageGlobals } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { DAY_MS } from '#framework/core/durations';
import { hostSources } from '#framework/core/hostSources';
import { Listener } from '#framework/core/Listener';
import { SdkFacade } from '../channel/SdkFacade';
import type {
  LoginRecordVo,
  ServerListContent,
  ServerState,
  ServerVo,
  UpdateNoticeVo,
} from '../channel/ServerListContent';
import { ChooseServerMsg, SELECTED_SERVER_KEY } from './ChooseServerMsg';

const RECENT = '最近登录';
const UNKNOWN = '未知';
const OPEN_STATES: (ServerState | undefined)[] = ['RECOMMEND', 'CONGEST', 'NORMAL'];
const CLOSED_STATES: (ServerState | undefined)[] = ['CLOSE_REGISTER', 'CLOSE'];

/** Servers with a larger `sort` come first, or with a larger id where one has no `sort`. */
const byRank = (a: ServerVo, b: ServerVo) => (a.sort && b.sort ? b.sort - a.sort : b.id - a.id);

/** The servers by id and by area, the player's roles on them, the notices, and the server offered first. */
export class ServerListModel extends Listener {
  _vo: ServerListContent | null = null;
  private readonly _serverMap = new Map<number, ServerVo>();
  private readonly _recordMap = new Map<number, LoginRecordVo>();
  private readonly _serverGroupMap = new Map<string, ServerVo[]>();
  private _serverArenaNameList: string[] = [];
  private _selectServer: ServerVo | null = null;
  private _lastLoginServer: ServerVo | null = null;
  /** Stands for every server that the list lacks. It has the name of the server asked for last. */
  private readonly _emptyVo = { arenaName: UNKNOWN, name: UNKNOWN } as ServerVo;

  get vo(): ServerListContent | null {
    return this._vo;
  }

  get isEmpty(): boolean {
    return !this._vo?.servers?.length;
  }

  get updateNotices(): UpdateNoticeVo[] {
    return this._vo?.updateNotices ?? [];
  }

  get serverArenaNameList(): string[] {
    return this._serverArenaNameList;
  }

  get lastArenaName(): string | undefined {
    return this._serverArenaNameList[0];
  }

  /** The server that the player's records or the last choice name; null for a new player. */
  get lastLoginServer(): ServerVo | null {
    return this._lastLoginServer;
  }

  get selectServer(): ServerVo | null {
    return this._selectServer;
  }

  set selectServer(server: ServerVo | null) {
    this._selectServer = server;
    SdkFacade.curServerVo = server;
  }

  /** Takes a new list in and chooses the server offered first. */
  initData(content: ServerListContent): void {
    // The list itself isn't changed, as the channel may hand it over again.
    this._vo = {
      ...content,
      ipAddress: content.ipAddress?.split('.')[1] || UNKNOWN,
      updateNotices: activeNotices(content.updateNotices),
    };
    if (content.pushClientUpdate === true) (pageGlobals.miniGameUpdateFunc as (() => void) | undefined)?.();
    SdkFacade.operationConfigVo.channelId = content.channelId ?? '';
    this.initServerData(content.servers, content.records);
    this.initDefaultSelectServer();
  }

  /** False when the server can't be entered. The player has been told why. */
  setSelectServer(server: ServerVo | null | undefined): boolean {
    if (!server) return false;
    if (server.states === 'CLOSE') {
      App.tips.toast('服务器已关闭');
      return false;
    }
    if (server.states === 'MAINTENANCE') {
      App.tips.toast('服务器维护中,敬请留意公告');
      return false;
    }
    this.selectServer = server;
    this.updateModel(ChooseServerMsg.CHOOSE_SERVER_CHANGE);
    return true;
  }

  /** The server with this id. For one that the list lacks, a record that only has a name. */
  getServerVoById(id: number): ServerVo {
    const server = this._serverMap.get(Number(id));
    if (server) return server;
    this._emptyVo.name = `s.${id}`;
    return this._emptyVo;
  }

  /** Finds a server by the text "<agent>_<server id>". */
  getServerVoByAgentId(text: string): ServerVo | undefined {
    return text ? this.getServerVoById(Number(text.split('_')[1])) : undefined;
  }

  getServerVoByArenaName(name: string): ServerVo[] | undefined {
    return this._serverGroupMap.get(name);
  }

  getRecordVoById(serverId: number): LoginRecordVo | undefined {
    return this._recordMap.get(serverId);
  }

  /** Chooses the server of an earlier list again in this one, unless it has been closed meanwhile. */
  protected selectAgain(server: ServerVo | null): void {
    const again = server && this._serverMap.get(server.id);
    if (again && !isShut(again)) this.selectServer = again;
  }

  private initServerData(servers?: ServerVo[], records?: LoginRecordVo[] | null): void {
    if (!servers) return;
    servers.sort(byRank);
    this._serverMap.clear();
    this._recordMap.clear();
    this._serverGroupMap.clear();
    for (const server of servers) {
      this._serverMap.set(server.id, server);
      if (isHidden(server)) continue;
      const group = this._serverGroupMap.get(server.arenaName);
      if (group) group.push(server);
      else this._serverGroupMap.set(server.arenaName, [server]);
    }
    const rankOf = ([, [first]]: [string, ServerVo[]]) => first?.sort || first?.id || 0;
    const areas = [...this._serverGroupMap].sort((a, b) => rankOf(b) - rankOf(a));
    this._serverArenaNameList = areas.map(([name]) => name);
    if (records?.length) this.initRecords(records);
  }

  private initRecords(records: LoginRecordVo[]): void {
    records.sort((a, b) => b.loginTime - a.loginTime);
    for (const record of records) this._recordMap.set(record.serverId, record);
    this._serverArenaNameList.unshift(RECENT);
    this._serverGroupMap.set(
      RECENT,
      records.map(({ serverId }) => this.getServerVoById(serverId)),
    );
  }

  private initDefaultSelectServer(): void {
    this._lastLoginServer = null;
    const known = this.recordedServerId() || Number(App.storage.get(SELECTED_SERVER_KEY, '', false)) || 0;
    if (known) this._lastLoginServer = this.getServerVoById(known);
    const servers = this._vo?.servers ?? [];
    const firstArea = this._serverGroupMap.get(this._serverArenaNameList[0] ?? '');
    const chosen =
      this._lastLoginServer ?? servers.find(({ states }) => OPEN_STATES.includes(states)) ?? firstArea?.[0];
    this.selectServer = chosen && !isShut(chosen) ? chosen : null;
  }

  /** The server of the newest role. If the operator has set limits, only paying or recent players' roles count. */
  private recordedServerId(): number | undefined {
    const limits = this._vo?.autoEntryNewServerInfo;
    if (!limits) return this._vo?.records?.[0]?.serverId;
    const now = hostSources.now();
    return this._vo?.records?.find(
      ({ chargeMoney, loginTime }) =>
        chargeMoney >= limits.chargeMoney || (now - loginTime) / DAY_MS < limits.outlineDays,
    )?.serverId;
  }
}

function isShut({ states }: ServerVo): boolean {
  return states === 'CLOSE' || states === 'MAINTENANCE';
}

/** Whether the server takes no new roles, or took none before its maintenance. */
function isHidden({ states, preState }: ServerVo): boolean {
  return CLOSED_STATES.includes(states) || (states === 'MAINTENANCE' && CLOSED_STATES.includes(preState));
}

function activeNotices(notices: UpdateNoticeVo[] | null | undefined): UpdateNoticeVo[] {
  const now = hostSources.now();
  return (notices ?? []).filter(({ start, end }) => (!start || now > start) && (!end || now < end));
}
