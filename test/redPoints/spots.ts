import { Button } from '#engine/controls/Button';
import { ScrollView } from '#engine/controls/ScrollView';
import { TouchInput } from '#engine/input/TouchInput';
import type { Node, Point } from '#engine/scene/Node';
import { RedPoint } from '#ui/frames/RedPoint';
import { LookPicture } from '#ui/layout/look';
import { VirtualList } from '#ui/list/VirtualList';
import { NXImage } from '#ui/widgets/NXImage';
import { openViews } from '../crawl/screen';
import { findShown, shownBelow, textOf } from '../driver/findShown';
import { middleOnScreen } from '../driver/middleOnScreen';
import { isLit } from '../isLit';
import { MARKS } from './ways';

/** Something on the screen that asks for a tap. */
export interface Spot {
  /** What is tapped. */
  node: Node;
  at: Point;
  /** The names from its view down to it. */
  path: string;
  /** Whatever is written on it. */
  caption: string;
  kind: 'button' | 'tab' | 'cell';
  /** The spot's own dot, or the last one on the way to it. */
  dot?: Node | undefined;
}

/** A dot stands at a corner; the finger comes down this much further in. */
const INWARDS = 32;
/** How far a list is scrolled at once, as a share of its size. */
const PAGE = 0.6;

const TAB = /tab(Btn|Item|BarItem)?$/i;

const skinOf = (node: Node) => node.getComponent(NXImage)?.skin;
const lineOf = (node: Node | null): Node[] => (node ? [...lineOf(node.parent), node] : []);
const viewNodes = (views: readonly string[]) => views.flatMap((name) => openViews().get(name) ?? []);
export const nodesOf = (views: readonly string[]) => viewNodes(views).flatMap((view) => shownBelow(view).reverse());

/** What has a red dot in these views, and can be reached. */
export function dots(views: readonly string[]): Spot[] {
  return nodesOf(views)
    .filter((node) => MARKS.includes(skinOf(node) ?? ''))
    .flatMap((dot) => {
      const node =
        lineOf(dot)
          .reverse()
          .find((each) => each.w > dot.w + 8) ?? dot;
      const [from, to] = [middleOnScreen(dot), middleOnScreen(node)];
      const share = Math.min(1, INWARDS / Math.hypot(to.x - from.x, to.y - from.y));
      const at = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
      return spotsAt(views, node, at).map((spot) => ({ ...spot, dot }));
    });
}

/** The spot that a path of the driver leads to. */
export function spotOf(views: readonly string[], path: string): Spot | undefined {
  const [node] = viewNodes(views).flatMap((view) => findShown(view, path.split('/')) ?? []);
  return node && spotsAt(views, node, middleOnScreen(node))[0];
}

/** What has words of this pattern on it, and isn't greyed. */
export function worded(views: readonly string[], pattern: RegExp): Spot[] {
  return nodesOf(views)
    .filter((node) => !node.parent?.gray && pattern.test(textOf(node) ?? ''))
    .flatMap((node) => spotsAt(views, node.parent ?? node, middleOnScreen(node)));
}

/** The main buttons, except those that ask for money. */
export function mainButtons(views: readonly string[]): Spot[] {
  return nodesOf(views)
    .filter((node) => !node.gray && skinOf(node) === LookPicture.mainButton)
    .flatMap((node) => spotsAt(views, node, middleOnScreen(node)))
    .filter(({ caption }) => !caption.includes('￥'));
}

/** Whether the dot is still lit, even while its scene is covered. */
export function isStillLit({ dot }: Spot): boolean {
  if (!dot?.isValid) return false;
  const redId = dot.parent?.getComponent(RedPoint)?.redId;
  return redId ? isLit(redId) : dot.visible;
}

/** Moves a list of these views on by most of a page. False: all are at their ends. */
export function scrollOn(views: readonly string[], ofTabs: boolean): boolean {
  return nodesOf(views).some((node) => {
    const [list, panel] = [node.getComponent(VirtualList), node.getComponent(ScrollView)];
    const now = list?.scrollOffset ?? panel?.getScrollOffset();
    const end = list?.scrollMaxOffset ?? panel?.getMaxScrollOffset();
    if (!now || !end || ofTabs !== shownBelow(node).some(({ name }) => TAB.test(name))) return false;
    const [x, y] = [Math.min(end.x - now.x, node.w * PAGE), Math.min(end.y - now.y, node.h * PAGE)];
    if (x < 1 && y < 1) return false;
    list?.scrollBy(x, y);
    panel?.scrollToOffset({ x: now.x + x, y: now.y + y });
    return true;
  });
}

/** Takes every list back to its beginning. */
export function rewind(views: readonly string[]): void {
  for (const node of nodesOf(views)) {
    node.getComponent(VirtualList)?.scrollToTop(0);
    node.getComponent(ScrollView)?.scrollToTopLeft();
  }
}

/** The place as a spot; none when a finger would get something else there. */
function spotsAt(views: readonly string[], node: Node, at: Point): Spot[] {
  const line = lineOf(node);
  const touched = TouchInput.ins.nodeAt(at.x, at.y);
  const viewAt = line.findIndex((each) => viewNodes(views).includes(each));
  const isOwn = touched && (line.indexOf(touched) > viewAt || lineOf(touched).includes(node));
  if (!isOwn) return [];
  const caption = shownBelow(node)
    .reverse()
    .flatMap((each) => textOf(each) || []);
  const path = line.slice(viewAt).map(({ name }) => name);
  const kind = path.slice(-2).some((name) => TAB.test(name))
    ? 'tab'
    : node.getComponent(Button) || node.name.endsWith('Btn')
      ? 'button'
      : 'cell';
  return [{ node, at, kind, path: path.join('/'), caption: caption.join(' ') }];
}
