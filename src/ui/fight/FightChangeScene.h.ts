import { CBaseScene } from '../base/CBaseScene';
import { bind } from '../layout/bind';
import { Look } from '../layout/look';
import { box, label, spine, title } from '../layout/pieces';

/** Below the banner of a finished task, which often comes with it, and above the titles of result scenes. */
export const BANNER_Y = 464;
export const BANNER_HEIGHT = 88;

export const FightChangeSceneH = bind(
  CBaseScene,
  {
    bannerBox: box(
      { x: 0, y: BANNER_Y },
      {
        aniBox: spine('fx_zhanli', { x: 0, y: -14, visible: false }),
        wordTF: title('战力', { x: -106, y: 0, size: 36, color: '#f0cf7a', stroke: '#5a1d18' }),
        numberBox: box(
          { x: -62, y: 0, w: 300, h: 48, anchorX: 0 },
          {
            fightTF: label('', {
              x: 0,
              y: 0,
              anchorX: 0,
              size: 36,
              color: Look.paper,
              stroke: '#5a1d18',
              align: 'left',
            }),
            addFightTF: label('', { x: 0, y: 0, anchorX: 0, size: 28, stroke: Look.ink, align: 'left' }),
          },
        ),
      },
    ),
  },
  { w: 720, h: 1280 },
);
