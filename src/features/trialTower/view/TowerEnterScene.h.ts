import { BattleType } from '#battle/sim/data/BattleType';
import { SkipBox } from '#battle/view/room/SkipBox';
import { DifficultyRatingBtn } from '#features/difficultyRating/view/DifficultyRatingBtn';
import { rewardRow } from '#model/cell/pieces';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  countdown,
  image,
  label,
  medalButton,
  progress,
  title,
  view,
} from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { TowerColumn } from './TowerColumn';

export const SHEET_HEIGHT = 416;

export const TowerEnterSceneH = bind(CBaseScene, {
  bgImg: image('bg_tower', { x: 0, y: 0, ...BACKDROP }),
  towerPanel: view(() => TowerColumn, { x: 0, y: 140 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  diffBtn: view(() => CommonSelectMenuButton, { wleft: 24, wtop: 128 }),
  ratingBtn: view(() => DifficultyRatingBtn, { wright: 24, wtop: 128 }, { ratingType: BattleType.TOWER.name }),
  rankBtn: medalButton('排行', { emblem: 'podium-winner', wleft: 16, wtop: 232 }),
  BattleLineupBtn: medalButton('布阵', { emblem: 'sword-array', wleft: 16, wtop: 360 }),
  fundBtn: medalButton('基金', { emblem: 'pagoda', wleft: 16, wtop: 488 }),
  infoBtn: medalButton('攻略', { emblem: 'secret-book', wright: 16, wtop: 232 }),
  rewardBtn: medalButton(
    '每日奖励',
    { emblem: 'present', wright: 16, wtop: 360 },
    { oldMaxLvTF: label('', { x: 0, y: -82, ...ON_PICTURE }), redImg: redPoint('TOWER_DAILY') },
  ),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: SHEET_HEIGHT },
      {
        rewardBox: box(
          { x: 0, y: 120, w: 640, h: 128 },
          {
            captionTF: title('首通奖励', { x: -232, y: 0, color: Look.fadedInk, size: TypeSize.large }),
            rewardContentBox: rewardRow({ x: 72, y: 0, w: 440 }),
          },
        ),
        noticeTF: title('', { x: 0, y: 120, color: Look.cinnabar }),
        proBox: box(
          { x: 0, y: 12, w: 640, h: 48 },
          {
            proCaptionTF: label('宝箱进度', { x: -232, y: 0, color: Look.fadedInk }),
            proBar: progress({ x: 56, y: 0, w: 400 }),
            proTF: label('', { x: 56, y: 0, color: Look.paper, stroke: Look.ink }),
          },
        ),
        costTimeTF: countdown('重置:$1', { x: 0, y: -52, color: Look.fadedInk, size: TypeSize.small }),
        startBtn: button('挑战', { main: true, x: 0, y: -128, w: 280, h: 88, size: TypeSize.title }),
        skipBox: view(() => SkipBox, { x: 228, y: -128 }),
        closeBtn: closeButton({ x: -284, y: -128 }),
      },
    ),
    LookPicture.window,
  ),
});
