import { textOf } from './findShown';
import { game } from './GameDriver';

/** Whether the hand of a guide rests on what the path names; on a button, if that is its caption. */
export function isHandOn(path: string): boolean {
  if (!game.sees('GuideHandItem') || !game.sees(path)) return false;
  const [hand, named] = [game.node('GuideHandItem'), game.node(path)];
  const target = (textOf(named) !== undefined && named.parent) || named;
  return Math.hypot(hand.worldX - target.worldX, hand.worldY - target.worldY) < 2;
}
