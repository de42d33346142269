import type { Node } from '#engine/scene/Node';
import { TextRenderer } from '#engine/text/TextRenderer';
import { middleOnScreen } from './middleOnScreen';

/**
 * The topmost visible node below `node` that fits the path. A step of the path is a node's name or its whole text;
 * "EmailItem#2" is the second of that name, as one reads the screen.
 */
export function findShown(node: Node, [step = '', ...inner]: readonly string[]): Node | null {
  const [, name = step, place] = /^(.+)#(\d+)$/.exec(step) ?? [];
  const all = shownBelow(node).filter((each) => each.name === name || textOf(each) === name);
  for (const each of place ? all.sort(asRead).slice(Number(place) - 1, Number(place)) : all) {
    const target = inner.length ? findShown(each, inner) : each;
    if (target) return target;
  }
  return null;
}

/** Every visible node below this one, the topmost first. */
export function shownBelow(node: Node, found: Node[] = []): Node[] {
  if (!node.visible) return found;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const child = node.children[i];
    shownBelow(child, found);
    if (child.visible) found.push(child);
  }
  return found;
}

/** The text of a node; none when it is switched off while its node stays. */
export function textOf(node: Node): string | undefined {
  const renderer = node.getComponent(TextRenderer);
  return renderer?.enabled ? renderer.text : undefined;
}

function asRead(a: Node, b: Node): number {
  const [one, other] = [middleOnScreen(a), middleOnScreen(b)];
  return Math.round(other.y - one.y) || one.x - other.x;
}
