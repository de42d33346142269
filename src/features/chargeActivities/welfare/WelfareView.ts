import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { bind } from '#ui/layout/bind';
import { button, list, row, view } from '#ui/layout/pieces';
import { WelfareItem } from './WelfareItem';
import { WelfareParser } from './WelfareParser';
import { WelfarePreviewRewardWin } from './WelfarePreviewRewardWin';
import { WelfareTabItem } from './WelfareTabItem';

const WelfareViewH = bind(
  ActivityTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    tierList: list(() => WelfareItem, { empty: '活动已结束' }),
    bottomBox: row(
      { fill: true, h: 96, gap: 16 },
      {
        tabList: list(() => WelfareTabItem, { horizontal: true, h: 96 }),
        previewBtn: button('奖励预览', { w: 176, h: 72 }),
      },
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);

/** The welfare charge as a tab of a storage box. */
@component('WelfareView')
export class WelfareView extends WelfareViewH {
  override onInit(): void {
    this.banner.timeTF.setTemplate('刷新倒计时：$1');
  }

  override onShow(): void {
    this.addClick(this.previewBtn, () => this.parser && WelfarePreviewRewardWin.openUI(this.parser.activityId));
  }

  override onSelectShow(uiId: string): void {
    super.onSelectShow(uiId);
    this.tierList.scrollTo(0);
  }

  private get parser(): WelfareParser | undefined {
    return ActivityModule.ins.getActivityByUiId(this.uiId, WelfareParser);
  }

  protected override redraw(): void {
    const { parser } = this;
    if (!parser) return;
    const tiers = parser.getRechargeConfigs();
    this.banner.show({
      title: '江湖月俸',
      slogan: '一朝激活，日日领俸',
      color: 'gold',
      emblem: 'receive-money',
      bestReward: tiers.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    this.tierList.array = tiers.map((tier) => ({ tier, parser }));
    this.tabList.array = parser.getRecommendActivity();
  }
}
