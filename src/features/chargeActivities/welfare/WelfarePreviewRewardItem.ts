import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, stack, view } from '#ui/layout/pieces';
import type { WelfareTier } from './WelfareParser';

/** The grounds of the names by quality, from 1. */
const NAME_GROUNDS = ['07', '06', '05', '04', '03'].map((number) => `img_common_dk${number}bt`);

const WelfarePreviewRewardItemH = bind(
  CBaseView,
  {
    nameBox: stack(
      { w: 176, h: 64 },
      {
        nameImg: image('', { w: 176, h: 64, stretch: true }),
        nameTF: label('', { w: 144, size: TypeSize.large, ...ON_PICTURE }),
      },
    ),
    rewardStrip: view(() => RewardStrip, { grow: true }),
    tagImg: image('seal_当前', { wright: 24, wcenterY: 0, w: 52, h: 78, angle: 12 }),
  },
  { flow: 'row', frame: 'card', gap: 16, w: 560, h: 120 },
);

/** One tier with the rewards of one day. */
@component('WelfarePreviewRewardItem')
export class WelfarePreviewRewardItem extends WelfarePreviewRewardItemH {
  setData({ tier, isCurrent }: { tier: WelfareTier; isCurrent: boolean }): void {
    this.nameTF.text = tier.name;
    this.nameImg.skin = NAME_GROUNDS[tier.quality - 1] ?? '';
    this.rewardStrip.array = tier.rewards?.list;
    this.tagImg.visible = isCurrent;
  }
}
