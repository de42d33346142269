import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { row, title, view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { CARD_GAP, sixDays } from '../../view/pieces';
import { openDaySign, showDays } from '../daySigns';
import { SevenGiftRewardItem } from './SevenGiftRewardItem';
import { SevenGiftRewardSpecialItem } from './SevenGiftRewardSpecialItem';

const SevenGiftTipsH = bind(
  CBaseWin,
  {
    titleTF: title('八日登录'),
    banner: view(() => ActivityBanner, { fill: true }),
    dayBox: sixDays(() => SevenGiftRewardItem),
    lastBox: row(
      { gap: CARD_GAP },
      { item7: view(() => SevenGiftRewardItem), item8: view(() => SevenGiftRewardSpecialItem, { w: 368 }) },
    ),
  },
  { gap: CARD_GAP },
);

/** The eight-day sign-in. It closes when its activity does. */
@component('SevenGiftTips')
export class SevenGiftTips extends SevenGiftTipsH {
  private uiId = '';

  static override openUI(uiId?: unknown): void {
    RewardShowModule.Open(SevenGiftTips, false, null, LayerType.UI_UP, openSelector(uiId, `${UiId.DAY_SIGN_2}`));
  }

  override regView(): void {
    watchActivities(this, this.fill);
  }

  override onShow(uiId: string): void {
    this.uiId = uiId;
    this.noteShown();
    this.fill();
  }

  private noteShown(): void {
    const parser = openDaySign(this.uiId);
    if (!parser) return;
    parser.UpdateLoginState();
    const key = `${parser.activityId}`;
    if (ClientDataModule.ins.getValue(key) !== parser.endTime) ClientDataModule.ins.setValue(key, parser.endTime);
  }

  private fill(): void {
    const parser = openDaySign(this.uiId);
    if (!parser) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    this.banner.show({
      title: '八方来贺',
      slogan: '第八日，绝世秘籍相赠',
      color: 'orange',
      emblem: 'asian-lantern',
      bestReward: parser.baseLos.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    showDays(parser, [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7, this.item8]);
  }
}
