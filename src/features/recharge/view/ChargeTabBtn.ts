import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, spine } from '#ui/layout/pieces';
import { playEnterThenLoop } from '#ui/spine/playEnterThenLoop';
import type { ChargeTab } from '../chargeTabs';

const ChargeTabBtnH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, stretch: true }),
    selectSpine: spine('', { x: -32, y: 0, scale: 0.3 }),
    iconImg: image('', { x: -32, y: 0, w: 44, h: 44 }),
    titleTF: label('', { x: 24, y: 0, w: 68 }),
  },
  { w: 134, h: 80 },
);

/** A tab of the recharge window. */
@component('ChargeTabBtn')
export class ChargeTabBtn extends ChargeTabBtnH {
  private shown: { tab: ChargeTab; onSelect(tab: ChargeTab): void } | undefined;

  override onShow(): void {
    this.addClick(this, this.select);
  }

  setData(shown: { tab: ChargeTab; isSelected: boolean; onSelect(tab: ChargeTab): void }): void {
    this.shown = shown;
    const { tab, isSelected } = shown;
    this.titleTF.text = UiSettingLO.get(tab.uiid)?.title ?? '';
    this.titleTF.fontColor = isSelected ? Look.cinnabar : Look.ink;
    this.iconImg.skin = tab.icon;
    this.bgImg.skin = isSelected ? 'img_cz_yeqian01' : 'img_cz_yeqian02';
    this.selectSpine.visible = isSelected;
    if (isSelected) void playEnterThenLoop(this.selectSpine, 'fx_sc_fh');
    else this.selectSpine.stopAni();
  }

  private select(): void {
    const { shown } = this;
    if (shown && ConditionMgr.checkCondition(UiSettingLO.get(shown.tab.uiid)?.conditionID, true))
      shown.onSelect(shown.tab);
  }
}
