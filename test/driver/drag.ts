import { TouchInput } from '#engine/input/TouchInput';
import { game } from './GameDriver';
import { middleOnScreen } from './middleOnScreen';

/** A finger carries the middle of one node to that of another. */
export async function drag(from: string, to: string): Promise<void> {
  const [start, end] = [middleOnScreen(game.node(from)), middleOnScreen(game.node(to))];
  TouchInput.ins.start(start.x, start.y);
  TouchInput.ins.move(end.x, end.y);
  game.frames(1);
  TouchInput.ins.end(end.x, end.y);
  await game.pass(100);
}
