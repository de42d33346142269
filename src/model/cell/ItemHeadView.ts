import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '../quality/QualityUtil';
import { showQuality } from '../quality/showQuality';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { ItemHeadViewH } from './ItemHeadView.h';

/** The head of every window about one thing: what it looks like, its name and quality, and how many there are. */
@component('ItemHeadView')
export class ItemHeadView extends ItemHeadViewH {
  /** `owned` says it in other words than usual. */
  setParser(parser: BaseRewardParser, owned = `拥有:${parser.getTotalNum()}`): void {
    const { quality } = parser;
    this.qualityImg.skin = QualityUtil.getDetailQualityUrl(quality);
    this.qualityKImg.skin = QualityUtil.getDetailQualityFrameUrl(quality);
    this.itemCell.setData(parser);
    this.itemCell.hideAmount();
    this.itemCell.allowClick(false);
    showQuality(this.qualityTF, quality);
    this.nameTF.text = parser.getName();
    this.ownTF.text = owned;
  }
}
