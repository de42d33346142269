import { CostItemComp } from '#model/cell/CostItemComp';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, list, progress, repeat, row, title, view } from '#ui/layout/pieces';
import { CorpsDonateItem } from './CorpsDonateItem';
import { CorpsDonateRecordItem } from './CorpsDonateRecordItem';

export const CorpsDonateWinH = bind(
  CBaseWin,
  {
    titleTF: title('捐献'),
    levelBox: backed(
      box(
        { w: 560, h: 112 },
        {
          corpsLvTF: label('', { x: -252, y: 20, w: 152, align: 'left', size: TypeSize.large, color: Look.cinnabar }),
          levelHintTF: label('', {
            ...{ x: -252, y: -22, w: 300, align: 'left' },
            ...{ size: TypeSize.small, color: Look.fadedInk },
          }),
          proBar: progress({ x: 88, y: 20, w: 336 }),
          expTF: label('', { x: 88, y: 20, w: 336, size: TypeSize.small, ...ON_PICTURE }),
        },
      ),
      LookPicture.card,
    ),
    activeBox: row(
      { gap: 8 },
      { activePlate: view(() => ScorePlate), activeBar: milestoneBar({ w: 432, pitch: 112, fill: false }) },
    ),
    recordTitleTF: label('今日统计', { color: Look.cinnabar }),
    recordPanel: list(() => CorpsDonateRecordItem, { h: 120, gap: 0, grow: false, empty: '今日尚无人捐献' }),
    donatePanel: repeat(() => CorpsDonateItem, { flow: 'row', w: 560, h: 256, gap: 8 }),
    priceBox: box(
      { w: 560, h: 40 },
      {
        reminTimesTF: label('', { x: -264, y: 0, w: 328, align: 'left' }),
        costItem: view(() => CostItemComp, { x: 168, y: 0 }),
      },
    ),
    donateBtn: button('捐献', { main: true }),
  },
  { gap: 12 },
);
