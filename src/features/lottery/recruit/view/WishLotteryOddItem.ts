import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import type { Chance } from '../odds';

const WishLotteryOddItemH = bind(
  CBaseView,
  {
    baseItem: view(() => RewardCell),
    nameTF: label('', { w: 120, size: TypeSize.small }),
    proTF: label('', { w: 120, size: TypeSize.small, color: Look.cinnabar }),
  },
  { w: 124, gap: 4 },
);

/** A reward with its chance. */
@component('WishLotteryOddItem')
export class WishLotteryOddItem extends WishLotteryOddItemH {
  setData({ reward, chance }: Chance): void {
    this.baseItem.setData(reward.parser);
    this.nameTF.text = reward.parser?.getName() ?? '';
    this.proTF.text = chance ? StringUtil.num2Per(chance) : '';
  }
}
