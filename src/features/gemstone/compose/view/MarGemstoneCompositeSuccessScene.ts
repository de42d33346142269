import { component } from '#engine/scene/ClassRegistry';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { ComposeResultScene } from './ComposeResultScene';

/** The gems that were made, then the lower ones that are left. */
@component('MarGemstoneCompositeSuccessScene')
export class MarGemstoneCompositeSuccessScene extends ComposeResultScene {
  override onRefresh(gems: readonly RewardRecord[]): void {
    this.titleTF.text = '合成成功';
    this.rewBox.show(gems, (item, record) => item.setData(record));
    void this.lightSpine.initByUrl('zhujie_guang');
    this.lightSpine.playAni('loop', true);
  }
}
