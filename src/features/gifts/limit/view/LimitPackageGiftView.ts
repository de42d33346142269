import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { openFundOf } from '#features/fund/heldFunds';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { RewardStrip } from '#model/cell/RewardStrip';
import { arrangeView, bind, fitView } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, button, label, list, row, view } from '#ui/layout/pieces';
import { WideGiftRow } from '../../view/WideGiftRow';
import { LimitedParser } from '../LimitedParser';
import { limitedGiftRows } from '../limitedGifts';

const LimitPackageGiftViewH = bind(
  ActivityTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    giftList: list(() => WideGiftRow, { empty: '活动已结束' }),
    fundBox: backed(
      row(
        { fill: true, h: 112, gap: 16, pad: [0, 16, 0, 24] },
        {
          fundTF: label('基金可领', { color: Look.cinnabar }),
          fundStrip: view(() => RewardStrip, { grow: true }),
          viewMoreBtn: button('查看', { w: 128, h: 72 }),
        },
      ),
      LookPicture.card,
    ),
  },
  { w: 640, h: 1000 },
);

const lastOpenOf = (uiId: string) =>
  ActivityModule.ins
    .getActivitiesByClientType(uiId)
    .filter((each) => each.isOpen())
    .at(-1);

/** Limited gifts as a tab of a storage box, with what waits in the pearl fund. */
@component('LimitPackageGiftView')
export class LimitPackageGiftView extends LimitPackageGiftViewH {
  override onInit(): void {
    this.banner.timeTF.setTemplate('刷新倒计时：$1');
  }

  override onShow(): void {
    this.addClick(this.viewMoreBtn, () => StorageBoxMgr.openBox(UiId.SUMMER, UiId.PEARL_FUND));
  }

  override onSelectShow(uiId: string): void {
    super.onSelectShow(uiId);
    this.giftList.scrollTo(0);
  }

  protected override redraw(): void {
    if (!this.uiId) return;
    const parser = lastOpenOf(this.uiId);
    if (!(parser instanceof LimitedParser && parser.uisettingLo)) {
      App.tips.toast('活动已结束');
      this.giftList.array = [];
      return;
    }
    this.banner.show({
      slogan: '荷风送爽，好礼消暑',
      color: 'green',
      emblem: 'lotus',
      bestReward: parser.newServiceGiftLos().at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    this.giftList.array = limitedGiftRows(parser);
    this.showFund();
  }

  private showFund(): void {
    const rewards = openFundOf(UiId.PEARL_FUND)?.getCanDrawRewardList() ?? [];
    this.fundStrip.array = rewards;
    this.fundBox.visible = rewards.length > 0;
    const { w, h } = this;
    fitView(this.node);
    arrangeView(this.size(w, h).node);
  }
}
