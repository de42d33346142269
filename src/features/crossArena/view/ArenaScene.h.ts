import { RankingView } from '#features/ranking/view/RankingView';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, countdown, image, medalButton, row, view } from '#ui/layout/pieces';

const HEAD = 96;
const FOOT = 152;
/** The podium stands before the backdrop, the list on paper. */
const PODIUM = 376;

export const ArenaSceneH = bind(CBaseScene, {
  bgImg: image('backdrop_DJ_1', { x: 0, y: 0, ...BACKDROP }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  sheetImg: image(LookPicture.window, { wcenterX: 0, wtop: HEAD + PODIUM, wbottom: FOOT, w: 640, stretch: true }),
  timeBox: backed(
    box(
      { wcenterX: 0, wtop: HEAD + 8, w: 336, h: 44 },
      { timeTF: countdown('赛季倒计时：$1', { x: 0, y: 0, color: Look.paper, endedText: '赛季已经结束' }) },
    ),
    LookPicture.plate,
  ),
  rankView: view(() => RankingView, { wcenterX: 0, wtop: HEAD + 60, wbottom: FOOT + 40, w: 560 }),
  buttonBox: row(
    { wcenterX: 0, wbottom: 40, gap: 24 },
    {
      closeBtn: closeButton(),
      rankingRewardBtn: medalButton('奖励', { emblem: 'laurels-trophy' }),
      attackBtn: button(
        '挑战',
        { main: true, w: 240, h: 88, size: TypeSize.title },
        { redPoint: redPoint(UiId.ARENA) },
      ),
      storeBtn: medalButton('商店', { emblem: 'shop' }),
      fundBtn: medalButton('基金', { emblem: 'crossed-swords' }),
    },
  ),
});
