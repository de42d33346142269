import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { VeinConfigLO } from '#tables/vein/VeinConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label, redDot } from '#ui/layout/pieces';
import type { VeinVo } from '../VeinVo';

const VeinTabItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 152, h: 64, stretch: true }),
    nameTF: label('', { x: 0, y: 0, w: 128, size: 28 }),
    redImg: redDot({ x: 64, y: 24 }),
  },
  { w: 152, h: 72 },
);

/** A meridian's tab. A locked one says what unlocks it. */
@component('VeinTabItem')
export class VeinTabItem extends VeinTabItemH {
  vein: VeinVo | undefined;
  private onSelect: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this, this.select);
  }

  set selected(isSelected: boolean) {
    this.bgImg.skin = isSelected ? 'img_jingmai_yeqian01' : 'img_jingmai_yeqian02';
    this.nameTF.fontColor = isSelected ? '#6A3207' : '#3e3834';
  }

  setData(vein: VeinVo, onSelect: () => void): void {
    this.vein = vein;
    this.onSelect = onSelect;
    this.nameTF.text = vein.name;
    this.gray = !vein.isUnlock;
    this.redImg.visible = vein.hasWork;
  }

  private select(): void {
    const { vein } = this;
    if (!vein || !ConditionMgr.checkCondition(vein.config?.condition, true)) return;
    if (vein.isUnlock) {
      this.onSelect?.();
      return;
    }
    const { veinId = 0, stage = -1 } = vein.dependency ?? {};
    App.tips.toast(`【${VeinConfigLO.get(veinId)?.name ?? ''}】${stage > -1 ? `修炼到${stage}` : '一'}重解锁`);
  }
}
