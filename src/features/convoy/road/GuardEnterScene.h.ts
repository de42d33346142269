import { CartProgress } from '#features/escort/map/CartProgress';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, column, countdown, medalButton, redDot, row, view } from '#ui/layout/pieces';
import { SeasonButtons } from '../view/SeasonButtons';
import { GuardMapView } from './GuardMapView';
import { GuardSkillPostView } from './GuardSkillPostView';

const onPlate = { color: Look.paper, size: TypeSize.normal };
const dot = () => redDot({ wright: -4, wtop: -4 });

/** The map fills the screen; what the player reads lies on dark plates at its edges. */
export const GuardEnterSceneH = bind(CBaseScene, {
  mapView: view(() => GuardMapView, { sidedAlign: 0 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.GUARD }),
  timeBox: backed(
    column(
      { wcenterX: 0, wtop: 104, w: 416, h: 56, justify: 'center' },
      { acitivityTimerTF: countdown('镖路$1后关闭', onPlate) },
    ),
    LookPicture.plate,
  ),
  postView: view(() => GuardSkillPostView, { wcenterX: 0, wtop: 176 }),
  seasonButtons: view(() => SeasonButtons, { x: 0, wtop: 184 }),
  proContentImg: backed(
    box(
      { wcenterX: 0, wbottom: 176, w: 688, h: 120 },
      {
        reachTimerTF: countdown('$1后到达', { x: 0, y: 36, ...onPlate }),
        wayView: view(() => CartProgress, { x: 0, y: -16 }),
      },
    ),
    LookPicture.plate,
  ),
  buttonBox: row(
    { wcenterX: 0, wbottom: 56, gap: 24 },
    {
      closeBtn: closeButton(),
      recordBtn: medalButton('战报', { emblem: 'scroll-unfurled' }),
      guardBox: button('押运', { main: true, w: 240, h: 88 }, { guardRedImg: dot() }),
      rewBox: medalButton('镖银', { emblem: 'chest' }, { rewardRedImg: dot() }),
      protectBtn: medalButton('加护', { emblem: 'checked-shield' }),
    },
  ),
});
