import { expect, onTestFinished, test } from 'vitest';
import { Director } from '#engine/scene/Director';
import type { Node } from '#engine/scene/Node';
import { parseMarkup } from '#engine/text/parseMarkup';
import { RichText } from '#engine/text/RichText';
import { MainUIMgr } from '#framework/MainUIMgr';
import { OpenUITable } from '#main/opening/OpenUITable';
import { CAST, FELLOWS } from '#sandbox/cast/cast';
import { shownBelow, textOf } from '../driver/findShown';
import { game } from '../driver/GameDriver';

const TAG = '<b>';
/** A character that no other text has. */
const MARK = 'Ж';

/** What a player reads. */
function wordsOf(node: Node): string {
  const text = textOf(node) ?? '';
  if (!node.getComponent(RichText)) return text;
  return parseMarkup(text)
    .map((element) => element.text)
    .join('');
}

/** Names that have become markup, so that their marks stand without their tags. */
const swallowed = () =>
  shownBelow(Director.ins.root)
    .map(wordsOf)
    .filter((text) => text.replaceAll(TAG + MARK, '').includes(MARK));

test('whatever a player calls himself, it is a name and no markup in every view', async () => {
  const names = [...CAST, ...FELLOWS].map((member) => ({ member, name: member.name }));
  for (const { member, name } of names) Object.assign(member, { name: name + TAG + MARK });
  onTestFinished(() => {
    for (const { member, name } of names) Object.assign(member, { name });
  });
  await game.login({ stages: ['veteran'] });
  const found = new Map<string, string[]>();
  for (const uiId of OpenUITable.ins.uiIds.filter((id) => MainUIMgr.ins.checkFun(id))) {
    MainUIMgr.ins.openFun(uiId);
    await game.pass(400);
    if (swallowed().length) found.set(uiId, swallowed());
    MainUIMgr.ins.closeAllWinReturnToMainScene();
  }
  expect([...found]).toEqual([]);
});
