import { expect, test, vi } from 'vitest';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { Shake } from './Shake';

test('a node shakes when told to and ends upright; of calls that come too early the last counts', async () => {
  const node = new Node();
  const shake = node.addComponent(Shake);
  Director.ins.root.addChildLast(node);
  shake.play();
  shake.stop();
  await vi.waitFor(() => expect(shake.shakeAnimationState).not.toBeNull());
  Director.ins.step(0.06);
  expect(node.angle).toBe(0);
  shake.play();
  Director.ins.step(0.06);
  expect(node.angle).toBe(8);
  shake.stop();
  Director.ins.step(0.06);
  expect(node.angle).toBe(0);
});
