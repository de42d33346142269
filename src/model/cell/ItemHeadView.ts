import { component } from '#engine/scene/ClassRegistry';
import { followOwned } from '../followOwned';
import { QualityUtil } from '../quality/QualityUtil';
import { showQuality } from '../quality/showQuality';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { ItemHeadViewH } from './ItemHeadView.h';

/** The head of every window about one thing: what it looks like, its name and quality, and how many there are. */
@component('ItemHeadView')
export class ItemHeadView extends ItemHeadViewH {
  private ownedLabel = '';
  private owned: number | undefined;

  override regView(): void {
    followOwned(this, this.showOwned);
  }

  /** `owned` replaces the number that the player owns. */
  setParser(parser: BaseRewardParser, ownedLabel = '拥有:', owned?: number): void {
    const { quality } = parser;
    this.ownedLabel = ownedLabel;
    this.owned = owned;
    this.qualityImg.skin = QualityUtil.getDetailQualityUrl(quality);
    this.qualityKImg.skin = QualityUtil.getDetailQualityFrameUrl(quality);
    this.itemCell.setData(parser);
    this.itemCell.hideAmount();
    this.itemCell.allowClick(false);
    showQuality(this.qualityTF, quality);
    this.nameTF.text = parser.getName();
    this.showOwned();
  }

  private showOwned(): void {
    const parser = this.itemCell.rewardParser;
    if (parser) this.ownTF.text = `${this.ownedLabel}${this.owned ?? parser.getTotalNum()}`;
  }
}
