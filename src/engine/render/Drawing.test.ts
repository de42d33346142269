import { expect, onTestFinished, test } from 'vitest';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Texture2D } from '../assets/Texture2D';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Drawing } from './Drawing';
import { Sprite } from './Sprite';

test('a frame is drawn only when something visible has changed', () => {
  let drawn = 0;
  Drawing.ins.backend = { prepare: () => {}, draw: () => drawn++ };
  onTestFinished(() => {
    Drawing.ins.backend = null;
  });
  const window = new Node('window');
  const icon = new Node('icon');
  const sprite = icon.addComponent(Sprite);
  window.addChildLast(icon);
  const isDrawnAfter = (change: () => void) => {
    change();
    const before = drawn;
    Director.ins.step(1 / 60);
    return drawn > before;
  };
  Director.ins.step(1 / 60);
  const seen: [string, () => void][] = [
    ['it appears', () => Director.ins.root.addChildLast(window)],
    ['it moves', () => icon.pos(2, 2)],
    ['it shows another picture', () => (sprite.spriteFrame = new SpriteFrame(new Texture2D(8, 8)))],
    ['its renderer is switched off', () => (sprite.enabled = false)],
    ['it is hidden', () => (icon.visible = false)],
    ['it is shown', () => (icon.visible = true)],
    ['its window is put away', () => (window.active = false)],
  ];
  for (const [what, change] of seen) expect([what, isDrawnAfter(change)]).toEqual([what, true]);
  const unseen: [string, () => void][] = [
    ['nothing happens', () => {}],
    ['it moves in a window that was put away', () => icon.pos(3, 3)],
    [
      'it moves in a hidden window',
      () => {
        window.visible = true;
        window.visible = false;
        Director.ins.step(1 / 60);
        icon.pos(4, 4);
      },
    ],
  ];
  for (const [what, change] of unseen) expect([what, isDrawnAfter(change)]).toEqual([what, false]);
});
