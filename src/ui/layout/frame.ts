import { Button } from '#engine/controls/Button';
import { ControlEvent } from '#engine/controls/ControlEvent';
import type { AnyClass } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import type { CBasePanel } from '../base/CBasePanel';
import { LookPicture } from './look';
import { follow, type Pieces, type Place } from './Piece';
import { addPicture } from './pieces/picture';

/**
 * Window: a paper scroll with a close button. Dialog: a window that only its own buttons close. Tips: dark, to stand
 * out from the paper below.
 */
export type FrameKind = 'window' | 'dialog' | 'card' | 'tips' | 'none';

export interface Frame {
  kind: FrameKind;
  /** The size if the layout has none. */
  place: Place;
  /** The width of the picture's edges: top, right, bottom, left. */
  pad: readonly [number, number, number, number];
  /** Whether there is a ribbon for a title and a corner for the close button. */
  isWindow: boolean;
  /** Whether it is a full screen, whose size is that of the device. */
  isScreen: boolean;
}

const PADS = {
  window: [104, 40, 40, 40],
  dialog: [104, 40, 40, 40],
  card: [16, 16, 16, 16],
  tips: [24, 24, 24, 24],
  none: [0, 0, 0, 0],
} as const;

const PICTURES = {
  window: LookPicture.window,
  dialog: LookPicture.window,
  card: LookPicture.card,
  tips: LookPicture.tips,
} as const;

/** The frame for views of this class. The kinds of views are distinguished by their flag. */
export function frameOf(cls: AnyClass, asked: FrameKind | undefined): Frame {
  const flag = (cls as { NX_FLAG?: string }).NX_FLAG;
  const kind = asked ?? (flag === 'CBaseWin' ? 'window' : 'none');
  const isScreen = flag === 'CBaseScene';
  const isWindow = kind === 'window' || kind === 'dialog';
  const place = isScreen ? { w: 720, h: 1280 } : flag === 'CBaseWin' ? { w: 640 } : {};
  return { kind, pad: PADS[kind], isWindow, isScreen, place };
}

export function addFrame(node: Node, frame: Frame, pieces: Pieces): void {
  if (frame.kind === 'none') return;
  const back = new Node('frameImg');
  addPicture(back, PICTURES[frame.kind], true);
  back.sidedAlign = 0;
  follow(back);
  node.addChildLast(back);
  const has = (place: Place) => Object.values(pieces).some((piece) => piece.more.inWindow === place);
  if (!frame.isWindow || has(HEAD_PLACE)) return;
  if (has(TITLE_PLACE)) {
    const ribbon = new Node('ribbonImg').size(440, 88);
    addPicture(ribbon, LookPicture.ribbon, true);
    ribbon.wtop = -12;
    ribbon.wcenterX = 0;
    follow(ribbon);
    node.addChildLast(ribbon);
  }
  if (frame.kind === 'window' && !('closeBtn' in pieces)) {
    const close = makeCloseButton();
    Object.assign(close.node, CLOSE_PLACE);
    follow(close.node);
    node.addChildLast(close);
  }
}

/** The place of the title in a window. The next one is that of the close button. */
export const TITLE_PLACE: Place = { wtop: 8, wcenterX: 0 };
export const CLOSE_PLACE: Place = { wright: -8, wtop: -8 };
/** The place of a head that has both. */
export const HEAD_PLACE: Place = { wtop: -12, wcenterX: 0 };

/** The round close button. It closes its window, unless a view listens to its taps. */
export function makeCloseButton(): Button {
  const node = new Node('closeBtn').size(80, 80);
  addPicture(node, LookPicture.closeButton, true);
  node.on(ControlEvent.CLICK, node, closeWindow);
  return node.addComponent(Button);
}

function closeWindow(this: Node): void {
  if (this.hasListener(NodeEvent.TOUCH_END)) return;
  for (let node = this.parent; node; node = node.parent) {
    const window = node.components.find((each) => 'closeSelf' in each) as CBasePanel | undefined;
    if (window) {
      window.closeSelf();
      return;
    }
  }
}
