import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, repeat } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import type { MoveSlotRow } from '../moveRows';
import { MartialArtsZhaoshiEnterItem, slotLockText } from './MartialArtsZhaoshiEnterItem';
import { MartialArtsZhaoshiSelectWin } from './MartialArtsZhaoshiSelectWin';
import { MartialArtsZhaoshiWin } from './MartialArtsZhaoshiWin';

const MoveSlotsH = bind(
  CBaseView,
  {
    zhaoshiBox: repeat(() => MartialArtsZhaoshiEnterItem, { flow: 'row', x: -48, y: 0, w: 480, h: 128, gap: 16 }),
    lotteryBtn: button('领悟', { x: 236, y: 14, w: 112, h: 72, size: 24 }),
    conditionTF: label('', { x: 0, y: 0, color: Look.fadedInk }),
  },
  { w: 592, h: 128 },
);

/** Why a card shows no slots. `isOpen`: others may wear moves, by that condition. */
export function noSlotsText(isOpen: boolean, conditionId: string): string {
  if (isOpen) return '该功法不可以穿戴心法';
  const condition = ConditionSettingLO.get(conditionId);
  if (!condition) return '条件未开启';
  return condition.pop && ConditionMgr.conditionDesc(condition.id);
}

/** The moves of one card, on its level tab. */
@component('MoveSlots')
export class MoveSlots extends MoveSlotsH {
  private onlyId: number | undefined;

  override onShow(): void {
    this.addClick(this.lotteryBtn, () => MainUIMgr.ins.openFun(UiId.ZHAOSHI_MODULE_LOTTERY));
  }

  setData(card: MartialArtsVoData): void {
    this.onlyId = card.onlyId;
    this.visible = MartialArtsZhaoshiMgr.ins.isWearOpen();
    this.updateZhaoshi();
  }

  /** For guides: the first slot that is open and empty. */
  getZhaoshiWearBtn(): MartialArtsZhaoshiEnterItem | undefined {
    return this.zhaoshiBox.items.find((slot) => slot.visible && slot.addImg.visible);
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this.onlyId);
  }

  private updateZhaoshi(): void {
    const { card } = this;
    if (!card) return;
    const moves = MartialArtsZhaoshiMgr.ins;
    const isForAll = moves.checkIsShowZhaoshiFunc();
    const isOpen = moves.checkIsShowZhaoshi(card.battleType) && isForAll;
    const slotRows = isOpen ? MartialArtsZhaoShiSlotConfigLO.getAll() : [];
    this.lotteryBtn.visible = isOpen;
    this.conditionTF.text = isOpen ? '' : noSlotsText(isForAll, MartialArtsValueConfigLO.XINFA_OPEN_CONDITION);
    this.zhaoshiBox.show(slotRows, (item, _slot, index) =>
      item.setData(card.wearZhaoshiId()[index], card.star, (baseId, slot) => this.openSlot(baseId, slot)),
    );
  }

  /** A move stays within reach when a rollback has locked its slot again. */
  private openSlot(baseId: number | undefined, slot: MoveSlotRow): void {
    const { card } = this;
    const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId);
    if (!card) return;
    if (move) MartialArtsZhaoshiWin.openUI(move);
    else if (card.star < slot.unlockStar) App.tips.toast(slotLockText(slot));
    else MartialArtsZhaoshiSelectWin.openUI(card.onlyId);
  }
}
