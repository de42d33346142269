import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { richText, view } from '#ui/layout/pieces';
import { weaponReward } from '../view/shown';

const DartsRefineItemH = bind(
  CBaseView,
  {
    item: view(() => RewardCell, { x: 0, y: 16 }),
    levelHtml: richText('', { x: 0, y: -60, w: 120, align: 'center', color: Look.paper }),
  },
  { w: 120, h: 148 },
);

/** A weapon that has risen, with its level before and now. */
@component('DartsRefineItem')
export class DartsRefineItem extends DartsRefineItemH {
  setData(id: number, oldLevel: number, gained: number): void {
    this.item.setData(weaponReward(id));
    this.item.allowClick(false);
    this.levelHtml.text = `${oldLevel} ${QualityTextUtil.appendColor(`> ${oldLevel + gained}`, '#7cff6e')}`;
  }
}
