import { SkipBox } from '#battle/view/room/SkipBox';
import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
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
  image,
  label,
  medalButton,
  redDot,
  repeat,
  row,
  scroll,
  title,
  view,
} from '#ui/layout/pieces';

export const RuneBossSceneH = bind(CBaseScene, {
  bgImg: backdrop(),
  runeImg: image('rune_circle', { x: 0, y: 208, w: 480, h: 480 }),
  modelBox: box({ x: 0, y: 8, scale: 2.1 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  nameTF: title('', { x: 64, wtop: 136, size: 44, ...ON_PICTURE }),
  rewardBtn: medalButton('排名奖励', { emblem: 'bronze-cup', wright: 16, wtop: 144 }),
  BattleLineupBtn: medalButton('布阵', { emblem: 'sword-array', wright: 16, wtop: 272 }),
  damageBox: backed(
    box(
      { wleft: 16, wtop: 144, w: 264, h: 144 },
      {
        rankTF: label('', { x: 0, y: 40, color: Look.gold }),
        todayTF: label('', { x: 0, y: 0, color: Look.paper, size: TypeSize.small }),
        topHitTF: label('', { x: 0, y: -36, color: Look.paper, size: TypeSize.small }),
      },
    ),
    LookPicture.plate,
  ),
  skillBox: repeat(() => MainBossSkillItem, { x: 0, y: -56, w: 560, h: 96, flow: 'row', gap: 8 }),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: 480 },
      {
        trackBox: row(
          { x: 0, y: 128, w: 640, h: 160, gap: 8 },
          {
            damagePlate: view(() => ScorePlate),
            panel: scroll(
              { horizontal: true, w: 512, h: 160 },
              { proBar: milestoneBar({ w: 512, pitch: 112, fill: false }) },
            ),
          },
        ),
        attemptsView: view(() => AttemptsLine, { x: -120, y: 8 }),
        skipBox: view(() => SkipBox, { x: 208, y: 8 }),
        challengeBtn: button(
          '挑战',
          { main: true, x: -8, y: -96, w: 264, h: 88, size: TypeSize.title },
          { redPointImg: redDot({ x: 124, y: 36 }) },
        ),
        sweepBtn: button('扫荡', { x: 236, y: -96, w: 176, h: 80 }),
        closeBtn: closeButton({ x: -284, y: -96 }),
        residueTF: label('', { x: 0, y: -176, size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    LookPicture.window,
  ),
});
