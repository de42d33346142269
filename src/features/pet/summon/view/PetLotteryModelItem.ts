// Offered to servers, data and hosts: nothing in the game calls it.

import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { qualityBar } from '#model/quality/qualityBar';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { box, button, image, label, spine } from '#ui/layout/pieces';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import { groundShadow, showFigure } from '../../view/pieces';
import type { OfferEntry } from '../PetOffer';

/** Only the two best qualities shine. */
const LIGHTS: Readonly<Record<number, string>> = { 4: 'img_xk_icon_chaunqi02', 5: 'img_xk_icon_wushaung02' };

const PetLotteryModelItemH = bind(
  CBaseView,
  {
    lightImg: image('', { x: 0, y: 40, w: 280, h: 280 }),
    shadowImg: groundShadow({ x: 0, y: -68 }),
    model: spine('', { x: 0, y: -68, scale: 1.15 }),
    qualityImg: image('', { x: 0, y: -108, w: 192, h: 48 }),
    nameTF: label('', { x: 0, y: -108, w: 152, size: 28, ...ON_PICTURE }),
    nameBgImg: image('', { x: -68, y: 176, w: 56, h: 56 }),
    notOwnedImg: image('tiny_seal_新', { x: 72, y: 176, w: 40, h: 40 }),
    clickSelectBox: box({ x: 0, y: 40, w: 200, h: 336 }),
    buyBtn: button('召唤', { x: 0, y: -184, w: 168 }),
    isLotteryImg: image('seal_已召唤', { x: 0, y: -184, w: 88, h: 88 }),
  },
  { w: 208, h: 456 },
);

/** One companion of the offer. */
@component('PetLotteryModelItem')
export class PetLotteryModelItem extends PetLotteryModelItemH {
  private entry: OfferEntry | undefined;
  private isSelected = false;

  override onShow(): void {
    this.addClick(this.buyBtn, this.summon);
  }

  get select(): boolean {
    return this.isSelected;
  }
  set select(isSelected: boolean) {
    this.isSelected = isSelected;
    GuideMgr.ins.upDis();
    GuideTriggerMgr.ins.upDis();
  }

  setData(entry: OfferEntry, onTap: () => void): void {
    const kind = PetBaseConfigLO.get(entry.petId);
    const quality = kind?.quality ?? 0;
    this.entry = entry;
    this.setTap(onTap, this.clickSelectBox);
    this.notOwnedImg.visible = !entry.wish && !PetModule.ins.checkPetPastHas(entry.petId);
    this.isLotteryImg.visible = entry.wish;
    this.buyBtn.visible = !entry.wish;
    showFigure(this.model, kind?.roleSkin?.URL ?? '');
    this.nameTF.text = kind?.name ?? '';
    this.qualityImg.skin = qualityBar(quality);
    this.nameBgImg.skin = PetHelper.getSummonNameBg(quality);
    this.lightImg.skin = LIGHTS[quality] ?? '';
  }

  getLotteryBtn(): Button {
    return this.buyBtn;
  }

  private summon(): void {
    GuideTaskModel.ins.submitTask();
    if (this.entry?.wish) App.tips.toast('已召唤');
    else if (this.entry) PetHelper.ins.wish(this.entry);
  }
}
