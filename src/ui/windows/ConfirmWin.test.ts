import { beforeEach, expect, test } from 'vitest';
import type { Component } from '#engine/scene/Component';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { LoginFlags } from '#framework/device/LoginFlags';
import { frames, ms, startGui } from '#test/startGui';
import { ModalLayer } from '../layers/ModalLayer';
import { ConfirmWin } from './ConfirmWin';
import { NoRemindConfirmWin } from './NoRemindConfirmWin';
import { NoRemindType } from './NoRemindType';

let said: string[];
const say = (text: string) => () => void said.push(text);
const tap = (target: Component) => target.node.event(NodeEvent.TOUCH_END, { currentTarget: target.node });
const shown = () => App.gui.getUI(ConfirmWin) as ConfirmWin;

beforeEach(() => {
  said = [];
  startGui();
});

test.each([
  ['openTips', () => ConfirmWin.openTips('?', say('yes'), undefined, say('no')), []],
  ['openUIView', () => ConfirmWin.openUIView('?', say('yes'), say('no')), ['no']],
])('a tap beside the question of %s', (_name, open, answers) => {
  open();
  ms(400);
  ModalLayer.ins.onClickHandler();
  expect([ConfirmWin.showing(), said]).toEqual([false, answers]);
});

test('a question that an answer opens stays open, and a quick second tap does not agree to it', () => {
  ConfirmWin.openTips('first', () => ConfirmWin.openTips('second', say('second')));
  ms(400);
  tap(shown().sureBtn);
  ms(150);
  tap(shown().sureBtn);
  expect([ConfirmWin.showing(), shown().descHtml.text, said]).toEqual([true, 'second', []]);
  ms(400);
  tap(shown().sureBtn);
  expect([ConfirmWin.showing(), said]).toEqual([false, ['second']]);
});

test('a question can’t be answered while it opens, and the next one replaces it', () => {
  ConfirmWin.openTips('first', say('first'));
  ms(50);
  tap(shown().sureBtn);
  ConfirmWin.openTips('second', say('second'));
  ms(400);
  expect([ConfirmWin.showing(), shown()?.descHtml.text]).toEqual([true, 'second']);
  tap(shown().sureBtn);
  expect(said).toEqual(['second']);
});

test('a question that opens when the last one was closed is shown', () => {
  ConfirmWin.openUIView('first', null, () => ConfirmWin.openTips('second'));
  ms(400);
  ModalLayer.ins.onClickHandler();
  ms(400);
  expect([ConfirmWin.showing(), shown()?.descHtml.text]).toEqual([true, 'second']);
});

test('a notice has one button in the middle, and nothing else closes it', () => {
  ConfirmWin.openTips1('服务器维护中', say('read'));
  ms(400);
  const { sureBtn, cancelBtn, closeBtn } = shown();
  expect([sureBtn.x, cancelBtn.visible, closeBtn.visible]).toEqual([0, false, false]);
  ModalLayer.ins.onClickHandler();
  expect(ConfirmWin.showing()).toBe(true);
  tap(sureBtn);
  expect([ConfirmWin.showing(), said]).toEqual([false, ['read']]);
});

test('title and close button stay on the frame of a window that becomes higher', () => {
  const places = () => {
    const { titleTF, closeBtn, h } = shown();
    return [titleTF, closeBtn].map(({ y }) => h / 2 - y);
  };
  ConfirmWin.openTips('一行');
  ms(400);
  const before = places();
  const { h } = shown();
  ConfirmWin.openTips('一行<br/>两行<br/>三行');
  ms(400);
  expect(shown().h).toBeGreaterThan(h);
  expect(places()).toEqual(before);
});

test('with its box ticked, a question answers itself from then on', () => {
  const ask = () => NoRemindConfirmWin.openUIView(NoRemindType.EQUIP, '?', say('yes'), true, say('no'));
  ask();
  frames(2);
  const window = App.gui.getUI(NoRemindConfirmWin) as NoRemindConfirmWin;
  tap(window.cancelBtn);
  ms(400);
  ask();
  frames(2);
  window.selectBtn.event(NodeEvent.TOUCH_END, {});
  tap(window.cancelBtn);
  ms(400);
  ask();
  expect([NoRemindConfirmWin.showing(), said]).toEqual([false, ['no', 'no', 'yes']]);
});

test('a question that answers itself may open the next one', () => {
  LoginFlags.setValue(NoRemindType.EQUIP);
  NoRemindConfirmWin.openUIView(NoRemindType.EQUIP, '?', () => NoRemindConfirmWin.openUIView('next', '?', null));
  ms(400);
  expect(NoRemindConfirmWin.showing()).toBe(true);
});
