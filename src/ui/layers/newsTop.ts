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

/** Whoever tells news in a line is as high as this, so that it fits where views leave room for it. */
export const NEWS_HEIGHT = 56;
/** What may move the line of news; the manager of windows tells it. */
export const NEWS_MOVES = [
  WindowMgr.TOP_CHANGED,
  WindowMgr.OPEN_FULL,
  WindowMgr.CLOSE_FULL,
  WindowMgr.OPEN_DIALOG,
  WindowMgr.CLOSE_DIALOG,
];

/** Between the head of a scene and its sheet. */
const IN_SCENES = 76;
/** Below the head of the main scene and of a battle. */
const IN_MAIN = 272;
/** From the upper edge of a window: the ribbon of its title reaches so far up, its currencies and so far down. */
const RIBBON_ABOVE = 28;
const CURRENCIES_ABOVE = 80;
const RIBBON_BELOW = 52;
/** Between a scene's name and the line. */
const GAP = 8;

/** Hands over `newsTop` in this frame, but not before a view that has just opened has its places. */
export function placeNews(place: (top: number) => void): void {
  LayoutPass.whenPlaced(() => place(newsTop()));
}

/** From the top of the screen to the line of news: it stands over no title and no figure of the topmost view. */
export function newsTop(): number {
  const latest = ModalLayer.ins.getLastPanelSign();
  // What a battle covers is no matter.
  const top = latest?.config.layer?.visible ? latest : undefined;
  if (top?.cPanel?.newsBelow) return belowNameOf(top.cPanel, top.cPanel.newsBelow);
  if (!top?.node || !top.config.vacancy) return isInScene() ? IN_SCENES : IN_MAIN;
  const edge = (ScreenMetrics.uiHeight - top.node.h) / 2 - top.node.y;
  const head = top.node.getComponentInChildren(CurrencyPanel)?.visible ? CURRENCIES_ABOVE : RIBBON_ABOVE;
  const above = edge - head - NEWS_HEIGHT;
  return above >= 0 ? above : edge + RIBBON_BELOW;
}

/** What is told in a line waits: the topmost view wants to be read first. */
export function isNewsHeld(): boolean {
  return (ModalLayer.ins.getLastPanelSign()?.cPanel as CBaseScene | undefined)?.holdsNews === true;
}

function belowNameOf({ node }: CBasePanel, name: Node): number {
  const layer = node.parent;
  if (!layer) return IN_SCENES;
  const { y } = layer.worldToLocal(name.localToWorld({ x: 0, y: -name.h * name.anchor_Y }));
  const edge = ScreenMetrics.uiHeight / 2 - y;
  // On a tall screen the line may have room above.
  return edge - name.h >= IN_SCENES + NEWS_HEIGHT ? IN_SCENES : edge + GAP;
}

/** The layer of scenes is hidden around battles. */
function isInScene(): boolean {
  return !!MainUIMgr.CLS && !MainUIMgr.ins.isInMain() && !!App.gui.getLayerByName(LayerType.UI)?.visible;
}
