import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { LuckyWheelMultiConfigLO } from '#tables/smallEvents/LuckyWheelMultiConfigLO';
import { LuckyWheelRewardConfigLO } from '#tables/smallEvents/LuckyWheelRewardConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, row } from '#ui/layout/pieces';
import type { SpinRecord } from '../records';

const small = { size: TypeSize.small };

const LuckyWheelRecordItemH = bind(
  CBaseView,
  {
    lineBox: row(
      { gap: 8, live: true },
      {
        nameTF: label('', { ...small, color: Look.jade }),
        descTF: label('转到了', { ...small, color: Look.fadedInk }),
        iconTF: label('', { ...small, color: Look.cinnabar }),
        numTF: label('', small),
      },
    ),
  },
  { flow: 'stack', w: 528, h: 32 },
);

/** What a player has won on the lucky wheel. */
@component('LuckyWheelRecordItem')
export class LuckyWheelRecordItem extends LuckyWheelRecordItemH {
  setData({ name, rewardId, multiId }: SpinRecord): void {
    const reward = LuckyWheelRewardConfigLO.get(rewardId)?.rewards?.parser;
    const multiplier = LuckyWheelMultiConfigLO.get(multiId);
    this.nameTF.text = name;
    this.iconTF.text = reward ? StringUtil.formatStr('[$1个$2]', reward.amount, reward.getName()) : '';
    this.numTF.text = multiplier ? StringUtil.formatStr('x$1的奖励!', multiplier.multiplate) : '';
  }
}
