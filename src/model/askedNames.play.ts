import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { lateModel } from './lateModel';
import { lateView } from './openView';

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((path) => /(?<!\.test|\.play)\.ts$/.test(path))
  .map((path) => readFileSync(`src/${path}`, 'utf8'));
const callers = sources.filter((code) => /\b(lateModel|lateView|openView|openViewOn)\(/.test(code)).join('');

const namesIn = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name = '']) => name);
/** `Views` exists only as a type, so its names are read from the source text. */
const declaredViews = namesIn(sources.join(''), /^ {2}interface Views \{\s+(\w+): typeof/gm);

test('every name that `lateModel` and `openView` are called with is provided', async () => {
  await game.login();
  const isProvided = (name: string) => !!(lateModel(name as never) ?? lateView(name as never));
  const asked = namesIn(callers, /\b(?:lateModel|lateView|openView|openViewOn)\((?:[\w.()]+, )?'(\w+)'/g);
  expect(asked).toEqual(expect.arrayContaining(['PetModule', 'PlayerInfoWin', 'RoleUnlockWin']));
  expect(asked.filter((name) => !isProvided(name))).toEqual([]);
});

test('no name is declared that nothing asks for', () => {
  const asked = callers.replace(/@\w+\('\w+'\)/g, '');
  expect(declaredViews).toContain('PlayerInfoWin');
  expect(declaredViews.filter((name) => !asked.includes(`'${name}'`))).toEqual([]);
});
