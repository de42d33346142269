import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import type { CostSO } from '#model/reward/CostSO';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { TowerSweepConfigLO } from '#tables/tower/TowerSweepConfigLO';
import { TowerValueConfigLO } from '#tables/tower/TowerValueConfigLO';
import type { Floor } from './floors';
import type { TowerModule } from './TowerModule';
import { TowerMsg } from './TowerMsg';

/** The reward of the highest floor of yesterday: free claims first, then the ordinary ones at rising prices. */
export class TowerDaily {
  constructor(private readonly tower: TowerModule) {}

  /** Yesterday's highest floor, whose reward can be claimed. */
  get preHighestLevelLo(): Floor | undefined {
    return TowerLevelConfigLO.get(this.tower.info?.preHighestLevelId ?? 0);
  }

  get isUnlocked(): boolean {
    return ConditionMgr.checkCondition(TowerValueConfigLO.DAILY_REW_CONDITION_ID);
  }

  /** The free claims that the privilege grants, without those already used. */
  getPrivilegeFreeTimes(): number {
    return this.granted - this.usedGrants;
  }

  get isUsedUp(): boolean {
    return this.ordinaryTimes + this.usedGrants >= TowerValueConfigLO.DAILY_SWEEP_TIMES + this.granted;
  }

  /** The price of the next ordinary claim; none when that is free. The last price holds for all further ones. */
  getSweepCost(): CostSO | undefined {
    const row = TowerSweepConfigLO.get(this.ordinaryTimes + 1) ?? TowerSweepConfigLO.getLast();
    return row?.sweepCost?.item1st;
  }

  get dailyRed(): boolean {
    return !!this.preHighestLevelLo && (this.getPrivilegeFreeTimes() > 0 || (!this.isUsedUp && !this.getSweepCost()));
  }

  private get granted(): number {
    return PrivilegeMgr.getValue(PrivilegeType.TOWER_FREE_SWEEP);
  }

  private get usedGrants(): number {
    return this.tower.info?.playBuffSweepTimes ?? 0;
  }

  private get ordinaryTimes(): number {
    return this.tower.info?.dailySweepTimes ?? 0;
  }

  noteClaim(): void {
    const { info } = this.tower;
    if (!info) return;
    if (this.getPrivilegeFreeTimes() > 0) info.playBuffSweepTimes = this.usedGrants + 1;
    else info.dailySweepTimes = this.ordinaryTimes + 1;
    this.tower.updateModel(TowerMsg.TOWER_SWEEP);
  }

  beginDay(): void {
    const { info } = this.tower;
    if (info) Object.assign(info, { preHighestLevelId: info.levelId, dailySweepTimes: 0, playBuffSweepTimes: 0 });
    this.tower.updateModel(TowerMsg.TOWER_SWEEP);
  }
}
