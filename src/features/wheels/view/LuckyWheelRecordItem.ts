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
const [WIDTH, GAP] = [528, 8];

const LuckyWheelRecordItemH = bind(
  CBaseView,
  {
    lineBox: row(
      { gap: GAP, live: true },
      {
        nameTF: label('', { ...small, color: Look.jade }),
        descTF: label('转到了', { ...small, color: Look.fadedInk }),
        iconTF: label('', { ...small, color: Look.cinnabar }),
        numTF: label('', small),
      },
    ),
  },
  { flow: 'stack', w: WIDTH, h: 32 },
);

/** What a player has won on the lucky wheel. */
@component('LuckyWheelRecordItem')
export class LuckyWheelRecordItem extends LuckyWheelRecordItemH {
  setData({ name, rewardId, multiId }: SpinRecord): void {
    const reward = LuckyWheelRewardConfigLO.get(rewardId)?.rewards?.parser;
    const multiplier = LuckyWheelMultiConfigLO.get(multiId);
    this.iconTF.text = reward ? StringUtil.formatStr('[$1个$2]', reward.amount, reward.getName()) : '';
    this.numTF.text = multiplier ? StringUtil.formatStr('x$1的奖励!', multiplier.multiplate) : '';
    this.showName(name);
  }

  /** A long name is written smaller, so that the line fits into its frame. */
  private showName(name: string): void {
    const { nameTF, descTF, iconTF, numTF } = this;
    const room = WIDTH - descTF.w - iconTF.w - numTF.w - 3 * GAP;
    nameTF.fontSize = TypeSize.small;
    nameTF.text = name;
    if (nameTF.w > room) nameTF.fontSize *= room / nameTF.w;
  }
}
