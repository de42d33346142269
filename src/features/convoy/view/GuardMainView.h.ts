import { UiId } from '#framework/UiId';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  column,
  countdown,
  image,
  label,
  medalButton,
  redDot,
  row,
  view,
} from '#ui/layout/pieces';
import { SeasonButtons } from './SeasonButtons';

const line = { color: Look.paper, size: TypeSize.normal };

export const GuardMainViewH = bind(CBaseScene, {
  bgImg: image('backdrop_damo_1', { x: 0, y: 0, ...BACKDROP }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.GUARD }),
  caravanBox: row(
    { wcenterX: 0, wbottom: 592, gap: 8 },
    {
      cartOneImg: image('img_rcbxfy_biaoche04', { w: 220, h: 158 }),
      cartTwoImg: image('img_rcbxfy_biaoche06', { w: 272, h: 195 }),
    },
  ),
  campBox: box(
    { wcenterX: 0, wbottom: 344, w: 720, h: 260 },
    {
      campImg: image('convoy_camp', { x: 0, y: 0 }),
      guardRole: view(() => RoleSpineAni, { x: -92, y: -104, scale: 0.62 }),
      fellowRole: view(() => RoleSpineAni, { x: 92, y: -104, scale: 0.62 }),
    },
  ),
  seasonBox: backed(
    column(
      { wcenterX: 0, wtop: 120, w: 592, h: 200, justify: 'center', gap: 8 },
      {
        activityTimeTF: label('', { ...line, color: Look.gold }),
        dayTimeTF: label('', line),
        areaTF: label('', { ...line, w: 560 }),
        conTF: label('', { ...line, size: TypeSize.small }),
      },
    ),
    LookPicture.plate,
  ),
  seasonButtons: view(() => SeasonButtons, { x: 0, wtop: 360 }),
  stateBox: backed(
    column(
      { wcenterX: 0, wbottom: 256, w: 416, h: 72, justify: 'center' },
      { stateTimeTF: countdown('$1', { size: TypeSize.large, ...ON_PICTURE }) },
    ),
    LookPicture.plate,
  ),
  descTF: label('', { wcenterX: 0, wbottom: 200, size: TypeSize.normal, ...ON_PICTURE }),
  buttonBox: row(
    { wcenterX: 0, wbottom: 72, gap: 40 },
    {
      closeBtn: closeButton(),
      goBtn: button('进入', { main: true, w: 288, h: 104, size: TypeSize.title }, { goRedImg: redDot() }),
      recordBtn: medalButton('战报', { emblem: 'scroll-unfurled' }),
    },
  ),
});
