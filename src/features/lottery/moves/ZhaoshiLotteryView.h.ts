import { MartialArtsZhaoshiBaseCell } from '#features/martialArts/moves/view/MartialArtsZhaoshiBaseCell';
import { bind } from '#ui/layout/bind';
import { box, column, row, spine, view } from '#ui/layout/pieces';
import { DrawButton } from '../recruit/view/DrawButton';
import { DrawTab } from '../recruit/view/DrawTab';
import { adButton, CONTROLS, drawSwitch, lightText, oddsButton, STAGE, sky, textPlate } from '../recruit/view/pieces';

const prize = (x: number, y: number) => view(() => MartialArtsZhaoshiBaseCell, { x, y });

export const ZhaoshiLotteryViewH = bind(
  DrawTab,
  {
    ...sky('move', { picture: 'scenery_summit', top: -8 }),
    haloSpine: spine('zhaoshizhaomu_cj', { x: 0, y: 112, scale: 0.8, play: 'loop_down', loop: true }),
    sitterSpine: spine('meditate', { x: 0, y: -64, scale: 1.8, play: 'idle', loop: true }),
    prize1: prize(-224, 176),
    prize2: prize(-96, 352),
    prize3: prize(96, 352),
    prize4: prize(224, 176),
    containerBox: column(CONTROLS, {
      spaceBox: box({ grow: true }),
      descBox: textPlate({ descHtml: lightText() }),
      switchBox: row({ gap: 24 }, { jumpBtn: drawSwitch('跳过动画'), probablityBtn: oddsButton(), adBtn: adButton() }),
      btnbox: row(
        { w: 576, gap: 24, justify: 'start' },
        { tenBtn: drawSwitch('十连领悟'), oneLotteryBtn: view(() => DrawButton) },
      ),
    }),
  },
  STAGE,
);
