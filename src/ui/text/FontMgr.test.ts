import { expect, test } from 'vitest';
import { TTFFont } from '#engine/assets/TTFFont';
import { Node } from '#engine/scene/Node';
import { FontMgr } from './FontMgr';
import { LabelFontType, LabelText } from './LabelText';

test('a title made before the fonts were loaded takes its font when they are there', () => {
  const label = new Node().addComponent(LabelText);
  label.labelFont = LabelFontType.TITLE;
  label.text = '武林';
  expect(label.font).toBeNull();

  FontMgr.ins = new FontMgr();
  FontMgr.ins.titleAsset = new TTFFont('Brush');
  expect(label.font?.family).toBe('Brush');

  label.visible = false;
  expect([label.visible, label.node.visible]).toEqual([false, true]);
});
