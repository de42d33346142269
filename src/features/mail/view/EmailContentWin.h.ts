import { RewardCell } from '#model/cell/RewardCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, list, richText, scroll, stack, title } from '#ui/layout/pieces';

const SIGNATURE = { fill: true, align: 'right', size: TypeSize.small, color: Look.fadedInk } as const;

export const EmailContentWinH = bind(CBaseWin, {
  titleTF: title('', { w: 320 }),
  panel: scroll(
    { h: 280, align: 'start', pad: [0, 24, 0, 24] },
    { contentHtml: richText('', { w: 512, size: TypeSize.large }) },
  ),
  signatureBox: column(
    { fill: true, gap: 4, pad: [0, 24, 0, 24] },
    { authorTF: label('', SIGNATURE), timeTF: label('', SIGNATURE) },
  ),
  rewardBox: column(
    { fill: true, gap: 0 },
    {
      rewardLineImg: image('divider', { w: 544, h: 16, stretch: true }),
      rewList: list(() => RewardCell, { horizontal: true, grow: false, gap: 16, pad: 16, h: 142 }),
      drawImg: image('seal_已领', { wright: 32, wcenterY: 0, w: 64, h: 96, angle: 12 }),
    },
  ),
  buttonBox: stack({}, { drawBtn: button('领取', { main: true }), deleteBtn: button('删除') }),
});
