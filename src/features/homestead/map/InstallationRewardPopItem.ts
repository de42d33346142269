import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, image, label, row } from '#ui/layout/pieces';

const SECONDS = 1.2;

defineClip('rewardPop', {
  tracks: {
    '': {
      y: [
        [0, 120],
        [SECONDS, 260, 'quadOut'],
      ],
      alpha: [
        [0, 0],
        [0.15, 1],
        [SECONDS - 0.3, 1],
        [SECONDS, 0],
      ],
    },
  },
});

const InstallationRewardPopItemH = bind(
  CBaseView,
  {
    popBox: animated(
      row(
        { x: 0, y: 120, gap: 4, live: true },
        {
          iconImg: image('', { w: 56, h: 56 }),
          amountTF: label('', { size: TypeSize.large, bold: true, ...ON_PICTURE }),
        },
      ),
      'rewardPop',
    ),
  },
  { w: 0, h: 0 },
);

/** A reward that rises out of a building. */
@component('InstallationRewardPopItem')
export class InstallationRewardPopItem extends InstallationRewardPopItemH {
  show(reward: BaseRewardParser, onEnd: () => void): void {
    this.iconImg.skin = reward.getShowImg(this.iconImg.w, this.iconImg.h);
    this.amountTF.text = `+${StringUtil.num2Wan(reward.amount)}`;
    this.popBox.getComponent(Animation)?.play();
    this.timer.once(SECONDS * 1000, this, onEnd);
  }
}
