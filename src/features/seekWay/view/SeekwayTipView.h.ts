import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, countdown, label, title, view } from '#ui/layout/pieces';

export const SeekwayTipViewH = bind(
  CBaseWin,
  {
    titleTF: title('问道开启'),
    banner: view(() => ActivityBanner),
    descTF: label('群雄并起，少侠可愿一战？', { size: TypeSize.large }),
    timeTF: label('', { color: Look.fadedInk }),
    timerTF: countdown('进行中 $1', { color: Look.jade }),
    goBtn: button('前往', { main: true, w: 280 }),
  },
  { gap: 16 },
);
