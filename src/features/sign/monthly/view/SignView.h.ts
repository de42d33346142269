import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, column, list, row, view } from '#ui/layout/pieces';
import { tipsTitle } from '#ui/tips/pieces';
import { SignDayItem } from './SignDayItem';

export const SignViewH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    chestBox: row(
      { fill: true, gap: 0 },
      { timesPlate: view(() => ScorePlate), chestBar: milestoneBar({ w: 520, fill: false }) },
    ),
    dayList: list(() => SignDayItem, { grid: true, empty: '正在翻开黄历……' }),
    previewBox: box(
      { sidedAlign: 0, visible: false },
      {
        previewTips: backed(
          column({ x: 0, y: 0, w: 420, pad: 24, gap: 8 }, { previewTF: tipsTitle('奖励'), previewRow: rewardRow() }),
          LookPicture.tips,
        ),
      },
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);
