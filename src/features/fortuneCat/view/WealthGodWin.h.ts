import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, button, closeButton, column, countdown, image, label, list, row, stack, title } from '#ui/layout/pieces';
import { WealthGodRewardItem } from './WealthGodRewardItem';

export const WealthGodWinH = bind(CBaseWin, {
  titleTF: title(' '),
  closeBtn: closeButton(),
  headBox: box(
    { w: 560, h: 280 },
    {
      bgImg: image('', { x: 0, y: 0, w: 560, h: 280 }),
      glowImg: image('ui_guang', { x: 152, y: 0, w: 320, h: 320 }),
      topIconImg: image('', { x: 152, y: 0, w: 224, h: 224 }),
      titleImg: image('', { x: -120, y: 40, scale: 1.3 }),
      timeBox: stack(
        { x: -120, y: -88, w: 256, h: 40 },
        {
          plateImg: image(LookPicture.plate, { w: 256, h: 40, stretch: true }),
          acTimeTF: countdown('剩余时间：$1', { w: 224, size: TypeSize.small, color: Look.paper }),
        },
      ),
    },
  ),
  offerBox: stack(
    { w: 560, h: 328 },
    {
      chooseBox: column(
        { w: 560 },
        {
          hintTF: label('挑一样心仪的，小宠替你叼来', { color: Look.fadedInk }),
          rewardList: list(() => WealthGodRewardItem, {
            horizontal: true,
            w: 540,
            h: 192,
            gap: 16,
            pad: 8,
            grow: false,
            fill: false,
          }),
          bottomBox: row(
            { gap: 24, live: true },
            {
              adBtn: button(
                '',
                { w: 240, skin: 'btn_green' },
                {
                  videoImg: image('ui_emblem_film-projector', { x: -76, y: 0, w: 52, h: 52 }),
                  refreshTF: label('刷新', { x: -12, y: 0, size: TypeSize.large, color: Look.paper }),
                  adTF: label('', { x: 56, y: 0, w: 72, color: Look.paper }),
                },
              ),
              drawBtn: button('领取', { w: 240, main: true }),
            },
          ),
        },
      ),
      waitBox: stack(
        { w: 560, h: 328 },
        {
          dkImg: image('', { w: 560, h: 240 }),
          waitDescTF: label('', { x: 0, y: 48, w: 496, size: TypeSize.title, bold: true, ...ON_PICTURE }),
          waitTimeTF: countdown('$1', { x: 0, y: -36, size: 64, ...ON_PICTURE }),
        },
      ),
    },
  ),
});
