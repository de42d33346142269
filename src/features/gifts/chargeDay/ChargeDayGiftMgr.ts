import { HangModule } from '#battle/modes/hang/HangModule';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { offered } from '#model/lateModel';
import { ChargeDayGiftBaseConfigLO } from '#tables/gifts/ChargeDayGiftBaseConfigLO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { FIRST_GIFT_SHOWN, FIRST_GIFT_SHOWN_BY_BATTLE, introducedKey } from './clientKeys';
import { type DayPack, FirstGiftParser } from './FirstGiftParser';
import { FirstGiftEnterWin } from './view/FirstGiftEnterWin';

declare module '#model/lateModel' {
  interface Managers {
    ChargeDayGiftMgr: ChargeDayGiftMgr;
  }
}

/** When the first charge offers itself, its red point, and which packs are on sale. */
@offered('ChargeDayGiftMgr')
@SingletonM
export class ChargeDayGiftMgr extends Listener {
  declare static readonly ins: ChargeDayGiftMgr;

  /** Called once the activities of the login are there. */
  init(): void {
    watchActivities(this, this.upDateRed);
    this.upDateRed();
  }

  /** The activity of the first charge, while it is open. */
  get firstCharge(): FirstGiftParser | undefined {
    return this.parserOf(this.curShowFirstLo());
  }

  parserOf(pack: DayPack | undefined): FirstGiftParser | undefined {
    return pack && ActivityModule.ins.getActivityVoById(pack.activityId, FirstGiftParser);
  }

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.CHARGE_DAY_GIFT);
  }

  isShow(): boolean {
    return this.isOpen() && !!this.curShowFirstLo();
  }

  curShowFirstLo(): DayPack | undefined {
    return this.openPacks(true)[0];
  }

  showLimitTimeLos(): DayPack[] {
    return this.openPacks(false);
  }

  isChargedAll(): boolean {
    return this.firstCharge?.isPurchaseAll() ?? true;
  }

  checkLoginOpen(): boolean {
    return !ClientDataModule.ins.getDayValue(FIRST_GIFT_SHOWN);
  }

  UpdateLoginState(): void {
    ClientDataModule.ins.setDayValue(FIRST_GIFT_SHOWN, true);
  }

  /** The pack that a battle may offer, once a day. */
  checkBattleOpen(): DayPack | undefined {
    if (!this.isOpen() || ClientDataModule.ins.getDayValue(FIRST_GIFT_SHOWN_BY_BATTLE)) return undefined;
    return this.openPacks(true).find((pack) => !this.parserOf(pack)?.isBuy());
  }

  UpdateBattleOpen(): void {
    ClientDataModule.ins.setDayValue(FIRST_GIFT_SHOWN_BY_BATTLE, true);
  }

  /** Opens the window once in each run of an activity. */
  FirstOpen(): void {
    const data = ClientDataModule.ins;
    const parser = this.openPacks(true)
      .flatMap((pack) => this.parserOf(pack) ?? [])
      .find(({ activityId, endTime }) => data.getValue(introducedKey(activityId)) !== endTime);
    if (!parser || !this.isOpen()) return;
    FirstGiftEnterWin.openUI();
    data.setValue(introducedKey(parser.activityId), parser.endTime);
  }

  /** Called when the player has risen to a new realm. */
  hangFirstGift(): void {
    if (HangModule.ins.blocksId === HangConfigValueLO.PLOT_POINTID) FirstGiftEnterWin.openUI(null, true);
  }

  upDateRed(): void {
    RedPointMgr.ins.updateRedPoint(RedPointId.CHARGE_DAY_GIFT, this.isOpen() && !!this.firstCharge?.isTotalRedPoint());
  }

  private openPacks(isFirstCharge: boolean): DayPack[] {
    return ChargeDayGiftBaseConfigLO.getAll().filter(
      (pack) => pack.activityDay === isFirstCharge && this.parserOf(pack)?.isOpen(),
    );
  }
}
