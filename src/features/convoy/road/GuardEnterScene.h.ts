import { arrivalTime, belowFoot, HEAD_STRIP, mapFoot, ON_STRIP, wayStrip } from '#features/escort/map/mapFrame';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { backed, box, button, closeButton, countdown, medalButton, redDot, row, view } from '#ui/layout/pieces';
import { SeasonButtons } from '../view/SeasonButtons';
import { GuardMapView } from './GuardMapView';
import { GuardSkillPostView } from './GuardSkillPostView';

export const GUARD_FOOT = 168;

const dot = () => redDot({ wright: -4, wtop: -4 });
const HEAD = 136;

export const GuardEnterSceneH = bind(CBaseScene, {
  mapView: view(() => GuardMapView, { wleft: 0, wright: 0, wtop: HEAD_STRIP.wtop + HEAD }),
  postView: view(() => GuardSkillPostView, { wcenterX: 0, wtop: HEAD_STRIP.wtop + HEAD + 16 }),
  headBox: backed(
    box(
      { ...HEAD_STRIP, h: HEAD },
      {
        seasonButtons: view(() => SeasonButtons, { x: 0, y: 8 }),
        acitivityTimerTF: countdown('镖路$1后关闭', { x: 0, y: 8, ...ON_STRIP }),
      },
    ),
    HEAD_STRIP.picture,
  ),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.GUARD }),
  belowImg: belowFoot(),
  proContentImg: wayStrip(GUARD_FOOT, { reachTimerTF: arrivalTime() }),
  footBox: mapFoot(GUARD_FOOT, {
    buttonBox: row(
      { w: 688, h: 128, gap: 24, live: true },
      {
        closeBtn: closeButton(),
        recordBtn: medalButton('战报', { emblem: 'scroll-unfurled' }),
        guardBox: button('押运', { main: true, w: 240, h: 88 }, { guardRedImg: dot() }),
        rewBox: medalButton('镖银', { emblem: 'chest' }, { rewardRedImg: dot() }),
        protectBtn: medalButton('加护', { emblem: 'checked-shield' }),
      },
    ),
  }),
});
