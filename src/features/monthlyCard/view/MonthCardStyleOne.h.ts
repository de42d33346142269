import { ClaimableCell } from '#model/claim/ClaimableCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, countdown, label, repeat, richText, row, scroll, view } from '#ui/layout/pieces';
import { CardFace } from './CardFace';
import { permanentFrom } from './permanentFrom';

export const CELL_SCALE = 0.72;
const caption = (text: string) => label(text, { size: TypeSize.small, color: Look.fadedInk });

export const MonthCardStyleOneH = bind(
  CBaseView,
  {
    faceView: view(() => CardFace),
    descPanel: scroll(
      { grow: false, h: 72, align: 'start', pad: [0, 24, 0, 24] },
      { descHtml: richText('', { w: 512, align: 'left' }) },
    ),
    bottomBox: row(
      { fill: true, pad: [0, 16, 0, 24], gap: 8 },
      {
        rewardsBox: row(
          { grow: true, justify: 'start', gap: 24, live: true },
          {
            buyBox: column(
              { gap: 4 },
              { buyTF: caption('立得'), buyReward: view(() => ClaimableCell, { scale: CELL_SCALE }) },
            ),
            dailyBox: column(
              { gap: 4, align: 'start', live: true },
              { dailyTF: caption('每日可领'), dailyList: repeat(() => ClaimableCell, { flow: 'row', gap: 8, h: 80 }) },
            ),
          },
        ),
        actionBox: column(
          { gap: 4 },
          {
            lackTF: label('', { w: 200, size: TypeSize.small, color: Look.cinnabar }),
            timeTF: countdown('剩余：$1', {
              over: true,
              w: 200,
              size: TypeSize.small,
              color: Look.jade,
              format: permanentFrom(3650, '永久'),
            }),
            buyBtn: button('领取', { main: true, w: 192 }),
          },
        ),
      },
    ),
  },
  { frame: 'card', w: 560, gap: 12, pad: [0, 0, 16, 0] },
);
