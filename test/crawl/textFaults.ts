import { Graphics } from '#engine/render/Graphics';
import { Director } from '#engine/scene/Director';
import type { Node } from '#engine/scene/Node';
import { TextRenderer } from '#engine/text/TextRenderer';
import { NXImage } from '#ui/widgets/NXImage';
import { shownBelow, textOf } from '../driver/findShown';
import { placeOnScreen } from '../driver/middleOnScreen';
import { HINTS } from '../hints';

interface Box {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

const BROKEN = /undefined|NaN|\[object/;
/** Lines have room above and below their characters, and widths are estimates without a screen. */
const SLACK = 12;
/** The area of a picture that is more than a button. */
const LEAST_GROUND = 24_000;
const ALIGN_SHARES = { left: 0, center: 0.5, right: 1 };

const MOVING = new Set(HINTS.flatMap(({ moving }) => moving ?? []));

const isGround = (node: Node) =>
  node.w * node.h > LEAST_GROUND && !!(node.getComponent(NXImage) ?? node.getComponent(Graphics));
const quoted = (node: Node) => `${node.parent?.name}/${node.name} "${textOf(node)?.slice(0, 40)}"`;

/** Texts and pictures anywhere on the screen that are made of a value which was not there. */
export function brokenTexts(): string[] {
  return shownBelow(Director.ins.root).flatMap((node) => {
    const picture = node.getComponent(NXImage)?.__nx_skin ?? '';
    return [
      ...(BROKEN.test(textOf(node) ?? '') ? [`A text is broken: ${quoted(node)}`] : []),
      ...(BROKEN.test(picture) ? [`There is no picture "${picture}": ${node.parent?.name}/${node.name}`] : []),
    ];
  });
}

/** Texts that stand out at the sides of their view, or lie on each other. */
export function misplacedTexts(view: Node): string[] {
  const frame = boxOf(view, 0, 1);
  const shown = shownBelow(view);
  /** A menu, a tip or a shade has its own ground, and hides what it lies on. */
  const isGroundBetween = (upper: Node, lower: Node, box: Box) =>
    shown
      .slice(shown.indexOf(upper), shown.indexOf(lower))
      .some((node) => isGround(node) && overlap(box, boxOf(node, 0, 1)));
  const texts = shown.flatMap((node) => {
    const box = textBoxOf(node);
    return box ? [{ node, box }] : [];
  });
  return texts.flatMap(({ node, box }, index) => {
    const isOutside = box.left < frame.left - SLACK || box.right > frame.right + SLACK;
    const covered = texts
      .slice(index + 1)
      .filter((other) => overlap(box, other.box) && !isGroundBetween(node, other.node, common(box, other.box)));
    return [
      ...(isOutside ? [`${quoted(node)} stands outside ${view.name}`] : []),
      ...covered.map((other) => `${quoted(node)} lies on ${quoted(other.node)} in ${view.name}`),
    ];
  });
}

/** What can be seen of a node's text: a list cuts off what it has scrolled away. */
function textBoxOf(node: Node): Box | null {
  const text = node.getComponent(TextRenderer);
  if (!text?.visible || !text.text.trim() || !node.w) return null;
  const share = Math.min(1, text.textWidth / node.w);
  const from = (1 - share) * ALIGN_SHARES[text.align];
  let box = boxOf(node, from, from + share);
  for (let each: Node | null = node; each; each = each.parent) {
    if (each.alpha === 0 || MOVING.has(each.name)) return null;
    if (each.clipsChildren) box = common(box, boxOf(each, 0, 1));
  }
  return box.left < box.right && box.bottom < box.top ? box : null;
}

function boxOf(node: Node, fromShare: number, toShare: number): Box {
  const [low, high] = [placeOnScreen(node, fromShare, 0), placeOnScreen(node, toShare, 1)];
  return { left: low.x, right: high.x, bottom: low.y, top: high.y };
}

const common = (a: Box, b: Box): Box => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  bottom: Math.max(a.bottom, b.bottom),
  top: Math.min(a.top, b.top),
});

function overlap(a: Box, b: Box): boolean {
  const { left, right, bottom, top } = common(a, b);
  return right - left > SLACK && top - bottom > SLACK;
}
