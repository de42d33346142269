import { App } from '#framework/App';
import { MVCRegister, RegGlobalM } from '#framework/decorators';
import { PlayerModuleIdx } from '#net/protocol/PlayerModuleIdx';
import { AttributeMgr } from '../attribute/AttributeMgr';
import { AttrSourceType } from '../attribute/AttrSourceType';
import { lateModel } from '../lateModel';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';
import type { OtherPlayerInfo } from './OtherPlayerInfo';
import { PlayerMsg } from './PlayerMsg';
import { PlayerNetCmd } from './PlayerNetCmd';
import { completeLoginInfo, type PlayerLoginInfo } from './PlayerRecord';
import { PlayerWardrobe } from './PlayerWardrobe';
import { RoleUnlockMgr } from './RoleUnlockMgr';
import { serverName, serverNumber } from './serverName';

declare module '#framework/modules/Modules' {
  interface Modules {
    PlayerModule: PlayerModule;
  }
}

interface ExpInfo {
  level: number;
  exp: number;
  oldLevel: number;
}

/** The player: who they are, how strong, and what they own and wear. */
@RegGlobalM('PlayerModule')
@MVCRegister('PlayerModule')
export class PlayerModule extends PlayerWardrobe {
  declare static readonly ins: PlayerModule;
  static override readonly moduleId = PlayerModuleIdx.MODULE;

  /** True from the login data on. Before that there is no player id. */
  initFinshed = false;
  expInfo: ExpInfo | undefined;

  override onInit(info?: Partial<PlayerLoginInfo>): void {
    if (!info?.playerVo) App.log.error('PlayerModule: the login data has no player record');
    const before = this.initFinshed ? this.vo : undefined;
    this.info = completeLoginInfo(info);
    App.storage?.setUser(String(this.id));
    this.redPoints.forget();
    this.attributes.levelChanged();
    this.checkBoundaryRoleInfo();
    this.initFinshed = true;
    this.checkExpireTime();
    this.takeOffExpiredTitle();
    if (before?.id === this.id) this.tellAgain(before.level);
  }

  override onEnterGame(): void {
    const pets = lateModel('PetModule');
    if (pets) this.regViewFun(pets, 'ADD_PET', this.checkBoundaryRoleInfo);
    RoleUnlockMgr.ins.init(this);
    this.redPoints.refresh();
  }

  static getPlayerSever(id: number | string): number {
    return serverNumber(id);
  }

  /** The name of the server that a player's or guild's id belongs to. */
  serverName(id: number | string | undefined, format?: string): string {
    return serverName(id, format);
  }

  /** Takes the level and experience that the server has sent. */
  updateLevelAndExp(level: number, exp: number): void {
    const hasRisen = this.setLevel(level, exp);
    if (hasRisen) lateModel('BoundaryModule')?.checkBoundaryAttr();
    this.announceExp(hasRisen);
  }

  updateFight(fight: number): void {
    this.vo.fight = fight;
    if (fight > this.vo.topFight) this.vo.topFight = fight;
    this.updateModel(PlayerMsg.PLAYER_FIGHT_CHANGE);
  }

  override writeReward(record: RewardRecord): void {
    if (record.type !== RewardType.EXP.name) super.writeReward(record);
    else if (record.contents) this.applyExp(record.contents as ExpInfo);
  }

  /** The profile of another player. The promise never settles when the server refuses. */
  viewOther(playerId: number | string): Promise<OtherPlayerInfo> {
    return new Promise((resolve) => PlayerNetCmd.ins.viewOther(playerId, resolve));
  }

  /** Announces everything after a reconnection, as pushes may have been lost with the line. */
  private tellAgain(oldLevel: number): void {
    if (oldLevel < this.level) this.updateModel(PlayerMsg.PLAYER_LEVEL_CHANGE);
    for (const type of [PlayerMsg.PLAYER_EXP_CHANGE, PlayerMsg.PLAYER_FIGURE_CHANGE, PlayerMsg.PLAYER_NAME_CHANGE]) {
      this.updateModel(type);
    }
  }

  private applyExp(info: ExpInfo): void {
    this.expInfo = info;
    const { level, exp } = this.vo;
    // A reply that was overtaken by a later one is ignored.
    if (info.level < level || (info.level === level && info.exp < exp)) return;
    this.announceExp(this.setLevel(info.level, info.exp));
  }

  private setLevel(level: number, exp = 0): boolean {
    const hasRisen = level > this.vo.level;
    this.vo.level = level;
    this.vo.exp = exp;
    if (hasRisen) this.attributes.levelChanged();
    return hasRisen;
  }

  private announceExp(hasRisen: boolean): void {
    if (hasRisen) {
      lateModel('ChannelBaseModel')?.reportData('REPORT_ROLE_UPLEVEL');
      this.updateModel(PlayerMsg.PLAYER_LEVEL_CHANGE);
      AttributeMgr.ins.check(AttrSourceType.PLAYER);
    }
    this.updateModel(PlayerMsg.PLAYER_EXP_CHANGE);
  }
}
