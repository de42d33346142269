import { starRowBox } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, redDot, title, view } from '#ui/layout/pieces';
import { AchieveRankShowItem } from './AchieveRankShowItem';

const ON_PICTURE = { color: Look.paper, stroke: Look.ink, align: 'left' } as const;

export const AchieveRankTopItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 560, h: 200 }),
    showBox: view(() => AchieveRankShowItem, { x: -192, y: 0 }),
    nameBgImg: image('', { x: 36, y: 52, w: 296, h: 60, stretch: true }),
    rankNameTF: title('', { x: 36, y: 52, w: 240, size: 32 }),
    baseBox: box(
      { x: 0, y: -32 },
      {
        iconImg: image('', { x: -60, y: 0, w: 76, h: 76 }),
        frameImg: image('', { x: -60, y: 0, w: 88, h: 88 }),
        crownImg: image('rank_1', { x: -98, y: 32, w: 36, h: 36 }),
        playerNameTF: label('', { ...ON_PICTURE, x: 0, y: 20, w: 240, size: TypeSize.large }),
        starBox: starRowBox({ x: 60, y: -20 }),
        levelTF: label('', { ...ON_PICTURE, x: 136, y: -20, w: 96 }),
      },
    ),
    emptyTF: label('虚位以待', { ...ON_PICTURE, align: 'center', x: 36, y: -32, size: TypeSize.large }),
    redImg: redDot({ x: 252, y: 72, w: 36, h: 36 }),
  },
  { w: 560, h: 200 },
);
