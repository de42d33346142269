import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { watchActivities } from '#features/activity/watchActivities';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { NestGiftListConfigLO } from '#tables/gifts/NestGiftListConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { lightFunction } from '#ui/frames/functionRed';
import { NestGiftActivityVoData } from './NestGiftActivityVoData';

/** The groups of gifts, with their red points. */
@SingletonM
export class NestGiftModule extends Listener {
  declare static readonly ins: NestGiftModule;

  private groups: readonly NestGiftActivityVoData[] = [];

  /** Called once the activities of the login are there. */
  init(): void {
    if (this.groups.length === 0) {
      this.groups = NestGiftListConfigLO.getAll().map((row) => new NestGiftActivityVoData(row));
    }
    watchActivities(this, this.update);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivitySingleAdd, this.update);
    for (const { uiid } of this.groups) {
      const id = UiSettingLO.get(uiid)?.conditionID;
      if (id && !ConditionMgr.checkCondition(id)) ConditionMgr.regViewFunByConId(id, this, this.checkRedPoint);
    }
    this.update();
  }

  getAllActivityGroup(): readonly NestGiftActivityVoData[] {
    return this.groups;
  }

  getActivityGroupByUIID(uiId: string): NestGiftActivityVoData | undefined {
    return this.groups.find(({ uiid }) => uiid === uiId);
  }

  checkRedPoint(): void {
    for (const group of this.groups) lightFunction(group.uiid, group.checkRedPoint());
  }

  private update(): void {
    for (const group of this.groups) group.update();
    this.checkRedPoint();
  }
}
