// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, image, label, richText, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { GemstoneModule } from '../../model/GemstoneModule';
import { firstStyleLevel, type StyleType } from '../../model/gemRows';
import { StyleState } from '../../model/StyleState';
import { MartialArtsStyleDetailTips } from '../../tips/MartialArtsStyleDetailTips';
import { meditate } from '../meditate';

const MartialArtsStyleItemH = bind(
  CBaseView,
  {
    styleIconImg: image('', { x: -216, y: 48, w: 96, h: 96 }),
    nameTF: label('', { x: -152, y: 80, size: 28, align: 'left' }),
    descHtml: richText('', { x: -152, y: 56, w: 408, size: TypeSize.small, anchorX: 0, anchorY: 1, align: 'left' }),
    detailBtn: button('详情', { x: -208, y: -68, w: 112, h: 72, size: 24 }),
    costItem: view(() => CostItemComp, { x: 0, y: -68 }),
    activateBtn: button('激活', { x: 184, y: -68, w: 152, h: 72, main: true }),
  },
  { frame: 'card', w: 560, h: 240 },
);

/** One style with its first level, and the button that activates it. */
@component('MartialArtsStyleItem')
export class MartialArtsStyleItem extends MartialArtsStyleItemH {
  private cardId = 0;
  private styleId = 0;
  private onActivate: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.activateBtn, this.activate);
    this.addClick(this.detailBtn, () =>
      TipsMgr.show(this.detailBtn, MartialArtsStyleDetailTips, undefined, this.styleId),
    );
  }

  setData(style: StyleType, cardId: number, onActivate: () => void): void {
    this.cardId = cardId;
    this.styleId = style.id;
    this.onActivate = onActivate;
    const first = firstStyleLevel(style.id);
    this.styleIconImg.skin = style.icon;
    this.nameTF.text = first ? `${style.name}  ${first.level}级` : style.name;
    this.descHtml.text = first?.desc ?? '';
    this.activateBtn.gray = !GemstoneModule.ins.reaches(cardId, first) || !this.isReady;
    this.costItem.visible = !!first?.costItems;
    if (first?.costItems) this.costItem.setCost(first.costItems);
  }

  /** Whether this is the style that the card has chosen: any other would be paid for and not take effect. */
  private get isReady(): boolean {
    const model = GemstoneModule.ins;
    const isChosen = model.gemstoneStyleInfo(this.cardId)?.baseId === this.styleId;
    return isChosen && model.gemstoneStyleState(this.cardId) === StyleState.CAN_ACTIVATE;
  }

  private activate(): void {
    const first = firstStyleLevel(this.styleId);
    if (!first) return;
    if (!GemstoneModule.ins.reaches(this.cardId, first)) App.tips.toast(`注解总等级达到${first.unlockLevel}解锁`);
    else if (this.isReady && first.costItems?.isEnough(true) !== false) {
      meditate(this.cardId);
      this.onActivate?.();
    }
  }
}
