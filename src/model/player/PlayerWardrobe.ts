import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { PlayerRoleSuitLevelConfigLO } from '#tables/player/PlayerRoleSuitLevelConfigLO';
import { AttributeMgr } from '../attribute/AttributeMgr';
import { AttrSourceType } from '../attribute/AttrSourceType';
import type { AttrValue } from '../attribute/AttrValue';
import { ConditionMgr } from '../condition/ConditionMgr';
import { lateModel } from '../lateModel';
import { openView } from '../openView';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';
import { DressRedPoints } from './DressRedPoints';
import { PlayerAttributes } from './PlayerAttributes';
import { PlayerDressType } from './PlayerDressType';
import { PlayerMsg } from './PlayerMsg';
import type { Expiries } from './PlayerRecord';
import { PlayerRecordModel } from './PlayerRecordModel';
import { PlayerRoleConfig } from './PlayerRoleConfig';

type OwnedMap = 'icons' | 'iconsOutLines' | 'titles' | 'chatBubbles';

const FOR_EVER = -1;

const MAP_OF_TYPE: Readonly<Record<string, OwnedMap>> = {
  [RewardType.ICON.name]: 'icons',
  [RewardType.ICON_OUTLINE.name]: 'iconsOutLines',
  [RewardType.TITLE.name]: 'titles',
  [RewardType.CHAT_BUBBLE.name]: 'chatBubbles',
};
const MAP_OF_KIND: Readonly<Record<string, OwnedMap>> = {
  [PlayerDressType.OUTLINE]: 'iconsOutLines',
  [PlayerDressType.TITLE]: 'titles',
  [PlayerDressType.BUBBLE]: 'chatBubbles',
};

/** The figures, heads, frames, bubbles and titles that the player owns and wears, some of them for a time. */
export abstract class PlayerWardrobe extends PlayerRecordModel {
  protected readonly attributes = new PlayerAttributes(this);
  protected readonly redPoints = new DressRedPoints();
  private readonly expiry = new Deadline();
  private takenOff: { title: number; expiry: number } | undefined;

  /** Whether the player owns the portrait, title, frame, bubble or figure. A worn frame or bubble counts as owned. */
  hasRole(id: number, kind: PlayerDressType): boolean {
    if (kind === PlayerDressType.ROLE) return this.hadRoles.includes(id);
    if (kind === PlayerDressType.ICON) {
      const row = IconConfigLO.get(id);
      if (!row) return false;
      return row.init ? this.icons[id] === FOR_EVER : ConditionMgr.checkCondition(row.condition);
    }
    if (kind === PlayerDressType.OUTLINE && id === this.iconOutLine) return true;
    if (kind === PlayerDressType.BUBBLE && id === this.chatBubble) return true;
    const map = MAP_OF_KIND[kind];
    return !!map && isOwned(this.vo[map][id]);
  }

  usingRoleImage(roleId: number): boolean {
    return this.vo.role === roleId;
  }

  /** The time until which the player owns the title; 0 if they don't. */
  hasTitleTime(titleId: number): number {
    const expiry = this.titles[titleId] ?? 0;
    return isOwned(expiry) ? expiry : 0;
  }

  /** Adds a figure that the player has got. */
  onUnlockRole(roleId: number, showWindow = true): void {
    // Both the reply to a purchase and the unlocking condition may report the figure.
    if (this.hadRoles.includes(roleId)) return;
    this.hadRoles.push(roleId);
    this.vo.charmValue += PlayerRoleConfig.get(roleId)?.charmValue ?? 0;
    if (showWindow) openView('RoleUnlockWin', roleId);
    lateModel('LineupMgr')?.syncLineupRole();
    this.updateRoleIcon(roleId);
    this.checkDressAttr();
    this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
  }

  onChangeRole(roleId: number): void {
    this.vo.role = roleId;
    this.checkDressAttr();
    this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
  }

  /** Adds the portrait that comes with a figure. It stays for ever. */
  updateRoleIcon(roleId: number): void {
    const row = PlayerRoleConfig.get(roleId);
    if (row) this.icons[row.baseIcon] = FOR_EVER;
  }

  /** Adds the portraits of all owned figures, and the first frame and bubble, which every player has. */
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

  /** Whether the figure can be bought, or its suit raised. */
  checkRoleRedPoint(row: PlayerRoleConfig): boolean {
    if (!this.hadRoles.includes(row.id)) return row.costItems?.isEnough() ?? false;
    return PlayerRoleSuitLevelConfigLO.getMultiOne(['suitId'], [row.id])?.costs?.isEnough() ?? false;
  }

  writeReward({ type, code, contents }: RewardRecord): void {
    const map = MAP_OF_TYPE[type];
    if (map) {
      const isNew = !isOwned(this.vo[map][code]);
      this.vo[map][code] = (contents as Expiries | undefined)?.[code] ?? FOR_EVER;
      if (isNew) this.setDressRedPointInfo(type, code);
      this.checkExpireTime();
      this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
    }
    this.checkDressAttr();
  }

  writeCost({ type, code }: RewardRecord): void {
    const map = MAP_OF_TYPE[type];
    if (map) delete this.vo[map][code];
  }

  /** Sets the timer for the next dress item that expires. */
  protected checkExpireTime(): void {
    this.expiry.clear();
    TimerMgr.whenSetBack(this.onSetBack);
    const now = TimerMgr.time;
    const ends = Object.values(MAP_OF_TYPE)
      .flatMap((map) => Object.values(this.vo[map]))
      .filter((expiry) => expiry > now);
    if (ends.length === 0) return;
    const next = Math.min(...ends);
    if (PlatformInfo.isDebug) App.log.log(`获取的最近过期时间${new Date(next)}-- 当前时间${new Date(now)}`);
    this.expiry.set(next, this.onExpired);
  }

  private readonly onExpired = (): void => {
    this.checkExpireTime();
    this.takeOffExpiredTitle();
    // Announced even if nothing worn has expired, as an open wardrobe shows everything that is owned.
    this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
    this.checkDressAttr();
  };

  private readonly onSetBack = (): void => {
    const { takenOff } = this;
    // The clock was ahead and is right now: the title has not expired yet, and is put on again.
    if (takenOff && takenOff.expiry > TimerMgr.time) {
      this.vo.title ??= takenOff.title;
      this.takenOff = undefined;
    }
    this.onExpired();
  };

  protected takeOffExpiredTitle(): void {
    const { title } = this.vo;
    if (!title || this.hasTitleTime(title) !== 0) return;
    this.takenOff = { title, expiry: this.titles[title] ?? 0 };
    this.vo.title = null;
    this.updateModel(PlayerMsg.PLAYER_FIGURE_CHANGE);
  }
}

function isOwned(expiry: number | undefined): boolean {
  return !!expiry && (expiry < 0 || expiry > TimerMgr.time);
}
