import { BaseModule } from '#framework/modules/BaseModule';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';
import { completeLoginInfo, type Expiries, type PlayerLoginInfo, type PlayerRecord } from './PlayerRecord';
import { PlayerRoleConfig } from './PlayerRoleConfig';

/** The player's record, with getters by the names that other code uses. */
export abstract class PlayerRecordModel extends BaseModule {
  /** Server time of the last renaming in this run, in milliseconds. */
  renameTime: number | undefined;
  protected info: PlayerLoginInfo = completeLoginInfo(undefined);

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

  /** The skeleton of the player's figure. */
  getPlayerModelURL(): string | undefined {
    return PlayerRoleConfig.get(this.vo.role)?.roleLo?.URL;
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
}
