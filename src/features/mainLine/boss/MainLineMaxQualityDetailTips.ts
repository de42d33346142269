// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';
import { NamedTextTips } from '#ui/tips/NamedTextTips';

/** The best gear that the present stage of the main line drops. */
@component('MainLineMaxQualityDetailTips')
export class MainLineMaxQualityDetailTips extends NamedTextTips {
  setData(quality: number): void {
    const row = QualityConfigLO.get(quality);
    const name = row ? QualityTextUtil.appendColor(row.name, row.storkeColor) : '未知';
    this.show('掉落品质', `当前关卡最高可掉落${name}装备，继续闯关可提升。`);
  }
}
