import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { VeinConfigLO } from '#tables/vein/VeinConfigLO';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';
import type { VeinVo } from '../VeinVo';

/** A meridian's tab. A locked one says what unlocks it. */
@component('VeinTabItem')
export class VeinTabItem extends bind(TabItem, {}, { w: 152, h: 64 }) {
  protected override readonly looks = {
    ...tabLooks('img_jingmai_yeqian01', 'img_jingmai_yeqian02', ['#6A3207', '#3e3834']),
    size: TypeSize.large,
  };
  vein: VeinVo | undefined;

  setData(vein: VeinVo, isSelected: boolean, onSelect: () => void): void {
    this.vein = vein;
    this.showTab(vein.name, isSelected, vein.hasWork);
    this.isLocked = !vein.isUnlock;
    this.setTap(() => {
      if (!ConditionMgr.checkCondition(vein.config?.condition, true)) return;
      if (vein.isUnlock) onSelect();
      else tellLock(vein);
    });
  }
}

function tellLock({ dependency }: VeinVo): void {
  const { veinId = 0, stage = -1 } = dependency ?? {};
  App.tips.toast(`【${VeinConfigLO.get(veinId)?.name ?? ''}】${stage > -1 ? `修炼到${stage}` : '一'}重解锁`);
}
