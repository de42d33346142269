import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { FeatureEntries } from '#main/FeatureEntries';
import { captionOf } from '#main/opening/UiSettings';
import { CorpsNoticeConfigLO } from '#tables/guild/CorpsNoticeConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsPermissionType } from '../CorpsPermissionType';
import { CorpsBusinessModule } from '../treasure/CorpsBusinessModule';
import type { GatherNotice } from '../treasure/records';

declare module '#main/FeatureEntry' {
  interface Registries {
    /** The activities to which officers call their guild, by their UI ids. */
    guildCalls: CorpsNoticeMgr;
  }
}

/** How an activity stands to calls. Server milliseconds; 0 is never. */
export interface Gathering {
  /** A call may be sent now. */
  isDue: boolean;
  /** When `isDue` may change next. */
  changeTime: number;
  /** The next phase: officers may call again then, however short ago the last call was. */
  coolEndTime: number;
  /** Until when a call is worth following. */
  endTime: number;
}

export interface GatherPlace {
  /** `beforeMs`: how long before it begins the guild may be called. */
  gathering(beforeMs: number): Gathering;
  models: readonly Listener[];
}

/** A call that a member sees. */
export interface CorpsNoticeVo extends GatherNotice {
  name: string;
  endTime: number;
}

const NEVER: Gathering = { isDue: false, changeTime: 0, coolEndTime: 0, endTime: 0 };

/** The calls that officers send to their guild, and those that the player has received. */
@SingletonM
export class CorpsNoticeMgr extends Listener {
  declare static readonly ins: CorpsNoticeMgr;
  /** The player has received a call. */
  static readonly CORP_NOTICE_UPDATE = 'CORP_NOTICE_UPDATE';
  /** What the player may call to, or when, may have changed. */
  static readonly CORP_NOTICE_COOL_TIME_UPDATE = 'CORP_NOTICE_COOL_TIME_UPDATE';

  private readonly places = new Map<string, GatherPlace>();
  /** One of each kind, the newest last. */
  private received: GatherNotice[] = [];
  private shown: CorpsNoticeVo | undefined;
  private readonly muted = new Set<string>();

  constructor() {
    super();
    FeatureEntries.run('guildCalls', this);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, this.dropNotices);
  }

  reg(kind: string, place: GatherPlace): void {
    this.places.set(kind, place);
    for (const model of place.models) this.regViewFun(model, Listener.ANY_CHANGE, this.tellCallers);
  }

  /** Whether the player may call the guild to this activity now, perhaps after a pause. */
  btnIsShow(kind: string): boolean {
    return CorpsHelper.hasPermissions(CorpsPermissionType.NOTICE) && this.gatheringOf(kind).isDue;
  }

  /** When `btnIsShow` may change next; 0 for players who never may. */
  noticeRefreshStateTime(kind: string): number {
    return CorpsHelper.hasPermissions(CorpsPermissionType.NOTICE) ? this.gatheringOf(kind).changeTime : 0;
  }

  /** Until when the player has to wait with the next call. */
  coolTime(kind: string): number {
    return CorpsBusinessModule.ins.noticeTime[kind] ?? 0;
  }

  updateCorpsNotice(kind: string, sentAt: number): void {
    const { coolEndTime } = this.gatheringOf(kind);
    const coolTime = sentAt + (CorpsNoticeConfigLO.get(kind)?.coolTime ?? 0) * 1000;
    const isCutShort = coolEndTime > sentAt && coolEndTime <= coolTime;
    CorpsBusinessModule.ins.noticeTime[kind] = isCutShort ? coolEndTime : coolTime;
    this.tellCallers();
  }

  pushPushCorpsNotice(notice: GatherNotice): void {
    if (this.muted.has(notice.type) || !CorpsNoticeConfigLO.has(notice.type)) return;
    this.received = [...this.received.filter(({ type }) => type !== notice.type), notice];
    this.updateModel(CorpsNoticeMgr.CORP_NOTICE_UPDATE);
  }

  /** What the main scene shows now. Calls wait while the player is elsewhere. */
  nowCorpsNotice(): CorpsNoticeVo | undefined {
    if (this.shown && this.shown.endTime > TimerMgr.time) return this.shown;
    this.shown = undefined;
    if (!CorpsModule.ins.hasCrops || !this.isInMainAndNotPopUp) return undefined;
    while (!this.shown && this.received.length > 0) this.shown = this.shownOf(this.received.pop() as GatherNotice);
    return this.shown;
  }

  /** Whether the player looks at the main scene, and nothing lies over it. */
  get isInMainAndNotPopUp(): boolean {
    return MainUIMgr.ins.isInMain() && !App.gui.hasOpenUI();
  }

  isGouState(kind: string): boolean {
    return this.muted.has(kind);
  }

  /** Mutes the calls of a kind, or lets them in again. Kept until the client is started again. */
  setGouState(kind: string, isMuted: boolean): void {
    if (isMuted) this.muted.add(kind);
    else this.muted.delete(kind);
  }

  private tellCallers(): void {
    this.updateModel(CorpsNoticeMgr.CORP_NOTICE_COOL_TIME_UPDATE);
  }

  private shownOf(notice: GatherNotice): CorpsNoticeVo | undefined {
    const { type, startTime } = notice;
    const { isDue, endTime } = this.gatheringOf(type);
    if (this.muted.has(type) || (startTime <= TimerMgr.time && !isDue)) return undefined;
    const longest = TimerMgr.time + (CorpsNoticeConfigLO.get(type)?.showCoolTime ?? 0) * 1000;
    const row = UiSettingLO.get(type);
    return { ...notice, name: row ? captionOf(row) : '', endTime: endTime ? Math.min(endTime, longest) : longest };
  }

  private gatheringOf(kind: string): Gathering {
    const beforeMs = (CorpsNoticeConfigLO.get(kind)?.startBeforeTime ?? 0) * 1000;
    return this.places.get(kind)?.gathering(beforeMs) ?? NEVER;
  }

  private dropNotices(): void {
    this.received = [];
    this.shown = undefined;
    this.updateModel(CorpsNoticeMgr.CORP_NOTICE_UPDATE);
  }
}
