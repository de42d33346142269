import { expect, test } from 'vitest';
import { Node } from '#engine/scene/Node';
import { LabelText } from '#ui/text/LabelText';
import { findShown } from './findShown';

test('a text is found by its words until it is switched off, though its node stays', () => {
  const root = new Node('root');
  const node = new Node('hintTF');
  const label = node.addComponent(LabelText);
  label.text = '已领取';
  root.addChildLast(node);
  expect(findShown(root, ['已领取'])).toBe(node);
  label.visible = false;
  expect([findShown(root, ['已领取']), findShown(root, ['hintTF'])]).toEqual([null, node]);
});
