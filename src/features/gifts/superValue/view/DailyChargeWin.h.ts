import { GiftRow } from '#features/activity/gift/GiftRow';
import { RebateTag } from '#features/activity/gift/RebateTag';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, list, view } from '#ui/layout/pieces';

const SMALL = { size: TypeSize.small, color: Look.fadedInk };

export const DailyChargeWinH = bind(
  CBaseWin,
  {
    headView: windowHead(UiId.SUPER_VALUE),
    bannerBox: box(
      { w: 560, h: 208 },
      {
        banner: view(() => ActivityBanner, { x: 0, y: 0 }),
        dailyReward: view(() => ClaimableCell, { x: 176, y: 16 }),
        dailyTF: label('每日免费', { x: 176, y: -64, ...ON_PICTURE }),
      },
    ),
    chargeList: list(() => GiftRow, { h: 496 }),
    specialBox: backed(
      box(
        { w: 560, h: 192 },
        {
          nameTF: label('', { wleft: 24, wtop: 16, w: 232, size: TypeSize.large, color: Look.cinnabar, align: 'left' }),
          rebateTag: view(() => RebateTag, { wright: 192, wtop: 12 }),
          descTF: label('', { wleft: 24, wtop: 56, w: 336, align: 'left', ...SMALL }),
          rewardBox: view(() => RewardStrip, { wleft: 24, wbottom: 16, w: 336 }),
          limitTitleTF: label('分开购买', { x: 140, y: 40, ...SMALL }),
          limitTF: label('', { x: 224, y: 40, w: 72, ...SMALL }),
          buyBtn: button(' ', { x: 180, y: -24, w: 168, h: 80, main: true }),
        },
      ),
      'gift_klq_dk',
    ),
  },
  { gap: 8 },
);
