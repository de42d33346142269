import { expect, test, vi } from 'vitest';
import { Component } from '../scene/Component';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Animation } from './Animation';
import { AnimationClip, type ClipContent } from './AnimationClip';

class Listener extends Component {
  heard: unknown[] = [];
  onFlyTarget(...args: unknown[]): void {
    this.heard.push(args);
  }
}

function animate(clips: Record<string, ClipContent>): Animation {
  const node = new Node();
  node.addChildLast(new Node('icon').pos(10, 0));
  node.addComponent(Listener);
  const animation = node.addComponent(Animation);
  animation.clips = Object.entries(clips).map(([name, content]) => new AnimationClip(name, content));
  Director.ins.root.addChildLast(node);
  return animation;
}

const step = (seconds: number) => Director.ins.step(seconds);

test('a clip moves its nodes, calls methods by name, and reports its end once', () => {
  const animation = animate({
    show: {
      tracks: {
        '': {
          alpha: [
            [0, 0],
            [1, 1],
          ],
        },
        icon: {
          '+x': [
            [0, 0],
            [1, 20, 'quadIn'],
          ],
          visible: [
            [0, false],
            [0.5, true],
          ],
        },
      },
      events: [[0.5, 'onFlyTarget', 7]],
    },
  });
  const icon = animation.node.getChildByName('icon') as Node;
  const finished = vi.fn();
  animation.on(Animation.FINISHED, null, finished);
  animation.play();
  expect([animation.alpha, icon.x, icon.visible]).toEqual([0, 10, false]);
  step(0.5);
  expect([animation.alpha, icon.x, icon.visible]).toEqual([0.5, 15, true]);
  expect(animation.getComponent(Listener)?.heard).toEqual([[7]]);
  // Started again half way, it still begins at the icon's own place.
  animation.play();
  expect(icon.x).toBe(10);
  step(2);
  step(2);
  expect([icon.x, animation.playing, finished.mock.calls.length]).toEqual([30, null, 1]);
  expect(animation.play('no such clip')).toBeNull();
});

test('clips can loop, run back and forth, change their speed, and show any moment', () => {
  const animation = animate({
    turn: {
      speed: 2,
      tracks: {
        '': {
          angle: [
            [0, 0],
            [1, 90],
          ],
        },
      },
    },
  });
  animation.playLoop('pingPong');
  const angles = [0.25, 0.5, 0.25, 0.25].map((seconds) => {
    step(seconds);
    return animation.angle;
  });
  expect(angles).toEqual([45, 45, 0, 45]);
  animation.pause();
  step(9);
  expect(animation.angle).toBe(45);
  const state = animation.getState('turn');
  state?.setTime(0);
  state?.sample();
  state?.stop();
  animation.resume();
  step(1);
  expect([animation.angle, state?.duration]).toEqual([0, 1]);
});
