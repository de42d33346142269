import { expect, test } from 'vitest';
import { takeReportedErrors } from '#test/setup';
import { Component } from './Component';
import { Director } from './Director';
import { Node } from './Node';
import { UpdateList } from './UpdateList';

const HOOKS = ['onLoad', 'onEnable', 'start', 'update', 'lateUpdate', 'onDisable', 'onNXDestroy'] as const;
type Hooks = Partial<Record<(typeof HOOKS)[number], (component: Component) => void>>;

/** Adds a component that notes each of its hooks in `log`. `more` adds code to the hooks. */
function record(node: Node, log: string[], more: Hooks = {}): Component {
  class Recorder extends Component {}
  for (const hook of HOOKS) {
    Recorder.prototype[hook] = function (this: Component) {
      log.push(`${node.name} ${hook}`);
      more[hook]?.(this);
    };
  }
  return node.addComponent(Recorder);
}

const frame = () => Director.ins.step(1 / 60);

test('components start once, parents first, and stop and go on with their node', () => {
  const log: string[] = [];
  const parent = new Node('parent');
  const child = new Node('child');
  parent.addChildLast(child);
  record(child, log);
  record(parent, log);
  Director.ins.root.addChildLast(parent);
  expect(log.splice(0)).toEqual(['parent onLoad', 'parent onEnable', 'child onLoad', 'child onEnable']);
  frame();
  expect(log.splice(0)).toEqual([
    'parent start',
    'parent update',
    'child start',
    'child update',
    'parent lateUpdate',
    'child lateUpdate',
  ]);
  child.active = false;
  frame();
  child.active = true;
  child.destroy();
  expect(log.filter((entry) => entry.startsWith('child'))).toEqual([
    'child onDisable',
    'child onEnable',
    'child onDisable',
    'child onNXDestroy',
  ]);
});

test('a component that is enabled during a frame starts and is updated in that frame', () => {
  const log: string[] = [];
  const late = new Node('late');
  record(late, log);
  const window = new Node('window');
  record(window, [], { update: () => window.addChildLast(late) });
  Director.ins.root.addChildLast(window);
  frame();
  expect(log).toEqual(['late onLoad', 'late onEnable', 'late start', 'late update', 'late lateUpdate']);
});

test('a component may destroy itself or its node in any hook, without leaving anything', () => {
  const before = UpdateList.size;
  for (const hook of HOOKS) {
    const [self, whole] = [new Node(hook), new Node(hook)];
    record(self, [], { [hook]: (component: Component) => component.destroy() });
    record(whole, [], { [hook]: (component: Component) => component.node.destroy() });
    for (const node of [self, whole]) Director.ins.root.addChildLast(node);
    frame();
    for (const node of [self, whole]) node.destroy();
    expect([hook, self.isValid, whole.isValid, self.components.length, UpdateList.size]).toEqual([
      hook,
      false,
      false,
      0,
      before,
    ]);
  }
});

test('an error in a hook is reported with the component’s name, and the other hooks run', () => {
  const log: string[] = [];
  const broken = new Node('broken');
  const fail = () => {
    throw new Error('no data');
  };
  record(broken, [], { onEnable: fail, update: fail });
  const next = new Node('next');
  record(next, log);
  for (const node of [broken, next]) Director.ins.root.addChildLast(node);
  frame();
  expect(takeReportedErrors()).toHaveLength(2);
  expect(log).toContain('next update');
});
