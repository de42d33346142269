// Offered to servers, data and hosts: nothing in the game calls it.

import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { PetLotteryInfoWin } from '#features/lottery/companions/PetLotteryInfoWin';
import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { QualityUtil } from '#model/quality/QualityUtil';
import { SystemMsg } from '#model/system/SystemMsg';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetQualityConfigLO } from '#tables/pet/PetQualityConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import { PetMsg } from '../../PetMsg';
import { PetNetCmd } from '../../PetNetCmd';
import { showBaseAttrs } from '../../view/pieces';
import { PetFloodPreviewWin } from './PetFloodPreviewWin';
import type { PetLotteryModelItem } from './PetLotteryModelItem';
import { PetSummonViewH } from './PetSummonView.h';

const REFILLED_BY = [PetMsg.PET_DATA_INIT, PetMsg.SUMMON_REFRESH_PET, PetMsg.SUMMON_PET_SUCCESS, SystemMsg.ZERO_EVENT];
/** What a player without the privilege is told. */
const PLAIN_TIMES = '20';
/** The places of the paid button and its price, when the free one stands beside them. */
const ASIDE = { buttonX: 147.5, costX: 152 };

/** Three companions on offer, the ways to get three others, and how near the promised ones are. */
@component('PetSummonView')
export class PetSummonView extends PetSummonViewH {
  private selectIndex = 0;
  /** The answer refills the view: if it names no kind either, it must not be asked again. */
  private hasAskedForGod = false;

  override regView(): void {
    this.regViewFun(PetModule.ins, REFILLED_BY, this.onUpdate);
    this.regViewFun(PetModule.ins, PetMsg.SELECT_FLOOD_PET, this.showPromise);
    this.regViewFun(PrivilegeMgr.ins, [PrivilegeMgr.UPDATED, PrivilegeMgr.EXPIRES], this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.refreshBtn, this.refreshPaid);
    this.addClick(this.freeRefreshBtn, this.refreshFree);
    this.addClick(this.previewBtn, () => {
      this.probabilityView.setShow = true;
    });
    this.addClick(this.privilegeBtn, () => MainUIMgr.ins.openFun(UiId.CHARGE_CARD));
    for (const target of [this.petCell, this.emptySelectBox]) this.addClick(target, () => PetFloodPreviewWin.openUI());
    this.probabilityView.setShow = false;
    this.onUpdate();
  }

  onUpdate(): void {
    const entries = PetModule.ins.offer.tempList;
    if (entries.length === 0) {
      App.tips.toast('功能未开启');
      return;
    }
    for (const [index, cell] of this.cells.entries()) {
      const entry = entries[index];
      cell.visible = !!entry;
      if (entry) cell.setData(entry, () => this.inspect(index, entry.petId));
      cell.select = index === this.selectIndex;
    }
    this.showTopAttrs(entries[this.selectIndex]?.petId ?? 0);
    this.showPromise();
    this.showCosts();
  }

  override onHide(): void {
    this.selectIndex = 0;
    this.hasAskedForGod = false;
  }

  getLotteryNode(index: number): PetLotteryModelItem | undefined {
    return this.cells[index];
  }

  checkSelect(index: number): boolean {
    return !!this.cells[index]?.select;
  }

  getLotteryBtn(): Button | undefined {
    return this.cells.find((cell) => cell.select)?.getLotteryBtn();
  }

  private get cells(): PetLotteryModelItem[] {
    return [this.modelOne, this.modelTwo, this.modelThree];
  }

  private get freeTimesLeft(): number {
    return PetValueConfigLO.PET_REFRESH_FREE_TIMES - PetModule.ins.offer.freeRefreshCount;
  }

  private inspect(index: number, kind: number): void {
    this.selectIndex = index;
    PetLotteryInfoWin.openUI(PetBaseConfigLO.get(kind));
  }

  /** Shows the attributes at the kind's highest level. */
  private showTopAttrs(kind: number): void {
    const level = PetHelper.ins.getMaxLevel(kind);
    const types = Object.values(PetHelper.BASE_TYPES);
    const attrs = types.flatMap((type) => PetHelper.ins.getBaseAttr(kind, level, type) ?? []);
    showBaseAttrs(this, AttributeMgr.ins.fixedValue2Obj(attrs));
  }

  private showPromise(): void {
    const { DEFINE_GOD_PET_REWARDS, DEFINE_REFRESH_PET_QUALITY, DEFINE_REFRESH_PET_TIMES } = PetValueConfigLO;
    const { floodPetId, floodTimes } = PetModule.ins.offer;
    const god = PetBaseConfigLO.get(floodPetId);
    this.emptySelectBox.visible = !god;
    this.petCell.setLO(god);
    this.privilegeBtn.visible = !PrivilegeMgr.has(PrivilegeType.PET_REFRESH);
    if (!god) {
      const first = DEFINE_GOD_PET_REWARDS?.[0];
      if (first && !this.hasAskedForGod) void PetNetCmd.ins.selectGodPet(first);
      this.hasAskedForGod = true;
      return;
    }
    this.limitTF.text = `${floodTimes}/${DEFINE_REFRESH_PET_TIMES}`;
    this.floodTimesTF.text = `再刷新出${DEFINE_REFRESH_PET_TIMES - floodTimes}次`;
    this.preNameTF.text = `${PetQualityConfigLO.get(DEFINE_REFRESH_PET_QUALITY)?.name ?? ''}侠客`;
    this.preNameTF.fontColor = QualityUtil.getQuailtyColor(DEFINE_REFRESH_PET_QUALITY);
    this.floodNameTF.text = god.name;
    this.floodNameTF.fontColor = QualityUtil.getQuailtyColor(god.quality);
  }

  private showCosts(): void {
    const isFree = PetModule.ins.canFreeRefresh();
    const limit = PrivilegeMgr.getValue(PrivilegeType.PET_REFRESH);
    this.redPointImg.visible = this.freeRefreshBtn.visible = this.freeRefreshBox.visible = isFree;
    this.freeTimesTF.text = `免费次数：(${this.freeTimesLeft}/${PetValueConfigLO.PET_REFRESH_FREE_TIMES})`;
    this.freeRefreshBtn.gray = this.freeTimesLeft <= 0;
    this.refreshCostBox.setCost(PetValueConfigLO.PET_REFRESH_COST).x = isFree ? ASIDE.costX : 0;
    this.refreshBtn.x = isFree ? ASIDE.buttonX : 0;
    this.timesBox.visible = !SdkFacade.checkFlag(ChannelFlag.SH_ON);
    // A privilege that has just begun may be due already.
    this.timesTF.text = limit ? `${Math.max(1, limit - PetModule.ins.offer.floodRefresh)}` : PLAIN_TIMES;
  }

  private refreshPaid(): void {
    const refresh = () => PetNetCmd.ins.refresh(false);
    const question = '当前出现的侠客中存在高稀有度的侠客，是否继续刷新？';
    if (!PetValueConfigLO.PET_REFRESH_COST?.isEnough(true)) return;
    if (PetHelper.ins.hasHighRarityPet())
      NoRemindConfirmWin.openUIView(NoRemindType.PET_LOTTERY_TIPS, question, refresh);
    else refresh();
  }

  private refreshFree(): void {
    const watch = () =>
      void AdvertisementModule.ins.watchAdvertisement(AdvertisementType.PET, (isWatched) => {
        if (isWatched) PetNetCmd.ins.refresh(true);
      });
    if (this.freeTimesLeft <= 0 || PetNetCmd.ins.offerLock.isLocked) return;
    if (PetHelper.ins.hasHighRarityPet())
      ConfirmWin.openTips('当前出现的宠物中存在高稀有度的宠物，是否继续刷新？', watch);
    else watch();
  }
}
