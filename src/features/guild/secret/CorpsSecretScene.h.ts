import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import { RankItem } from '#features/ranking/view/RankItem';
import { CostItemComp } from '#model/cell/CostItemComp';
import { rewardRow } from '#model/cell/pieces';
import { milestoneBar } from '#model/claim/pieces';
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
  column,
  countdown,
  image,
  label,
  medalButton,
  progress,
  redDot,
  repeat,
  title,
  view,
} from '#ui/layout/pieces';

export const CorpsSecretSceneH = bind(CBaseScene, {
  bgImg: backdrop('bg_battle_secret_tomb'),
  role: box({ x: 40, y: -88, scale: 2 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  /** While nobody has woken the boss. */
  sleepImg: image('ui_emblem_night-sleep', { x: 0, y: 184, w: 160, h: 160 }),
  hintTF: title('', { x: 0, y: 64, w: 560, ...ON_PICTURE }),
  hoursTF: label('', { x: 0, y: 16, w: 560, ...ON_PICTURE }),
  nameBox: backed(
    box(
      { wcenterX: 0, wtop: 120, w: 560, h: 144 },
      {
        nameTF: title('', { x: 0, y: 40, w: 520, color: Look.gold }),
        progress: progress({ x: 0, y: 0, w: 512, h: 32 }),
        processTF: label('', { x: 0, y: 0, ...ON_PICTURE }),
        timeTF: countdown('$1后沉睡', { x: 0, y: -40, size: TypeSize.small, color: Look.paper }),
        restTF: label('', { x: 0, y: -16, color: Look.paper }),
      },
    ),
    LookPicture.tips,
  ),
  rankBox: backed(
    column(
      { wleft: 16, wtop: 288, w: 304, gap: 0, pad: [12, 8, 12, 8] },
      {
        rankTitleTF: title('伤害榜', { size: TypeSize.large, color: Look.gold }),
        rankList: repeat(() => RankItem, { gap: 0, h: 120 }),
      },
    ),
    LookPicture.tips,
  ),
  lookBtn: medalButton('奖励', { emblem: 'bronze-cup', wright: 24, wtop: 288 }),
  lineupBox: repeat(() => MainBossSkillItem, { wcenterX: 0, wbottom: 520, w: 560, h: 96, flow: 'row', gap: 8 }),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: 496 },
      {
        stageBar: milestoneBar({ x: 0, y: 140, w: 600, pitch: 144, fill: false }),
        rewardTF: title('挑战奖励', { x: -248, y: 4, color: Look.fadedInk, size: TypeSize.large }),
        rewardContentBox: rewardRow({ x: 72, y: 4, w: 464 }),
        attemptsView: view(() => AttemptsLine, { x: 0, y: -76 }),
        buyTF: label('', { x: -232, y: -76, w: 208, size: TypeSize.small, color: Look.fadedInk }),
        priceView: view(() => CostItemComp, { x: 192, y: -76 }, { isPriceOnly: true }),
        attackBtn: button(
          '挑战',
          { main: true, x: 0, y: -160, w: 280, h: 88, size: TypeSize.title },
          { attackRedImg: redDot({ x: 132, y: 36 }) },
        ),
        openBtn: button(
          '激活',
          { main: true, x: 0, y: -160, w: 280, h: 88, size: TypeSize.title },
          { costView: view(() => CostItemComp, { x: 0, y: -48 }, { isPriceOnly: true }) },
        ),
        closeBtn: closeButton({ x: -284, y: -160 }),
      },
    ),
    LookPicture.window,
  ),
});
