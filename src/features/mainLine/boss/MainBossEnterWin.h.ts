import { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RewardStrip } from '#model/cell/RewardStrip';
import { defineClip } from '#ui/animation/clips';
import { CBaseWin } from '#ui/base/CBaseWin';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  animated,
  backed,
  box,
  button,
  column,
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
import { MainBossTraitItem } from './MainBossTraitItem';

defineClip('thousandLotteryShake', {
  duration: 1.5,
  wrapMode: 'loop',
  tracks: {
    '': {
      angle: [
        [0, 0],
        [0.08, 12],
        [0.2, -12],
        [0.32, 8],
        [0.4, 0],
      ],
    },
  },
});

const caption = (text: string) => title(text, { w: 64, size: TypeSize.large, color: Look.fadedInk });
const LINE = { w: 560, gap: 8, justify: 'start' } as const;

export const MainBossEnterWinH = bind(CBaseWin, {
  descTF: title(''),
  portraitBox: box(
    { w: 560, h: 432 },
    {
      bgImg: image('', { x: 0, y: 0, w: 560, h: 432 }),
      enemyRoleBox: box({ x: 0, y: -148, scale: 1.5 }),
      plateImg: image('main_tablet', { x: 0, y: -184, w: 440, h: 56, stretch: true }),
      bossNameTF: title('', { x: -192, y: -184, align: 'left', size: 32 }),
      fightTF: label('', { x: 192, y: -184, align: 'right', color: '#ffe08a' }),
      traitAllBox: repeat(() => MainBossTraitItem, { x: -188, y: 212, anchorY: 1, w: 176, gap: 0 }),
      sideBox: column(
        { x: 228, y: 208, anchorY: 1, w: 88, gap: 28, live: true },
        {
          rankBtn: medalButton('排行', { emblem: 'podium-winner' }),
          fundBtn: medalButton('基金', { emblem: 'two-coins' }),
          lotteryBtn: animated(medalButton('抽卡', { emblem: 'present' }), 'thousandLotteryShake'),
        },
      ),
      traitBox: backed(
        box(
          { x: 72, y: 0, w: 336, h: 136, visible: false },
          {
            traitNameTF: label('', { x: -148, y: 40, align: 'left', color: Look.gold }),
            traitDescTF: label('', { x: 0, y: -16, w: 296, wrap: true, size: TypeSize.small, color: Look.paper }),
          },
        ),
        LookPicture.tips,
      ),
    },
  ),
  bossSkillBox: row(LINE, {
    skillsTF: caption('功法'),
    skillsPanel: scroll(
      { horizontal: true, w: 488, h: 96, fill: false },
      { artBox: repeat(() => MainBossSkillItem, { flow: 'row', gap: 8 }) },
    ),
  }),
  firstBox: row(LINE, {
    firstTF: caption('首通'),
    rewardLvBox: view(() => RewardStrip, { w: 392 }),
    qualityKImg: image('', { w: 80, h: 80 }),
    iconImg: image('item_chest-armor', { over: true, w: 64, h: 64 }),
  }),
  btonNode: row(LINE, {
    chapterTF: caption('章节'),
    rewardNumBox: view(() => RewardStrip, { w: 272 }),
    claimBox: box(
      { w: 208, h: 72 },
      {
        claimBtn: button('领取', { x: 0, y: 0, w: 176, h: 72 }, { claimRedImg: redDot({ x: 80, y: 28 }) }),
        chapterHintTF: label('通关本章可领取', { x: 0, y: 0, size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
  }),
  bottomBox: row(
    { gap: 24, h: 96, live: true },
    {
      sweepBtn: button('挂机加速', { w: 208 }, { sweepRedImg: redPoint(RedPointId.HANG_SWEEP_RED) }),
      battleBtn: button('挑战', { main: true, w: 280, h: 96, size: TypeSize.title }),
      limitTF: label('', { w: 280, size: TypeSize.large, color: Look.cinnabar }),
    },
  ),
});
