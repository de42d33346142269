import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, progress, row, view } from '#ui/layout/pieces';
import { ThousandLotteryItem } from './ThousandLotteryItem';
import { ThousandLotteryProItem } from './ThousandLotteryProItem';

const mark = (x: number) => view(() => ThousandLotteryProItem, { x, y: 20 });

export const ThousandLotteryWinH = bind(CBaseWin, {
  headView: windowHead(UiId.THOUSAND_LOTTERY),
  banner: view(() => ActivityBanner, { fill: true }),
  jinduBox: backed(
    box(
      { w: 560, h: 120 },
      {
        progress: progress({ x: -20, y: 20, w: 464 }),
        proItem1: mark(-180),
        proItem2: mark(16),
        proItem3: mark(212),
      },
    ),
    LookPicture.tips,
  ),
  hintTF: label('', { color: Look.fadedInk }),
  contentBox: row(
    { gap: 16 },
    {
      item1: view(() => ThousandLotteryItem),
      item2: view(() => ThousandLotteryItem),
      item3: view(() => ThousandLotteryItem),
    },
  ),
  bottomBox: row(
    { gap: 8 },
    {
      remainTF: label('', { w: 368, align: 'left', size: TypeSize.large, color: Look.cinnabar }),
      preBtn: button('功法名录', { w: 176, h: 72, size: TypeSize.normal }),
    },
  ),
});
