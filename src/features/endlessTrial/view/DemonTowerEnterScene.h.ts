import { BattleType } from '#battle/sim/data/BattleType';
import { DifficultyRatingBtn } from '#features/difficultyRating/view/DifficultyRatingBtn';
import { rewardRow } from '#model/cell/pieces';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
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
  redDot,
  repeat,
  title,
  view,
} from '#ui/layout/pieces';
import { DemonTowerBuffCellItem } from './DemonTowerBuffCellItem';

const SHEET_HEIGHT = 456;

export const DemonTowerEnterSceneH = bind(CBaseScene, {
  bgImg: image('backdrop_jianzhong_1', { x: 0, y: 0, ...BACKDROP }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  titleTF: title('', { x: 0, wtop: 128, size: 44, ...ON_PICTURE }),
  bestBox: backed(
    box({ x: 0, wtop: 192, w: 240, h: 44 }, { bestTF: label('', { x: 0, y: 0, w: 208, color: Look.paper }) }),
    LookPicture.plate,
  ),
  enemyRoleBox: box({ x: 0, wbottom: SHEET_HEIGHT + 96, scale: 1.7 }),
  enemyBox: backed(
    box(
      { x: 0, wbottom: SHEET_HEIGHT + 24, w: 320, h: 72 },
      {
        nameTF: label('', { x: 0, y: 16, color: Look.paper }),
        fightTF: label('', { x: 0, y: -16, size: TypeSize.small }),
      },
    ),
    LookPicture.plate,
  ),
  ratingBtn: view(() => DifficultyRatingBtn, { wright: 24, wtop: 128 }, { ratingType: BattleType.ENDLESS.name }),
  rankBtn: medalButton('排行', { emblem: 'podium-winner', wleft: 16, wtop: 216 }),
  deployBtn: medalButton('布阵', { emblem: 'sword-array', wleft: 16, wtop: 344 }),
  fundBtn: medalButton('基金', { emblem: 'mountain-cave', wleft: 16, wtop: 472 }),
  rewardsBtn: medalButton('快速奖励', { emblem: 'present', wright: 16, wtop: 216 }),
  stageCell: view(() => ClaimableCell, { wright: 24, wtop: 344, visible: false }),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: SHEET_HEIGHT },
      {
        firstCaptionTF: title('首通', { x: -288, y: 136, color: Look.fadedInk, size: TypeSize.large }),
        firstRew: view(() => ClaimableCell, { x: -192, y: 136 }),
        captionTF: title('通关', { x: -64, y: 136, color: Look.fadedInk, size: TypeSize.large }),
        rewardsBox: rewardRow({ x: 144, y: 136, w: 320, justify: 'start' }),
        additionTF: label('今日加成', { x: -312, y: 60, anchorX: 0, align: 'left', color: Look.fadedInk }),
        timeTF: countdown('$1后重置', { x: 312, y: 60, anchorX: 1, align: 'right', color: Look.fadedInk }),
        additionList: repeat(() => DemonTowerBuffCellItem, { x: 0, y: -8, w: 656, h: 96, flow: 'row', gap: 12 }),
        challengeBtn: button(
          '挑战',
          { main: true, x: -8, y: -120, w: 280, h: 88, size: TypeSize.title },
          { redPoint: redDot({ x: 132, y: 36 }) },
        ),
        presetBtn: button('加成预设', { x: 240, y: -120, w: 176, h: 80 }),
        closeBtn: closeButton({ x: -284, y: -120 }),
        autoConTF: label('', { x: 0, y: -182, color: Look.fadedInk, size: TypeSize.small }),
      },
    ),
    LookPicture.window,
  ),
});
