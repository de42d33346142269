import { rewardRow } from '#model/cell/pieces';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  countdown,
  label,
  medalButton,
  progress,
  redDot,
  row,
  scroll,
  title,
  view,
} from '#ui/layout/pieces';

const PLACE = { size: TypeSize.small, ...ON_PICTURE, w: 136 };

export const CorpsBossEnterSceneH = bind(CBaseScene, {
  bgImg: backdrop('bg_battle_shrine_ruins'),
  roleBox: box({ x: 0, y: -104, scale: 1.7 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  healthBox: backed(
    box(
      { wcenterX: 0, wtop: 120, w: 560, h: 144 },
      {
        levelTF: title('', { x: 0, y: 40, w: 520, color: Look.gold }),
        proBar: progress({ x: 0, y: 0, w: 512, h: 32 }),
        rateTF: label('', { x: 0, y: 0, ...ON_PICTURE }),
        timeTF: countdown('$1后离去', { x: 0, y: -40, size: TypeSize.small, color: Look.paper }),
      },
    ),
    LookPicture.tips,
  ),
  personRankBtn: medalButton('个人榜', { emblem: 'podium-winner', wleft: 24, wtop: 288 }),
  personRankTF: label('', { wleft: 0, wtop: 408, ...PLACE }),
  corpsRankBtn: medalButton('帮派榜', { emblem: 'tattered-banner', wleft: 24, wtop: 456 }),
  corpsRankTF: label('', { wleft: 0, wtop: 576, ...PLACE }),
  rewBtn: medalButton(
    '宝箱',
    { emblem: 'locked-chest', wright: 24, wtop: 288 },
    { rewRedImg: redDot({ x: 36, y: 36 }) },
  ),
  boxTF: label('', { wright: 0, wtop: 408, ...PLACE }),
  buffBtn: medalButton('鼓舞', { emblem: 'drum', wright: 24, wtop: 456 }),
  buffTF: label('', { wright: 0, wtop: 576, ...PLACE, color: Look.gold }),
  buffTimeTF: countdown('$1', { wright: 0, wtop: 608, ...PLACE }),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: 496 },
      {
        trackBox: row(
          { x: 0, y: 140, w: 640, h: 160, gap: 8 },
          {
            damagePlate: view(() => ScorePlate),
            panel: scroll(
              { horizontal: true, w: 512, h: 160 },
              { achieveBar: milestoneBar({ w: 512, pitch: 112, fill: false }) },
            ),
          },
        ),
        rewardTF: title('挑战奖励', { x: -248, y: 0, color: Look.fadedInk, size: TypeSize.large }),
        list: rewardRow({ x: 72, y: 0, w: 464 }),
        attackNumTF: label('', { x: 0, y: -84 }),
        attackBtn: button(
          '挑战',
          { main: true, x: 0, y: -156, w: 280, h: 88, size: TypeSize.title },
          { attackRedImg: redDot({ x: 132, y: 36 }) },
        ),
        closeBtn: closeButton({ x: -284, y: -156 }),
      },
    ),
    LookPicture.window,
  ),
});
