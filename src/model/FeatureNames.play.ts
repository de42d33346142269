import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { lateModel } from './lateModel';
import { lateView } from './openView';

const PRESENT = 'src/model/FeatureNames.ts';
const ABSENT = 'src/model/absentFeatures.ts';

/** The lists are types, so their names are read from the text: quoted ones, and keys. */
function namesIn(path: string): string[] {
  return readFileSync(path, 'utf8').match(/(?<=\| ')\w+|(?<=^ {2})[A-Z]\w+(?=:)/gm) ?? [];
}

const isProvided = (name: string) => !!(lateModel(name as never) ?? lateView(name as never));

test('every name that lower layers ask for is provided, except those that are no part of the client', async () => {
  await game.login();
  expect(namesIn(PRESENT)).toEqual(expect.arrayContaining(['PetModule', 'PlayerInfoWin']));
  expect(namesIn(PRESENT).filter((name) => !isProvided(name))).toEqual([]);
  expect(namesIn(ABSENT).filter(isProvided)).toEqual([]);
});

test('no name is listed that nothing asks for', () => {
  const askers = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test|\.play|FeatureNames)\.ts$/.test(path))
    .map((path) => readFileSync(`src/${path}`, 'utf8'))
    .filter((code) => /\b(lateModel|lateView|openView|openViewOn)\(/.test(code))
    .join('')
    .replace(/@\w+\('\w+'\)/g, '');
  expect([PRESENT, ABSENT].flatMap(namesIn).filter((name) => !askers.includes(`'${name}'`))).toEqual([]);
});
