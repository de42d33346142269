import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import type { Banner } from '#model/cell/ActivityBanner';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { GiftListView } from '../../view/GiftListView';
import type { NestGiftActivityVoData } from '../NestGiftActivityVoData';

type Looks = Omit<Banner, 'title'>;

const USUAL_LOOKS: Looks = { slogan: '买下一档，再开一档', color: 'green', emblem: 'bamboo' };
export const NEW_SERVER_LOOKS: Looks = { slogan: '新服同庆，好礼连环', color: 'red', emblem: 'firework-rocket' };
const LOOKS: Readonly<Record<string, Looks>> = {
  [UiId.PERIOD_GIFT_DAILY]: { slogan: '日日有礼，零点补货', color: 'orange', emblem: 'sunrise' },
  [UiId.LIMIT_GIFT]: NEW_SERVER_LOOKS,
};

/** A group of gifts: of each of its activities the gift that is next. */
@component('PeriodGiftDailyView')
export class PeriodGiftDailyView extends GiftListView {
  private group: NestGiftActivityVoData | undefined;

  override onInit(): void {
    this.banner.timeTF.format = DateUtil.chineseCountDown2;
  }

  onUpdate(group: NestGiftActivityVoData): void {
    this.group = group;
    this.onSelected();
  }

  protected override redraw(): void {
    const { group } = this;
    const setting = group && UiSettingLO.get(group.uiid);
    if (!setting) return;
    const banner = {
      ...(LOOKS[group.uiid] ?? USUAL_LOOKS),
      bestReward: group.getBestReward(),
      endTime: group.getEndTime(),
    };
    this.showGifts(
      banner,
      group.getGiftList().flatMap((record) => record.toRow() ?? []),
    );
  }
}
