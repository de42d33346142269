import { watchActivities } from '#features/activity/watchActivities';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { Listener } from '#framework/core/Listener';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import type { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { LotteryMsg } from '../LotteryMsg';

/** Base of the managers: each stands for the pools behind one UI id, and keeps their red point. */
export abstract class PoolMgr extends Listener {
  protected abstract readonly uiId: UiId;
  protected abstract readonly redId: RedPointId;

  override regView(): void {
    // By name: the model imports the managers, which extend this class.
    const model = ModuleMgr.find('LotteryModule');
    if (model) {
      this.regViewFun(model, [LotteryMsg.LOTTERY_UPDATE, LotteryMsg.LOTTERY_FREE_AMOUNT], this.totalRedPoint);
    }
    this.regViewFun(AdvertisementModule.ins, AdvertisementModule.ADVERTISEMENT_TIMES_UPDATE, this.totalRedPoint);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.totalRedPoint);
    watchActivities(this, this.totalRedPoint);
  }

  /** Called with all new data of the model. */
  initLottery(): void {
    if (!this.isOpen()) ConditionMgr.regViewFunByUiSettingId(this.uiId, this, this.totalRedPoint);
    this.totalRedPoint();
  }

  isOpen(showTips = false): boolean {
    return ConditionMgr.checkConditionByUiId(this.uiId, showTips);
  }

  totalRedPoint(): void {
    RedPointMgr.ins.updateRedPoint(this.redId, this.isOpen() && this.isInviting());
  }

  protected abstract isInviting(): boolean;

  protected isSwitchedOn(key: string): boolean {
    return !!ClientDataModule.ins.getValue(key);
  }

  /** Several views show a switch, and a guide may be waiting for it. */
  protected flipSwitch(key: string): void {
    ClientDataModule.ins.setValue(key, !this.isSwitchedOn(key));
    ModuleMgr.find('LotteryModule')?.updateModel(LotteryMsg.LOTTERY_UPDATE);
    GuideMgr.ins.delayUpDis();
  }
}
