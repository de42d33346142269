import { NodeEvent } from '#engine/scene/NodeEvent';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import { SHEET_SIZE } from './cell/cardSheet';

const TAB_SIZE = { w: 640, h: 976 };
const GAP = 8;
const SKIN_ADDED = 160;
/** The most that a tall screen adds to the card's stage, which has no use for more. */
const MOST_ADDED = 152;

/** The height of the stage with the card above a tab of this height. What a tall screen adds goes to the card first. */
export const stageHeight = (tabHeight: number): number =>
  SHEET_SIZE.h + Math.max(0, Math.min(MOST_ADDED, tabHeight - TAB_SIZE.h));

/** The height of the stage on which a card tries skins on. Its tab has nothing else to show. */
export const skinStageHeight = (tabHeight: number): number => stageHeight(tabHeight) + SKIN_ADDED;

const CardTabH = bind(
  CBaseView,
  { cardRoom: box({ w: TAB_SIZE.w, h: SHEET_SIZE.h + GAP }) },
  { ...TAB_SIZE, gap: GAP },
);

/** A tab of a card's scene. It leaves the upper part to the card. */
export class CardTab extends CardTabH {
  override onInit(): void {
    this.addListener(this, NodeEvent.SIZE_CHANGED, this.leaveRoom);
    this.leaveRoom();
  }

  private leaveRoom(): void {
    this.cardRoom.h = stageHeight(this.h) + GAP;
  }
}
