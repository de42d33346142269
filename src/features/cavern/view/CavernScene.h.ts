import { AdvertisementBtn } from '#features/advertisement/view/AdvertisementBtn';
import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, closeButton, column, image, label, medalButton, progress, row, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { CavernMapView } from './CavernMapView';

export const CavernSceneH = bind(CBaseScene, {
  bgImg: image('cavern_bg', { x: 0, y: 0, ...BACKDROP }),
  mapView: view(() => CavernMapView, { x: 0, y: 16 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  staminaLine: view(() => AttemptsLine, { wleft: -24, wtop: 104 }),
  staminaBar: progress({ wleft: 52, wtop: 160, w: 248, h: 12 }),
  buffBox: backed(
    row(
      { wright: 16, wtop: 108, w: 304, h: 80, gap: 12, justify: 'start', pad: [0, 12, 0, 12] },
      {
        buffImg: image('', { w: 60, h: 60 }),
        textBox: column(
          { w: 204, align: 'start', gap: 0 },
          {
            buffTF: label('', { w: 204, h: 32, align: 'left', color: Look.gold }),
            buffDescTF: label('', { w: 204, h: 28, align: 'left', color: Look.paper, size: TypeSize.small }),
          },
        ),
      },
    ),
    LookPicture.plate,
  ),
  closeBtn: closeButton({ wleft: 24, wbottom: 48 }),
  jumpBox: view(() => SelectCheckItem, { wleft: 136, wbottom: 48 }),
  jumpTF: label('跳过行走', { wleft: 212, wbottom: 68, ...ON_PICTURE }),
  advBtn: view(() => AdvertisementBtn, { wright: 152, wbottom: 44 }),
  lineupBtn: medalButton('阵容', { emblem: 'three-friends', wright: 24, wbottom: 32 }),
});
