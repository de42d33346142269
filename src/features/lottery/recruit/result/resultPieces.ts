import type { Component } from '#engine/scene/Component';
import type { NodesOf } from '#ui/layout/Piece';
import { button, image, label, view } from '#ui/layout/pieces';
import { DrawButton } from '../view/DrawButton';
import { cover, headline, nightSky, ON_NIGHT, textPlate } from '../view/pieces';

// What the layouts of all results have in common. Cards are about 152 wide, and stand around their box's middle.

type CardClass<Card> = () => new () => Card;

export const CARD_AREA = { x: 0, y: 56, w: 720, h: 760 };
export const BUTTON_ROW = { x: 0, y: -496, gap: 32 };

/** `rewardBox` shows what a row pays with every draw. */
export const resultHead = () => ({
  bgImg: nightSky(),
  ...headline('恭喜获得'),
  rewardBox: textPlate(
    { giftTF: label('另赠', ON_NIGHT), iconImg: image('', { w: 56, h: 56 }), amountTF: label('×000', ON_NIGHT) },
    { x: 0, y: -352, w: 280, h: 64, visible: false },
  ),
});

export const backButton = () => button('确定', { h: 96 });

export const resultButtons = () => ({
  backBtn: backButton(),
  lotteryBtn: view(() => DrawButton),
});

export const resultCover = () => cover({ sidedAlign: 0, w: 720, h: 1280 });

/** A light behind a card that stands alone, so that it isn't lost in the night. */
export const spotlight = () => ({ lightImg: image('ui_guang', { x: 0, y: 0, w: 960, h: 960 }) });

export const oneCard = <Card extends Component>(card: CardClass<Card>) =>
  view(card, { x: 0, y: 0, scale: 1.8, visible: false });

export function fiveCards<Card extends Component>(card: CardClass<Card>) {
  const at = (x: number, y: number) => view(card, { x, y, scale: 1.2, visible: false });
  return {
    itemOne: at(-116, 168),
    itemTwo: at(116, 168),
    itemThree: at(-220, -152),
    itemFour: at(0, -152),
    itemFive: at(220, -152),
  };
}

/** Ten cards in rows of three, four and three. */
export function tenCards<Card extends Component>(card: CardClass<Card>) {
  const at = (column: number, line: number) => view(card, { x: column * 172, y: line * 248, visible: false });
  return {
    itemOne: at(-1, 1),
    itemTwo: at(0, 1),
    itemThree: at(1, 1),
    itemFour: at(-1.5, 0),
    itemFive: at(-0.5, 0),
    itemSix: at(0.5, 0),
    itemSeven: at(1.5, 0),
    itemEight: at(-1, -1),
    itemNine: at(0, -1),
    itemTen: at(1, -1),
  };
}

export function listFive<Card extends Component>(items: NodesOf<ReturnType<typeof fiveCards<Card>>>): Card[] {
  return [items.itemOne, items.itemTwo, items.itemThree, items.itemFour, items.itemFive];
}

export function listTen<Card extends Component>(items: NodesOf<ReturnType<typeof tenCards<Card>>>): Card[] {
  return [...listFive<Card>(items), items.itemSix, items.itemSeven, items.itemEight, items.itemNine, items.itemTen];
}
