import { component } from '#engine/scene/ClassRegistry';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { Look } from '#ui/layout/look';
import { ComposeResultScene } from './ComposeResultScene';

/** Nothing was made; it shows what is left of the gems that were put in. */
@component('MarGemstoneCompositeFaildScene')
export class MarGemstoneCompositeFaildScene extends ComposeResultScene {
  override onRefresh(left?: RewardRecord): void {
    this.titleTF.text = '合成失败';
    this.titleTF.fontColor = Look.deepPaper;
    this.remainTF.text = left ? '剩余材料' : '火候未到，再试一次吧';
    this.rewBox.show(left ? [left] : [], (item, record) => item.setData(record));
  }
}
