import { game } from './GameDriver';

/** A caption may stand so far from the middle of its button, where the hand rests. */
const NEAR = 40;

/** Whether the hand of a guide rests on what the path names. */
export function isHandOn(path: string): boolean {
  if (!game.sees('GuideHandItem') || !game.sees(path)) return false;
  const [hand, target] = [game.node('GuideHandItem'), game.node(path)];
  return Math.hypot(hand.worldX - target.worldX, hand.worldY - target.worldY) < NEAR;
}
