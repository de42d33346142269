import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { column, image, label, row, spine, stack, title, view } from '#ui/layout/pieces';
import { CARD_GAP, sixDays } from '../../view/pieces';
import { LoopSignIRewardItem } from './LoopSignIRewardItem';

export const LoopSignWinH = bind(
  CBaseWin,
  {
    titleTF: title('七日之约'),
    headBox: row(
      { fill: true, h: 144 },
      {
        hostBox: stack(
          { w: 176, h: 144 },
          { hostSpine: spine('laoye_1', { scale: 1.4 }), hostImg: image('npc_laoye_nan', { w: 144, h: 144 }) },
        ),
        wordsBox: column(
          { grow: true, align: 'start', gap: 8 },
          {
            sloganTF: title('日日来，日日有', { size: 44, color: Look.cinnabar }),
            hintTF: label('七日一轮，漏领的都替少侠留着', { color: Look.fadedInk }),
          },
        ),
      },
    ),
    dayBox: sixDays(() => LoopSignIRewardItem, { h: 176 }),
    item7: view(() => LoopSignIRewardItem, { w: 560, h: 176 }),
  },
  { gap: CARD_GAP },
);
