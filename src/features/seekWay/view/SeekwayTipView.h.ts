import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, countdown, image, label, title } from '#ui/layout/pieces';

export const SeekwayTipViewH = bind(
  CBaseWin,
  {
    titleTF: title('问道开启'),
    bannerImg: image('vista_xueling_560x240', { w: 560, h: 240 }),
    descTF: label('群雄并起，共问大道。少侠可愿一战？', { size: TypeSize.large }),
    timeTF: label('', { color: Look.fadedInk }),
    timerTF: countdown('进行中 $1', { color: Look.jade }),
    goBtn: button('前往', { main: true, w: 280 }),
  },
  { gap: 16 },
);
