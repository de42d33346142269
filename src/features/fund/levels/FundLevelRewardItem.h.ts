import { ClaimableCell } from '#model/claim/ClaimableCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, progress, repeat, row, stack } from '#ui/layout/pieces';

export const TRACK_WIDTH = 112;
export const FREE_WIDTH = 152;
export const CELL_GAP = 12;
const HEIGHT = 112;

export const FundLevelRewardItemH = bind(
  CBaseView,
  {
    trackBox: box(
      { w: TRACK_WIDTH, h: HEIGHT },
      {
        wayBar: progress({ x: 0, y: -36, w: 88, h: 16, angle: -90 }),
        pointImg: image('', { x: 0, y: 24, w: 104, h: 44, stretch: true }),
        conditionTF: label('', { x: 0, y: 24, w: 88, size: TypeSize.normal }),
      },
    ),
    cardBox: backed(
      box(
        { grow: true, h: HEIGHT },
        {
          freeList: repeat(() => ClaimableCell, { flow: 'row', gap: CELL_GAP, x: 0, y: 0, anchorX: 0, wleft: 32 }),
          chargeBox: stack(
            { wleft: FREE_WIDTH, wright: 8, wcenterY: 0, h: HEIGHT - 12 },
            {
              chargeImg: image('sign_klq_dk', { sidedAlign: 0, stretch: true }),
              chargeList: repeat(() => ClaimableCell, { flow: 'row', gap: 24 }),
            },
          ),
          stateBox: row(
            { wright: 16, wcenterY: 0, w: 136, h: 72 },
            {
              drawBtn: button('领取', { x: 0, y: 0, w: 136, h: 72, size: TypeSize.normal, main: true }),
              isNotTF: label('未达成', { x: 0, y: 0, color: Look.fadedInk }),
            },
          ),
        },
      ),
      LookPicture.card,
    ),
  },
  { flow: 'row', gap: 8, w: 560, h: HEIGHT },
);
