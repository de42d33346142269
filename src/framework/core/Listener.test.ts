import { beforeEach, expect, test } from 'vitest';
import { takeReportedErrors } from '#test/setup';
import { Listener } from './Listener';
import { Timer } from './Timer';

let calls: unknown[] = [];
const frame = () => Timer.gSysTimer.step(16);

class Subscriber extends Listener {
  name = '';
  note(...args: unknown[]): void {
    calls.push(this.name ? [this.name, ...args] : args);
  }
}

function subscriber(name = ''): Subscriber {
  const made = new Subscriber();
  made.name = name;
  return made;
}

beforeEach(() => {
  calls = [];
});

test('changes of one frame are announced together on the next, to the newest subscriber first', () => {
  const model = new Listener();
  model.updateModel('A', 'nobody listens yet');
  const [first, second] = [subscriber('first'), subscriber('second')];
  model.on('A', first, first.note);
  model.on('A', second, second.note);
  expect(model.on('A', second, second.note)).toBeUndefined();
  for (const data of ['a', 'b', 'c']) model.updateModel('A', data);
  expect(calls).toEqual([]);
  frame();
  expect(calls).toEqual([
    ['second', 'A', ['a', 'b', 'c']],
    ['first', 'A', ['a', 'b', 'c']],
  ]);
  frame();
  expect(calls).toHaveLength(2);
});

test('a change is not kept for later subscribers when the earlier ones have left', () => {
  const model = new Listener();
  const view = subscriber();
  model.on('A', view, view.note);
  model.updateModel('A', 'old');
  model.off('A', view, view.note);
  frame();
  model.on('A', view, view.note);
  model.updateModel('A', 'new');
  frame();
  expect(calls).toEqual([['A', ['new']]]);
});

test('an event is announced at once, or together with a change of that type that is already queued', () => {
  const model = new Listener();
  const view = subscriber();
  model.on('A', view, view.note);
  model.event('A', 'x', 'y');
  model.event('A');
  expect(calls).toEqual([
    ['A', [['x', 'y']]],
    ['A', [[]]],
  ]);
  model.updateModel('A', 1);
  model.event('A', 2);
  expect(calls).toHaveLength(2);
  frame();
  model.updateModel('A');
  frame();
  expect(calls.slice(2)).toEqual([['A', [1, [2]]], ['A']]);
});

test('a change that a handler announces is not lost', () => {
  const model = new Listener();
  const view = subscriber();
  model.on('A', view, view.note);
  const again = () => {
    model.off('A', view, again);
    model.updateModel('A', 'second');
  };
  model.on('A', view, again);
  model.updateModel('A', 'first');
  frame();
  frame();
  expect(calls).toEqual([
    ['A', ['first']],
    ['A', ['second']],
  ]);
});

test('a view outside of the scene is left out, and an error in one handler doesn’t stop the others', () => {
  const model = new Listener();
  const view = { __isComponent: true, node: { parent: null as object | null }, note: () => calls.push('view') };
  const other = subscriber();
  model.on('A', other, other.note);
  model.on('A', view, view.note);
  model.on('A', model, () => {
    throw new Error('broken');
  });
  model.event('A');
  view.node.parent = {};
  model.event('A');
  expect(calls).toEqual([['A', [[]]], 'view', ['A', [[]]]]);
  expect(takeReportedErrors()).toHaveLength(2);
});

test('an object removes its own subscriptions, either all or those of one condition', () => {
  const [model, other, view] = [new Listener(), new Listener(), subscriber()];
  const elsewhere = () => calls.push('elsewhere');
  view.regViewFun(model, 'A', view.note, 'condition');
  view.regViewFun(model, 'A', view.note);
  view.regViewFun(other, 'A', view.note, 'another');
  view.regViewFun(model, 'B', elsewhere);
  view.unRegViewFun({ A: new Set([model, other]) }, 'condition');
  model.event('A');
  other.event('A');
  expect(calls).toHaveLength(1);
  // The list still has the subscription that `off` has removed. `unRegView` must not remove another one for it.
  model.off('B', view, elsewhere);
  const third = subscriber();
  model.on('B', third, third.note);
  view.unRegView();
  model.event('B');
  other.event('A');
  expect(calls).toHaveLength(2);
});
