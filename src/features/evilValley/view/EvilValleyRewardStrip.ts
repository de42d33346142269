import { component } from '#engine/scene/ClassRegistry';
import { RewardCell, type RewardLike } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, label, repeat, scroll, stack, view } from '#ui/layout/pieces';
import type { EvilValleyBlockVoData } from '../EvilValleyBlockVoData';

const EvilValleyRewardBoxCellH = bind(
  CBaseView,
  {
    rewardCell: view(() => RewardCell, { x: 0, y: -15, scale: 0.76 }),
    tagBox: backed(
      stack({ x: 0, y: 43, w: 72, h: 30 }, { tagTF: label('必得', { size: TypeSize.small, color: Look.paper }) }),
      LookPicture.ribbon,
    ),
  },
  { w: 96, h: 116 },
);

/** A reward, with a tag when it is sure to come. */
@component('EvilValleyRewardBoxCell')
class EvilValleyRewardBoxCell extends EvilValleyRewardBoxCellH {}

const EvilValleyRewardStripH = bind(
  CBaseView,
  {
    panel: scroll(
      { horizontal: true, grow: true, h: 116 },
      { rewardsBox: repeat(() => EvilValleyRewardBoxCell, { flow: 'row', gap: 4 }) },
    ),
  },
  { w: 360, h: 116 },
);

/** What a block brings: first what is sure. */
@component('EvilValleyRewardStrip')
export class EvilValleyRewardStrip extends EvilValleyRewardStripH {
  /** The reward of the first victory comes once. */
  showBlock(block: EvilValleyBlockVoData, withFirst: boolean): void {
    const { lo, pass } = block;
    const tagged = (rewards: readonly RewardLike[] | undefined, tag: string) =>
      (rewards ?? []).map((reward) => ({ reward, tag }));
    const first = withFirst && !pass ? tagged(lo.firstReward?.list, '首通') : [];
    const all = [...first, ...tagged(block.getStarRewards(), '必得'), ...tagged(lo.sweepPreviewRewards?.list, '')];
    this.rewardsBox.show(all, ({ rewardCell, tagBox, tagTF }, { reward, tag }) => {
      rewardCell.setData(reward);
      tagBox.visible = tag !== '';
      tagTF.text = tag;
    });
    this.panel.scrollToLeft();
  }
}
