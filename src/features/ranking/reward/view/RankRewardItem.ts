import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label, stack, view } from '#ui/layout/pieces';
import type { RankTitleData } from '../RankTitleData';

const RankRewardItemH = bind(
  CBaseView,
  {
    rankBox: stack(
      { w: 144 },
      { rankImg: image('', { w: 80, h: 80 }), rankTF: label('', { w: 136, size: TypeSize.title }) },
    ),
    rewardContentBox: view(() => RewardStrip, { w: 368 }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 120 },
);

/** A band of ranks and what it earns. */
@component('RankRewardItem')
export class RankRewardItem extends RankRewardItemH {
  setData(band: RankTitleData): void {
    this.rankImg.skin = band.isImg ? band.title : '';
    this.rankTF.text = band.isImg ? '' : band.title;
    this.rewardContentBox.array = band.rewards;
  }
}
