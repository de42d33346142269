import { CostSOs } from '#model/reward/CostSOs';
import { RewardSO } from '#model/reward/RewardSO';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';
import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';
import { CorpsJobType } from './CorpsJobType';
import { CorpsModule } from './CorpsModule';
import { CorpsPermissionType } from './CorpsPermissionType';
import { seatLevels } from './guildRules';
import type { CorpsMember } from './records';

const ICON_SIZE = 42;

/** What the player may do in the guild, and what its tables say. */
export class CorpsHelper {
  static hasPermissions(permission: CorpsPermissionType): boolean {
    return CorpsJobLimitLO.get(CorpsModule.ins.myJob)?.permissions?.includes(permission) ?? false;
  }

  /** Whether the player may change how the guild takes newcomers. */
  static checkApplyCon(): boolean {
    return (
      CorpsHelper.hasPermissions(CorpsPermissionType.MODIFY_AUTO_APPLY) &&
      CorpsHelper.hasPermissions(CorpsPermissionType.MODIFY_APPLY_LEVEL)
    );
  }

  /** The ranks that can be given to members. */
  static get corpsJobLimitLos() {
    const fixed: readonly string[] = [CorpsJobType.CHIEF.name, CorpsJobType.MEMBER.name];
    return CorpsJobLimitLO.getAll().filter(({ id }) => !fixed.includes(id));
  }

  static jobTypeMemberVos(job: string): CorpsMember[] {
    return CorpsModule.ins.membersArr.filter((member) => member.job === job);
  }

  /** Whether one more member may have the rank now. */
  static checkCanSetJobType(job: string): boolean {
    const row = CorpsHelper.corpsJobLimitLos.find(({ id }) => id === job);
    const nextSeat = row && seatLevels(row)[CorpsHelper.jobTypeMemberVos(job).length];
    return nextSeat !== undefined && nextSeat <= CorpsModule.ins.corpsLv;
  }

  static get foundingCost(): CostSOs | undefined {
    return CostSOs.CreateSOs(settingOf('CORPS:CREATE_CORPS_COST'));
  }

  static get costList(): CostSOs | undefined {
    return CostSOs.CreateSOs(settingOf('CHANGE_NAME_COST'));
  }

  /** The lowest level of a founder. */
  static get createLimitLv(): number {
    return Number(settingOf('CORPS:CREATE_CORPS_PLAYER_LEVEL_LIMIT')) || 1;
  }

  static get contributionIcon(): string {
    return new RewardSO(settingOf('CORPS_DONATE')).parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
  }

  static get activateIcon(): string {
    return settingOf('CORPS_ACTIVATE_ICON') ?? '';
  }
}

function settingOf(key: string): string | undefined {
  return CorpsGlobleSettingLO.get(key)?.content;
}
