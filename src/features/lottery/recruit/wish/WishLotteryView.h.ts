import { bind } from '#ui/layout/bind';
import { box, button, column, label, stack, view } from '#ui/layout/pieces';
import { ArtsDrawTab } from '../view/ArtsDrawTab';
import { artsControls, CONTROLS, lightText, ON_NIGHT, STAGE, sky, textPlate } from '../view/pieces';
import { WishLotteryItem } from './WishLotteryItem';

const other = (x: number, y: number) => view(() => WishLotteryItem, { x, y, scale: 0.9 });

export const WishLotteryViewH = bind(
  ArtsDrawTab,
  {
    ...sky('wish', { picture: 'scenery_pond', top: 40 }),
    wishOtherItem1: other(-184, 344),
    wishOtherItem2: other(184, 344),
    wishOtherItem3: other(-232, 152),
    wishOtherItem4: other(232, 152),
    wishItem: view(() => WishLotteryItem, { x: 0, y: 216, scale: 1.7 }),
    xyitemBtn: button('', { x: 0, y: 216, w: 208, h: 208, skin: '' }),
    wishTipBox: stack({ x: 0, y: 392 }, { wishTipTF: label('点击许下心愿', ON_NIGHT) }),
    changeBtn: button('选择心愿', { x: 0, y: 32, h: 72 }),
    containerBox: column(CONTROLS, {
      spaceBox: box({ grow: true }),
      wishDescBox: textPlate({ wishDescHtml: lightText() }),
      ...artsControls(),
    }),
  },
  STAGE,
);
