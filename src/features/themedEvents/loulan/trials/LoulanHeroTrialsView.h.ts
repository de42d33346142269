import { ON_NIGHT } from '#features/lottery/recruit/view/pieces';
import { nightStage } from '#features/lottery/theme/view/pieces';
import { bannerTitle } from '#model/cell/bannerTitle';
import { RewardStrip } from '#model/cell/RewardStrip';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, countdown, image, label, list, stack, view } from '#ui/layout/pieces';
import { EventTab } from '../../shared/EventTab';
import { LoulanHeroTrialsItem } from './LoulanHeroTrialsItem';

export const LoulanHeroTrialsViewH = bind(
  EventTab,
  {
    stageBox: nightStage('dunes_orange', {
      decorateImg: image('', { x: 0, y: -40, w: 480, h: 480, alpha: 0.35 }),
      enemyRoleBox: box({ x: 0, wbottom: 208, w: 8, h: 8, scale: 2 }),
      titleTF: bannerTitle(),
      timeTF: countdown('剩余时间：$1', {
        wleft: 36,
        wtop: 88,
        w: 320,
        align: 'left',
        ...ON_NIGHT,
        size: TypeSize.small,
      }),
      nameBox: stack(
        { wcenterX: 0, wbottom: 144, w: 320, h: 56 },
        {
          nameDiImg: image('', { w: 320, h: 56, stretch: true }),
          bossNameTF: label('', { w: 280, size: TypeSize.large, stroke: Look.ink }),
        },
      ),
      preBox: box(
        { wcenterX: 0, wbottom: 16, w: 592, h: 112 },
        {
          preDiImg: image('', { x: 0, y: 0, w: 592, h: 112, stretch: true }),
          preTF: label('击败可得', { x: -224, y: 0, w: 112, color: Look.paper }),
          preList: view(() => RewardStrip, { x: 56, y: 0, w: 440 }),
        },
      ),
    }),
    enemyBox: box(
      { w: 640, h: 176 },
      {
        bossListDiImg: image('', { x: 0, y: 0, w: 640, h: 176, stretch: true }),
        enemyList: list(() => LoulanHeroTrialsItem, { horizontal: true, x: 0, y: 0, w: 608, h: 160, gap: 8 }),
      },
    ),
    attackBtn: button('挑战', { main: true, w: 280, h: 96, size: TypeSize.title }),
  },
  { w: 640, h: 1000, gap: 8 },
);
