import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { RewardCell } from '#model/cell/RewardCell';
import { FortuneCatRewardConfigLO } from '#tables/smallEvents/FortuneCatRewardConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';

const WealthGodRewardItemH = bind(
  CBaseView,
  {
    rewardBox: view(() => RewardCell),
    nameTF: label('', { w: 140, size: TypeSize.small }),
    selectImg: image(LookPicture.selected, { sidedAlign: -4, stretch: true }),
  },
  { frame: 'card', w: 164, h: 184, gap: 8 },
);

/** One of the rewards that a cat offers. */
@component('WealthGodRewardItem')
export class WealthGodRewardItem extends WealthGodRewardItemH {
  setData({ baseId, isSelect, onChoose }: { baseId: Id; isSelect: boolean; onChoose(): void }): void {
    const reward = FortuneCatRewardConfigLO.get(baseId)?.rewards?.item1st;
    this.setTap(onChoose);
    this.rewardBox.setData(reward);
    // The first tap chooses it, the second shows its details.
    this.rewardBox.allowClick(isSelect);
    this.nameTF.text = reward?.parser?.getName() ?? '';
    this.selectImg.visible = isSelect;
  }
}
