import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import {
  backed,
  button,
  closeButton,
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
import { belowFoot, HEAD_STRIP, mapFoot, wayStrip } from '../map/mapFrame';
import { EscortMapView } from './EscortMapView';
import { EscortWorldRecordItem } from './EscortWorldRecordItem';

export const ESCORT_FOOT = 248;

const onStrip = { color: Look.paper, size: TypeSize.small };

/** The map lies between a head and a foot of lacquer, on which everything stands that the player reads and presses. */
export const EscortSceneH = bind(CBaseScene, {
  mapView: view(() => EscortMapView, { wleft: 0, wright: 0, wtop: HEAD_STRIP.wtop + 56 }),
  countBox: backed(
    row(
      { ...HEAD_STRIP, h: 56, gap: 24, live: true },
      {
        escortTF: label('', onStrip),
        robTimesTF: label('', onStrip),
        doubleTimeDiImg: row(
          { gap: 8, live: true },
          { timeDescTF: label('', { ...onStrip, color: Look.gold }), stateTF: label('', onStrip) },
        ),
      },
    ),
    HEAD_STRIP.picture,
  ),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.ESCORT }),
  belowImg: belowFoot(),
  proContentImg: wayStrip(ESCORT_FOOT, {
    reachTimeTF: countdown('$1后到达', { x: 0, y: -34, size: TypeSize.small }),
    wayView: view(() => CartProgress, { x: 0, y: 18 }),
  }),
  footBox: mapFoot(ESCORT_FOOT, {
    logBox: stack({ w: 688, h: 72 }, { recordsList: list(() => EscortWorldRecordItem, { w: 664, h: 72, gap: 0 }) }),
    buttonBox: row(
      { w: 688, h: 128, gap: 24, live: true },
      {
        closeBtn: closeButton(),
        recordBtn: medalButton(
          '记录',
          { emblem: 'scroll-unfurled' },
          { recordRedImg: redDot({ wright: -4, wtop: -4 }) },
        ),
        escortBtn: button(
          '前往护送',
          { main: true, w: 240, h: 88 },
          { escortRedImg: redDot({ wright: -4, wtop: -4 }) },
        ),
        finishBtn: medalButton('立即到达', { emblem: 'fast-forward-button' }),
        lineupBtn: medalButton('布阵', { emblem: 'swordman' }),
      },
    ),
  }),
});
