import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { yuanOf } from '#features/payment/price';
import { App } from '#framework/App';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, label, list, row, view } from '#ui/layout/pieces';
import { COLUMN_WIDTHS, ContinuousChargeDayItem } from './ContinuousChargeDayItem';
import { ContinuousChargeParser } from './ContinuousChargeParser';

const heading = (w: number, text = '') => label(text, { w, wrap: true, size: TypeSize.small, color: Look.paper });

const ContinuousChargeSceneH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    previewBox: backed(
      row(
        { fill: true, h: 104, gap: 8, pad: [0, 16, 0, 16] },
        {
          previewTF: label('大奖\n预览', { w: 72, h: 64, size: TypeSize.small, color: Look.cinnabar }),
          preViewList: view(() => RewardStrip, { grow: true }),
        },
      ),
      LookPicture.card,
    ),
    headBox: backed(
      row(
        { fill: true, h: 64, gap: 0 },
        {
          dayTF: heading(COLUMN_WIDTHS.day, '天数'),
          continuousNumOneTF: heading(COLUMN_WIDTHS.one),
          continuousNumTwoTF: heading(COLUMN_WIDTHS.two),
          continuousNumThreeTF: heading(COLUMN_WIDTHS.three),
        },
      ),
      LookPicture.plate,
    ),
    dayList: list(() => ContinuousChargeDayItem),
    chargeTF: label('', { fill: true, size: TypeSize.large, color: Look.cinnabar }),
  },
  { w: 560, h: 892, gap: 8 },
);

/** The tab of the continuous charge. */
@component('ContinuousChargeScene')
export class ContinuousChargeScene extends ContinuousChargeSceneH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.upView);
  }

  onUpdate(uiId: string): void {
    this.uiId = uiId;
    this.upView();
  }

  private upView(): void {
    const parser = ActivityModule.ins.getActivityByUiId(this.uiId, ContinuousChargeParser);
    if (!parser?.isOpen() || !this.visible) return;
    const base = parser.baseLo;
    if (!base) {
      App.log.warn('ContinuousChargeScene: 找不到baseLO');
      return;
    }
    this.banner.show({
      title: '连充好礼',
      slogan: '滴水穿石，日日不辍',
      color: 'teal',
      emblem: 'waterfall',
      bestReward: base.previewRewards?.item1st,
      endTime: parser.endTime,
    });
    this.preViewList.array = base.previewRewards?.list;
    for (const [index, head] of [
      this.continuousNumOneTF,
      this.continuousNumTwoTF,
      this.continuousNumThreeTF,
    ].entries()) {
      const money = base.moneys?.[index];
      head.text = money === undefined ? '' : `连充${yuanOf(money)}元\n已充${parser.getChargeCount(money)}天`;
    }
    this.dayList.array = parser.los.map(({ day }) => ({ day, parser }));
    this.chargeTF.text = `今日充值：${yuanOf(parser.toDayChargeNum)}元`;
  }
}
