import { CBaseScene } from '../base/CBaseScene';
import { NEWS_HEIGHT } from '../layers/newsTop';
import { bind } from '../layout/bind';
import { Look, TypeSize } from '../layout/look';
import { box, label, spine, title } from '../layout/pieces';

export const FightChangeSceneH = bind(
  CBaseScene,
  {
    bannerBox: box(
      { x: 0, y: 464, w: 440, h: NEWS_HEIGHT },
      {
        aniBox: spine('fx_zhanli', { x: 0, y: 0, visible: false }),
        wordTF: title('战力', { x: -104, y: 0, size: 32, color: '#f0cf7a', stroke: '#5a1d18' }),
        numberBox: box(
          { x: -64, y: 0, w: 300, h: 48, anchorX: 0 },
          {
            fightTF: label('', {
              x: 0,
              y: 0,
              anchorX: 0,
              size: TypeSize.large,
              color: Look.paper,
              stroke: '#5a1d18',
              align: 'left',
            }),
            addFightTF: label('', { x: 0, y: 0, anchorX: 0, size: TypeSize.large, stroke: Look.ink, align: 'left' }),
          },
        ),
      },
    ),
  },
  { w: 720, h: 1280 },
);
