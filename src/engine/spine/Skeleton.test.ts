import { expect, test, vi } from 'vitest';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { readSkeleton } from './readSkeleton';
import { Skeleton } from './Skeleton';
import { SkeletonAtlas } from './SkeletonAtlas';
import { SkeletonData } from './SkeletonData';

const json = {
  bones: [{ name: 'root' }, { name: 'hand', parent: 'root', x: 10 }],
  events: { hit: {} },
  animations: {
    wave: { bones: { hand: { rotate: [{}, { time: 1, value: 90 }] } }, events: [{ time: 0.5, name: 'hit' }] },
    rest: {},
  },
};

function createSkeleton(): Skeleton {
  const node = new Node('skeleton');
  const skeleton = node.addComponent(Skeleton);
  skeleton.skeletonData = new SkeletonData(
    readSkeleton(json, new SkeletonAtlas('p.png\nsize: 1,1\na\nbounds:0,0,1,1'), []),
    [],
  );
  Director.ins.root.addChildLast(node);
  return skeleton;
}

test('a single play completes once and stays at its end, a looping one completes every round', () => {
  const skeleton = createSkeleton();
  const [complete, interrupt, event] = [vi.fn(), vi.fn(), vi.fn()];
  skeleton.completeListener = complete;
  skeleton.interruptListener = interrupt;
  skeleton.eventListener = event;
  expect(skeleton.setAnimation(0, 'no such animation')).toBe(false);
  skeleton.setAnimation(0, 'wave');
  skeleton.timeScale = 2;
  for (let i = 0; i < 5; i++) Director.ins.step(0.2);
  expect([complete.mock.calls.length, event.mock.calls.length, interrupt.mock.calls.length]).toEqual([1, 1, 0]);

  skeleton.setAnimation(0, 'wave', true);
  for (let i = 0; i < 6; i++) Director.ins.step(0.2);
  skeleton.paused = true;
  Director.ins.step(9);
  expect([complete.mock.calls.length, event.mock.calls.length, interrupt.mock.calls.length]).toEqual([3, 3, 1]);
});

test('nodes in sockets follow their bones, and any moment can be shown at once', () => {
  const skeleton = createSkeleton();
  const sword = new Node('sword');
  skeleton.addChild(sword);
  skeleton.sockets = [{ path: 'root/hand', target: sword }];
  skeleton.setAnimation(0, 'wave');
  skeleton.paused = true;
  skeleton.animationTime = 0.5;
  skeleton.updatePose();
  expect([sword.x, Math.round(sword.angle), Math.round(sword.scaleX)]).toEqual([10, 45, 1]);
  const point = { x: 1, y: 1 };
  expect([skeleton.bonePosition('hand', point), point.x]).toEqual([true, 10]);
  expect([skeleton.bonePosition('foot', point), point.x]).toEqual([false, 10]);
});
