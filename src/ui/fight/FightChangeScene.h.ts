import { CBaseScene } from '../base/CBaseScene';
import { bind } from '../layout/bind';
import { Look } from '../layout/look';
import { box, label, spine, title } from '../layout/pieces';

/** Below the banner of a finished task, which often comes with it, and above the titles of result windows. */
const Y = 464;

export const FightChangeSceneH = bind(
  CBaseScene,
  {
    aniBox: spine('fx_zhanli', { x: 0, y: Y - 14, visible: false }),
    wordTF: title('战力', { x: -106, y: Y, size: 36, color: '#f0cf7a', stroke: '#5a1d18' }),
    numberBox: box(
      { x: -62, y: Y, w: 300, h: 48, anchorX: 0 },
      {
        fightTF: label('', { x: 0, y: 0, anchorX: 0, size: 36, color: Look.paper, stroke: '#5a1d18', align: 'left' }),
        addFightTF: label('', { x: 0, y: 0, anchorX: 0, size: 28, stroke: Look.ink, align: 'left' }),
      },
    ),
  },
  { w: 720, h: 1280 },
);
