import { component } from '#engine/scene/ClassRegistry';
import { LotteryEnterScene } from '#features/lottery/recruit/hub/LotteryEnterScene';
import { LotteryModule } from '#features/lottery/recruit/LotteryModule';
import { LotteryMsg } from '#features/lottery/recruit/LotteryMsg';
import { PetLotteryMgr } from '#features/lottery/recruit/pools/PetLotteryMgr';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { followLevel } from '#model/followLevel';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { itemInSight } from '#ui/list/itemInSight';
import { PetModule } from '../../model/PetModule';
import { PetMsg } from '../../PetMsg';
import { showBaseAttrs } from '../../view/pieces';
import type { PetCardItem } from './PetCardItem';
import { cardLines, heightOfLine, PetCardListView } from './PetCardListView';
import { PetScene } from './PetScene';
import type { PetSlotView } from './PetSlotView';
import { PetViewH } from './PetView.h';

const REFRESHED_BY = [
  PetMsg.PET_DATA_INIT,
  PetMsg.PET_RESET,
  PetMsg.CHANGE_PET_LV,
  PetMsg.CHANGE_PET_BATTLE,
  PetMsg.ADD_PET,
  PetMsg.DEL_PET,
  PetMsg.ASSIST_PET_LINEUP,
  PetMsg.CHANGE_PET_LOCK,
  PetMsg.PAY_PET_FUSION,
  PetMsg.SOUL_UPDATE,
];

/** The lineup, what all companions add to the player, and a card for each. */
@component('PetView')
export class PetView extends PetViewH {
  /** One reply tells several events: the list is filled once, when it can be seen. */
  private isStale = false;

  override onInit(): void {
    this.panel.sizeHandler = (rect, index) => {
      rect.height = heightOfLine(this.panel.getItem(index));
    };
    this.panel.renderHandler = (line, index) => {
      line.setData(this.panel.getItem(index));
      if (index > 0) return;
      // The first line comes last of a refresh: now the guides find their slot or card.
      GuideMgr.ins.upDis();
      GuideTriggerMgr.ins.upDis();
    };
  }

  override regView(): void {
    this.regViewFun(PetModule.ins, REFRESHED_BY, this.markStale);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.showRedPoints);
    this.regViewFun(LotteryModule.ins, LotteryMsg.LOTTERY_UPDATE, this.markStale);
    // A new level may open a position, the wash or the souls.
    followLevel(this, this.onLevel);
  }

  override onShow(): void {
    this.addClick(this.lotteryBtn, () => LotteryEnterScene.openUI(UiId.PET_SUMMON));
  }

  override lateUpdate(): void {
    if (this.isStale && this.visible && PetScene.showing()) this.onUpdate();
  }

  onUpdate(): void {
    this.isStale = false;
    this.lotteryBtn.visible = PetLotteryMgr.ins.isOpen();
    this.lotteryBtn.text = UiSettingLO.get(UiId.PET_SUMMON)?.title ?? '';
    this.showCards();
    showBaseAttrs(this, AttributeMgr.ins.mergeFixedValue({}, PetModule.ins.getAttr()));
    this.showLineup();
  }

  getEmptyPosition(): PetSlotView | undefined {
    return this.slots.find((slot) => !slot.data && slot.isOpen());
  }

  getPetItem(): PetCardItem | undefined {
    return itemInSight(this.panel, 0)?.getComponent(PetCardListView)?.getItem(0);
  }

  private get slots(): PetSlotView[] {
    return [this.lineupOne, this.lineupTwo, this.lineupThree];
  }

  private showLineup(): void {
    for (const slot of this.slots) {
      if (!slot.isLifted) slot.setData(PetModule.ins.getPetByPos(slot.position));
    }
  }

  private onLevel(): void {
    this.showLineup();
    this.showRedPoints();
  }

  private markStale(): void {
    this.isStale = true;
  }

  /** Nothing while the line is out of view. */
  private lineAt(index: number): PetCardListView | undefined {
    return this.panel.getCell(index)?.getComponent(PetCardListView) ?? undefined;
  }

  private showRedPoints(): void {
    for (const index of this.panel.array.keys()) this.lineAt(index)?.showRedPoints();
  }

  private showCards(): void {
    const counted = new Set(PetModule.ins.getAddationPets());
    const twins = PetModule.ins.getPets().filter((pet) => !counted.has(pet));
    this.panel.array = [...cardLines([...counted], '已生效'), ...(twins.length > 0 ? cardLines(twins, '未生效') : [])];
    this.emptyBox.visible = counted.size === 0;
    this.panel.scrollTo(0);
  }
}
