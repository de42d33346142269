import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  column,
  countdown,
  label,
  list,
  medalButton,
  redDot,
  row,
  stack,
  view,
} from '#ui/layout/pieces';
import { CartProgress } from '../map/CartProgress';
import { EscortMapView } from './EscortMapView';
import { EscortWorldRecordItem } from './EscortWorldRecordItem';

const onPlate = { color: Look.paper, size: TypeSize.normal };

/** The map fills the screen; what the player reads lies on dark plates at its edges. */
export const EscortSceneH = bind(CBaseScene, {
  mapView: view(() => EscortMapView, { sidedAlign: 0 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.ESCORT }),
  countBox: backed(
    column(
      { wleft: 16, wtop: 104, w: 232, h: 88, justify: 'center', gap: 4 },
      { escortTF: label('', onPlate), robTimesTF: label('', onPlate) },
    ),
    LookPicture.plate,
  ),
  doubleTimeDiImg: backed(
    column(
      { wright: 16, wtop: 104, w: 304, h: 88, justify: 'center', gap: 4 },
      { timeDescTF: label('', { color: Look.gold }), stateTF: label('', onPlate) },
    ),
    LookPicture.plate,
  ),
  proContentImg: backed(
    box(
      { wcenterX: 0, wbottom: 256, w: 688, h: 120 },
      {
        reachTimeTF: countdown('$1后到达', { x: 0, y: 36, ...onPlate }),
        wayView: view(() => CartProgress, { x: 0, y: -16 }),
      },
    ),
    LookPicture.plate,
  ),
  logBox: backed(
    stack(
      { wcenterX: 0, wbottom: 152, w: 688, h: 96 },
      { recordsList: list(() => EscortWorldRecordItem, { w: 664, h: 72, gap: 0 }) },
    ),
    LookPicture.plate,
  ),
  buttonBox: row(
    { wcenterX: 0, wbottom: 40, gap: 24 },
    {
      closeBtn: closeButton(),
      recordBtn: medalButton('记录', { emblem: 'scroll-unfurled' }, { recordRedImg: redDot({ wright: -4, wtop: -4 }) }),
      escortBtn: button('前往护送', { main: true, w: 240, h: 88 }, { escortRedImg: redDot({ wright: -4, wtop: -4 }) }),
      finishBtn: medalButton('立即到达', { emblem: 'fast-forward-button' }),
      lineupBtn: medalButton('布阵', { emblem: 'swordman' }),
    },
  ),
});
