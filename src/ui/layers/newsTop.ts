import { LayoutPass } from '#engine/layout/LayoutPass';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { CBasePanel } from '../base/CBasePanel';
import type { CBaseScene } from '../base/CBaseScene';
import { CurrencyPanel } from '../frames/CurrencyPanel';
import { LayerType } from './LayerType';
import { ModalLayer } from './ModalLayer';
import { ScreenMetrics } from './ScreenMetrics';
import { WindowMgr } from './WindowMgr';

/** Every view that shows news in a line has this height, so that it fits into the space that other views leave. */
export const NEWS_HEIGHT = 56;
/** Events of `WindowMgr` after which the line of news may have to move. */
export const NEWS_MOVES = [
  WindowMgr.TOP_CHANGED,
  WindowMgr.OPEN_FULL,
  WindowMgr.CLOSE_FULL,
  WindowMgr.OPEN_DIALOG,
  WindowMgr.CLOSE_DIALOG,
];

/** Top of the line in scenes, between their head and their sheet. */
const IN_SCENES = 76;
/** Top of the line below the head of the main scene or a battle. */
const IN_MAIN = 272;
/** Distances from the upper edge of a window: title ribbon and currencies reach up this far, and the ribbon down. */
const RIBBON_ABOVE = 28;
const CURRENCIES_ABOVE = 80;
const RIBBON_BELOW = 52;
/** Distance between a scene's title and the line. */
const GAP = 8;

/** Calls `place` with `newsTop` in this frame, but only after views that have just opened are laid out. */
export function placeNews(place: (top: number) => void): void {
  LayoutPass.whenPlaced(() => place(newsTop()));
}

/** Distance from the top of the screen to the line of news, which must cover no title or figure of the topmost view. */
export function newsTop(): number {
  const latest = ModalLayer.ins.getLastPanelSign();
  // A view that is hidden by a battle doesn't count.
  const top = latest?.config.layer?.visible ? latest : undefined;
  if (top?.cPanel?.newsBelow) return belowNameOf(top.cPanel, top.cPanel.newsBelow);
  if (!top?.node || !top.config.vacancy) return isInScene() ? IN_SCENES : IN_MAIN;
  const edge = (ScreenMetrics.uiHeight - top.node.h) / 2 - top.node.y;
  const head = top.node.getComponentInChildren(CurrencyPanel)?.visible ? CURRENCIES_ABOVE : RIBBON_ABOVE;
  const above = edge - head - NEWS_HEIGHT;
  return above >= 0 ? above : edge + RIBBON_BELOW;
}

/** Whether news has to wait, as the player should read the topmost view first. */
export function isNewsHeld(): boolean {
  return (ModalLayer.ins.getLastPanelSign()?.cPanel as CBaseScene | undefined)?.holdsNews === true;
}

function belowNameOf({ node }: CBasePanel, name: Node): number {
  const layer = node.parent;
  if (!layer) return IN_SCENES;
  const { y } = layer.worldToLocal(name.localToWorld({ x: 0, y: -name.h * name.anchor_Y }));
  const edge = ScreenMetrics.uiHeight / 2 - y;
  // On a tall screen there may be room for the line above the title.
  return edge - name.h >= IN_SCENES + NEWS_HEIGHT ? IN_SCENES : edge + GAP;
}

/** The layer of scenes is hidden during battles. */
function isInScene(): boolean {
  return !!MainUIMgr.CLS && !MainUIMgr.ins.isInMain() && !!App.gui.getLayerByName(LayerType.UI)?.visible;
}
