import { expect, test } from 'vitest';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import type { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { ExtraLongText } from './ExtraLongText';
import { SuperText } from './SuperText';

const inScene = () => {
  const node = new Node();
  Director.ins.root.addChildLast(node);
  return node;
};

test('a text can call only functions that were registered for it', () => {
  const called: unknown[] = [];
  const view = {
    joinGuild(id: string) {
      called.push([this === view, id]);
    },
  };
  const html = inScene().addComponent(SuperText);
  const handler = html.regHandler([view.joinGuild], view);
  const tap = (name: string) => {
    html.text = `<on click='${name}' param='7'>加入</on>`;
    html.node.event(NodeEvent.TOUCH_END, { x: 0, y: 0 });
  };
  for (const name of ['joinGuild', 'remove', 'destroy', 'constructor']) tap(name);
  expect([called, handler.isValid]).toEqual([[[true, '7']], true]);
  handler.cancel(view.joinGuild);
  tap('joinGuild');
  expect(called).toHaveLength(1);
});

test('a long text fills one label per frame and leaves out empty lines', () => {
  const agreement = inScene().size(400, 0).addComponent(ExtraLongText);
  agreement.loadText('第一条\n   \n\n第二条\n第三条');
  const texts = () => agreement.node.children.map((node) => (node.components[0] as Label).text);
  expect(texts()).toEqual(['第一条']);
  App.timer.step(16);
  App.timer.step(16);
  expect(texts()).toEqual(['第一条', '第二条', '第三条']);
  agreement.loadText('短');
  expect(texts()[0]).toBe('短');
});
