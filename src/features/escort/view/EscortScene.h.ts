import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { backed, button, closeButton, label, list, medalButton, redDot, row, stack, view } from '#ui/layout/pieces';
import { arrivalTime, belowFoot, HEAD_STRIP, mapFoot, ON_STRIP, wayStrip } from '../map/mapFrame';
import { EscortMapView } from './EscortMapView';
import { EscortWorldRecordItem } from './EscortWorldRecordItem';

export const ESCORT_FOOT = 248;

export const EscortSceneH = bind(CBaseScene, {
  mapView: view(() => EscortMapView, { wleft: 0, wright: 0, wtop: HEAD_STRIP.wtop + 56 }),
  countBox: backed(
    row(
      { ...HEAD_STRIP, h: 56, gap: 24, live: true },
      {
        escortTF: label('', ON_STRIP),
        robTimesTF: label('', ON_STRIP),
        doubleTimeDiImg: row(
          { gap: 8, live: true },
          { timeDescTF: label('', { ...ON_STRIP, color: Look.gold }), stateTF: label('', ON_STRIP) },
        ),
      },
    ),
    HEAD_STRIP.picture,
  ),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.ESCORT }),
  belowImg: belowFoot(),
  proContentImg: wayStrip(ESCORT_FOOT, { reachTimeTF: arrivalTime() }),
  footBox: mapFoot(ESCORT_FOOT, {
    logBox: stack({ w: 688, h: 72 }, { recordsList: list(() => EscortWorldRecordItem, { w: 664, h: 72, gap: 0 }) }),
    // Buttons that show only on the way stand at the end, so that the main button keeps the middle.
    buttonBox: row(
      { w: 688, h: 128, gap: 24 },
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
        lineupBtn: medalButton('布阵', { emblem: 'sword-array' }),
        finishBtn: medalButton(
          '立即到达',
          { emblem: 'wingfoot' },
          { speedCostTF: label('', { x: 0, y: 44, ...ON_PICTURE }) },
        ),
      },
    ),
  }),
});
