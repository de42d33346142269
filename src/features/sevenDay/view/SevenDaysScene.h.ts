import { ActivityBanner } from '#model/cell/ActivityBanner';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, row, stack, view } from '#ui/layout/pieces';
import { SevenDaysBtn } from './SevenDaysBtn';
import { SevenDaysGiftItem } from './SevenDaysGiftItem';
import { SevenDaysTabBtn } from './SevenDaysTabBtn';
import { SevenDaysTaskItem } from './SevenDaysTaskItem';

export const SevenDaysSceneH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    aimBox: row(
      { fill: true, gap: 0 },
      { scorePlate: view(() => ScorePlate), aimBar: milestoneBar({ w: 520, fill: false, pitch: 1 }) },
    ),
    btnList: list(() => SevenDaysBtn, { horizontal: true, grow: false, h: 88, gap: 4 }),
    tabList: list(() => SevenDaysTabBtn, { horizontal: true, grow: false, h: 72 }),
    listBox: stack(
      { grow: true, fill: true },
      { taskList: list(() => SevenDaysTaskItem, { empty: '活动已结束' }), giftList: list(() => SevenDaysGiftItem) },
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);
