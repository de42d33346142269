import { App } from '#framework/App';
import { BaseModule } from '#framework/BaseModule';
import { DateUtil } from '#framework/DateUtil';
import { MVCRegister, RegGlobalM } from '#framework/decorators';
import { PlatformInfo } from '#framework/PlatformInfo';
import { StringUtil } from '#framework/StringUtil';
import { TimerMgr } from '#framework/TimerMgr';
import { PlayerModuleIdx } from '#net/protocol/PlayerModuleIdx';
import { ChatBubbleConfigLO } from '#tables/ChatBubbleConfigLO';
import { IconConfigLO } from '#tables/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/IconOutLineConfigLO';
import { LevelSettingLO } from '#tables/LevelSettingLO';
import { PlayerConfigValueLO } from '#tables/PlayerConfigValueLO';
import { PlayerRoleConfigLO } from '#tables/PlayerRoleConfigLO';
import { PlayerRoleSuitLevelConfigLO } from '#tables/PlayerRoleSuitLevelConfigLO';
import { AttributeMgr } from '../attribute/AttributeMgr';
import { AttrSourceType } from '../attribute/AttrSourceType';
import type { AttrValue } from '../attribute/AttrValue';
import { ConditionMgr } from '../condition/ConditionMgr';
import { lateModel } from '../lateModel';
import { openView } from '../openView';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';
import { DressKind } from './DressKind';
import { DressRedPoints } from './DressRedPoints';
import { PlayerAttributes } from './PlayerAttributes';
import { PlayerHooks } from './PlayerHooks';
import { PlayerMsg } from './PlayerMsg';
import { PlayerNetCmd } from './PlayerNetCmd';
import { completeLoginInfo, type Expiries, type PlayerLoginInfo, type PlayerRecord } from './PlayerRecord';
import { PlayerRoleConfig } from './PlayerRoleConfig';
import { RoleUnlockMgr } from './RoleUnlockMgr';
import { serverNumber } from './serverNumber';

declare module '#framework/Modules' {
  interface Modules {
    PlayerModule: PlayerModule;
  }
}

type RoleRow = NonNullable<ReturnType<typeof PlayerRoleConfigLO.get>>;
type OwnedMap = 'icons' | 'iconsOutLines' | 'titles' | 'chatBubbles';

interface ExpInfo {
  level: number;
  exp: number;
  oldLevel: number;
}

const FOR_EVER = -1;

const MAP_OF_TYPE: Readonly<Record<string, OwnedMap>> = {
  [RewardType.ICON.name]: 'icons',
  [RewardType.ICON_OUTLINE.name]: 'iconsOutLines',
  [RewardType.TITLE.name]: 'titles',
  [RewardType.CHAT_BUBBLE.name]: 'chatBubbles',
};
const MAP_OF_KIND: Readonly<Record<string, OwnedMap>> = {
  [DressKind.OUTLINE]: 'iconsOutLines',
  [DressKind.TITLE]: 'titles',
  [DressKind.BUBBLE]: 'chatBubbles',
};

/** The player's own record: who they are, how strong, and what they own and wear. */
@RegGlobalM('PlayerModule')
@MVCRegister('PlayerModule')
export class PlayerModule extends BaseModule {
  declare static readonly ins: PlayerModule;
  static override readonly moduleId = PlayerModuleIdx.MODULE;

  /** True once the login data is here; before that there is no player id. */
  initFinshed = false;
  expInfo: ExpInfo | undefined;
  /** Server milliseconds; unset until the player renames in this run. */
  renameTime: number | undefined;
  private info: PlayerLoginInfo = completeLoginInfo(undefined);
  private expiryCountdown = 0;
  private readonly attributes = new PlayerAttributes(this);
  private readonly redPoints = new DressRedPoints();

  override onInit(info?: Partial<PlayerLoginInfo>): void {
    if (!info?.playerVo) App.log.error('PlayerModule: the login data has no player record');
    this.info = completeLoginInfo(info);
    App.storage?.setUser(String(this.id));
    this.redPoints.forget();
    this.attributes.levelChanged();
    this.checkBoundaryRoleInfo();
    this.initFinshed = true;
    this.checkExpireTime();
  }

  override onEnterGame(): void {
    const pets = lateModel<BaseModule>('PetModule') as BaseModule | undefined;
    if (pets) this.regViewFun(pets, 'ADD_PET', this.checkBoundaryRoleInfo);
    RoleUnlockMgr.ins.init(this);
    this.redPoints.refresh();
  }

  get vo(): PlayerRecord {
    return this.info.playerVo;
  }

  get playerLoginInfo(): PlayerLoginInfo {
    return this.info;
  }

  get id(): number | string {
    return this.vo.id;
  }

  get shortId(): number {
    return this.vo.shortId;
  }

  get name(): string {
    return this.vo.name;
  }

  get level(): number {
    return this.vo.level;
  }

  get playerExp(): number {
    return this.vo.exp;
  }

  get exe(): number {
    return this.vo.exp;
  }

  get fight(): number {
    return this.vo.fight;
  }

  get block(): boolean {
    return this.vo.block;
  }

  get job(): number {
    return this.vo.job;
  }

  get icon(): number {
    return this.vo.icon;
  }

  get iconOutLine(): number {
    return this.vo.iconOutLine;
  }

  get chatBubble(): number {
    return this.vo.chatBubble;
  }

  get renameNum(): number {
    return this.info.renameNum;
  }

  get hadRoles(): number[] {
    return this.info.hadRoles;
  }

  get icons(): Expiries {
    return this.vo.icons;
  }

  get iconsOutLines(): Expiries {
    return this.vo.iconsOutLines;
  }

  get titles(): Expiries {
    return this.vo.titles;
  }

  get chatBubbles(): Expiries {
    return this.vo.chatBubbles;
  }

  get curLO() {
    return LevelSettingLO.get(this.level);
  }

  /** Whether the player owns the head, title, outline, bubble or figure. What is worn is owned. */
  hasRole(id: number, kind: DressKind): boolean {
    if (kind === DressKind.ROLE) return this.hadRoles.includes(id);
    if (kind === DressKind.ICON) {
      const row = IconConfigLO.get(id);
      if (!row) return false;
      return row.init ? this.icons[id] === FOR_EVER : ConditionMgr.checkCondition(row.condition);
    }
    if (kind === DressKind.OUTLINE && id === this.iconOutLine) return true;
    if (kind === DressKind.BUBBLE && id === this.chatBubble) return true;
    const map = MAP_OF_KIND[kind];
    return !!map && isOwned(this.vo[map][id]);
  }

  usingRoleImage(roleId: number): boolean {
    return this.vo.role === roleId;
  }

  /** Until when the title is owned; 0 when it is not. */
  hasTitleTime(titleId: number): number {
    const expiry = this.titles[titleId];
    return isOwned(expiry) ? (expiry as number) : 0;
  }

  upRenameTime(): void {
    const days = (PlayerConfigValueLO.RESET_NAME_CD_TIME ?? 0) / 24;
    this.renameTime = TimerMgr.time + DateUtil.ONE_DAY * days;
  }

  resetPlayerVo({ name, role }: { name: string; role: number }): void {
    this.vo.name = name;
    this.vo.role = role;
  }

  resetBlockState(isBlocked: boolean): void {
    this.vo.block = isBlocked;
  }

  /** Skeleton of the figure shown. */
  getPlayerModelURL(): string | undefined {
    return PlayerRoleConfig.get(this.vo.role)?.roleLo?.URL;
  }

  static getPlayerSever(id: number | string): number {
    return serverNumber(id);
  }

  /** The name of the server that a player's or guild's id belongs to. */
  serverName(id: number | string | undefined, format?: string): string {
    const unknown = PlayerConfigValueLO.TEMP_SERVER_NAME ?? '';
    // A text of zero says no more than none.
    if (!id || !Number(id) || Number(id) === -1) return unknown;
    const pattern = format || '【$1】';
    if (typeof id === 'number') return StringUtil.formatStr(pattern, unknown);
    const number = serverNumber(id);
    const server = PlayerHooks.serverOf?.(number);
    return server ? StringUtil.formatStr(pattern, server.name) : String(number);
  }

  /** The server's word on level and experience. */
  updateLevelAndExp(level: number, exp: number): void {
    const hasRisen = this.setLevel(level, exp);
    if (hasRisen) lateModel<{ checkBoundaryAttr(): void }>('BoundaryModule')?.checkBoundaryAttr?.();
    this.announceExp(hasRisen);
  }

  updateFight(fight: number): void {
    this.vo.fight = fight;
    if (fight > this.vo.topFight) this.vo.topFight = fight;
    this.updateModel(PlayerMsg.PLAYER_FIGHT_CHANGE);
  }

  writeReward(record: RewardRecord): void {
    if (record.type === RewardType.EXP.name) {
      if (record.contents) this.applyExp(record.contents as ExpInfo);
      return;
    }
    const map = MAP_OF_TYPE[record.type];
    if (map) {
      const isNew = !isOwned(this.vo[map][record.code]);
      this.vo[map][record.code] = (record.contents as Expiries | undefined)?.[record.code] ?? FOR_EVER;
      if (isNew) this.setDressRedPointInfo(record.type, record.code);
      this.checkExpireTime();
      this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
    }
    this.checkDressAttr();
  }

  writeCost({ type, code }: RewardRecord): void {
    const map = MAP_OF_TYPE[type];
    if (map) delete this.vo[map][code];
  }

  /** A figure has become the player's. */
  onUnlockRole(roleId: number, showWindow = true): void {
    // The purchase's reply and the unlocking condition may both report it.
    if (this.hadRoles.includes(roleId)) return;
    this.hadRoles.push(roleId);
    this.vo.charmValue += PlayerRoleConfigLO.get(roleId)?.charmValue ?? 0;
    if (showWindow) openView('RoleUnlockWin', roleId);
    lateModel<{ syncLineupRole(): void }>('LineupMgr')?.syncLineupRole?.();
    this.updateRoleIcon(roleId);
    this.checkDressAttr();
    this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
  }

  onChangeRole(roleId: number): void {
    this.vo.role = roleId;
    this.attributes.dressChanged();
    this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
  }

  /** The head that comes with a figure stays for ever. */
  updateRoleIcon(roleId: number): void {
    const row = PlayerRoleConfigLO.get(roleId);
    if (row) this.icons[row.baseIcon] = FOR_EVER;
  }

  /** Marks all that comes with the owned figures, and the first outline and bubble. */
  checkBoundaryRoleInfo(): void {
    for (const roleId of this.hadRoles) this.updateRoleIcon(roleId);
    const outline = IconOutLineConfigLO.getAll().find((row) => row.init);
    const bubble = ChatBubbleConfigLO.getAll().find((row) => row.init);
    if (outline) this.iconsOutLines[outline.id] = FOR_EVER;
    if (bubble) this.chatBubbles[bubble.id] = FOR_EVER;
    this.attributes.dressChanged();
  }

  getAttr(): AttrValue[] {
    return this.attributes.get();
  }

  getDressAttr(): AttrValue[] {
    return this.attributes.getDress();
  }

  checkDressAttr(): void {
    this.attributes.dressChanged();
    AttributeMgr.ins.check(AttrSourceType.PLAYER);
  }

  setDressRedPointInfo(type: string, id: number): void {
    this.redPoints.add(type, id);
  }

  clearDressRedPointInfo(type: string): void {
    this.redPoints.clear(type);
  }

  hasDressRedPointInfo(type: string): boolean {
    return this.redPoints.has(type);
  }

  /** The figure can be bought, or its suit can be raised. */
  checkRoleRedPoint(row: RoleRow): boolean {
    if (!this.hadRoles.includes(row.id)) return row.costItems?.isEnough() ?? false;
    return PlayerRoleSuitLevelConfigLO.getMultiOne(['suitId'], [row.id])?.costs?.isEnough() ?? false;
  }

  /** The profile of another player; the promise stays open when the server refuses. */
  viewOther(playerId: number | string): Promise<unknown> {
    return new Promise((resolve) => PlayerNetCmd.ins.viewOther(playerId, resolve));
  }

  private applyExp(info: ExpInfo): void {
    this.expInfo = info;
    const { level, exp } = this.vo;
    // Replies may overtake each other.
    if (info.level < level || (info.level === level && info.exp < exp)) return;
    this.announceExp(this.setLevel(info.level, info.exp));
  }

  private setLevel(level: number, exp: number): boolean {
    const hasRisen = level > this.vo.level;
    this.vo.level = level;
    this.vo.exp = exp;
    if (hasRisen) this.attributes.levelChanged();
    return hasRisen;
  }

  private announceExp(hasRisen: boolean): void {
    if (hasRisen) {
      PlayerHooks.reportLevel?.();
      this.updateModel(PlayerMsg.PLAYER_LEVEL_CHANGE);
      AttributeMgr.ins.check(AttrSourceType.PLAYER);
    }
    this.updateModel(PlayerMsg.PLAYER_EXP_CHANGE);
  }

  /** Waits for the next dress item to expire. */
  private checkExpireTime(): void {
    TimerMgr.removeTimeById(this.expiryCountdown);
    const now = TimerMgr.time;
    const ends = Object.values(MAP_OF_TYPE)
      .flatMap((map) => Object.values(this.vo[map]))
      .filter((expiry) => expiry > now);
    if (ends.length === 0) return;
    const next = Math.min(...ends);
    if (PlatformInfo.isDebug) App.log.log(`获取的最近过期时间${new Date(next)}-- 当前时间${new Date(now)}`);
    this.expiryCountdown = TimerMgr.setCountdown(next - now, () => this.onExpired());
  }

  private onExpired(): void {
    this.checkExpireTime();
    this.takeOffExpiredTitle();
    this.checkDressAttr();
  }

  private takeOffExpiredTitle(): void {
    const { title } = this.vo;
    if (!title || this.hasTitleTime(title) !== 0) return;
    this.vo.title = null;
    this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
  }
}

function isOwned(expiry: number | undefined): boolean {
  return !!expiry && (expiry < 0 || expiry > TimerMgr.time);
}
