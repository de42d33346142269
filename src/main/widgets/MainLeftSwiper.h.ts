import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, row, view } from '#ui/layout/pieces';
import { CARD_SIZE, MainSwiperCard } from './MainSwiperCard';

const card = (place: number) => view(() => MainSwiperCard, { x: place * CARD_SIZE.w, y: 0 });

export const MainLeftSwiperH = bind(
  CBaseView,
  {
    windowBox: box(
      { x: 0, y: 0, ...CARD_SIZE },
      { containerBox: box({ x: 0, y: 0 }, { cardOne: card(-1), cardTwo: card(0), cardThree: card(1) }) },
    ),
    pointBox: row({ x: 0, y: -43, gap: 4, h: 12 }),
  },
  CARD_SIZE,
);
