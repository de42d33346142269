import { expect, test } from 'vitest';
import { Node } from '#engine/scene/Node';
import { TipsText } from './TipsText';

test('dark colours become light and keep their hue; light ones and the words stay', () => {
  const html = new Node().addComponent(TipsText);
  html.text = '<color=#3f7d68>#202020</color><color=#FFDF75>金</color>';
  expect(html.text).toBe('<color=#a1f0d5>#202020</color><color=#FFDF75>金</color>');
});
