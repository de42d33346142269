import { SHEET_SIZE } from './cell/cardSheet';

/** The options for the layout of a tab of a card's scene: they leave the upper part to the card. */
export const CARD_TAB = { w: 640, h: 976, pad: [SHEET_SIZE.h + 16, 0, 0, 0] } as const;
