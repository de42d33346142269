import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, image, label, redDot, row, view } from '#ui/layout/pieces';
import { AppletInviteFirstItem } from './AppletInviteFirstItem';

export const ApplettInviteFirstViewH = bind(
  CBaseView,
  {
    descTF: label('', { wrap: true, w: 512, color: Look.fadedInk }),
    dealBox: row(
      { gap: 40 },
      {
        inviteeSlot: view(() => AppletInviteFirstItem),
        arrowImg: image('arrow_right', { w: 48, h: 48 }),
        prizeBox: column(
          { w: 128, h: 152, gap: 4, justify: 'center' },
          { prizeCell: view(() => RewardCell), prizeTF: label('', { w: 128, size: TypeSize.small }) },
        ),
      },
    ),
    shareBox: backed(
      row(
        { w: 560, h: 104, pad: [0, 16, 0, 24] },
        {
          shareTF: label('', { w: 320, align: 'left' }),
          shareBtn: button('分享', { w: 160, h: 72 }, { shareDot: redDot() }),
        },
      ),
      LookPicture.card,
    ),
    actionBox: row(
      { gap: 24 },
      { oneKeyBtn: button('直接完成', { w: 248 }), inviteBtn: button('邀请', { main: true }, { inviteDot: redDot() }) },
    ),
  },
  { w: 560, h: 480 },
);
