import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { TableRow } from '#tables/core/TableRow';
import type { CorpsDonateSettingLO } from '#tables/guild/CorpsDonateSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';

const GAIN = { w: 156, size: TypeSize.small } as const;

const CorpsDonateItemH = bind(
  CBaseView,
  {
    titleTF: label('', { w: 156, size: TypeSize.large }),
    rewardItem: view(() => RewardCell),
    valueOneTF: label('', { ...GAIN, color: Look.jade }),
    valueTwoTF: label('', { ...GAIN, color: Look.jade }),
    donateTagImg: image('seal_已捐', { x: 44, y: 24, w: 64, h: 96, angle: 12 }),
    selectImg: image(LookPicture.selected, { sidedAlign: -4, stretch: true }),
  },
  { frame: 'card', w: 181, h: 256, gap: 4, pad: 12 },
);

/** One way to give to the guild, and what it brings. */
@component('CorpsDonateItem')
export class CorpsDonateItem extends CorpsDonateItemH {
  override onShow(): void {
    this.rewardItem.allowClick(false);
  }

  setData({ id, title, timesLimit, rewards }: TableRow<typeof CorpsDonateSettingLO>, isSelected: boolean): void {
    const gains = rewards?.parserList ?? [];
    this.titleTF.text = title;
    this.rewardItem.setData(gains[0]);
    this.valueOneTF.text = gainText(gains.at(-2));
    this.valueTwoTF.text = gainText(gains.at(-1));
    this.selectImg.visible = isSelected;
    this.donateTagImg.visible = timesLimit > 0 && !CorpsModule.ins.isCanDonate(id);
  }
}

const gainText = (gain: BaseRewardParser | undefined) => (gain ? `${gain.getName()} +${gain.amount}` : '');
