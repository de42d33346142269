import { expect, test } from 'vitest';
import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetIntelligenceConfigLO } from '#tables/superPet/SuperPetIntelligenceConfigLO';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';
import { useTables } from '#test/useTables';
import { buildProgressSegments, progressAt } from './develop/progressSegments';
import { SuperPetDetailMgr } from './handbook/SuperPetDetailMgr';
import { SuperPetSkillVoData } from './model/SuperPetSkillVoData';
import { SuperPetVoData } from './model/SuperPetVoData';

const STAGES = [
  { min: 0, max: 100 },
  { min: 100, max: 200 },
  { min: 200, max: 300 },
  { min: 300, max: 300 },
];

test.each([
  [50, 250, '0:50-100 1:100-200 2:200-250'],
  [150, 50, '1:150-100 0:100-50'],
  [-20, 10, '0:0-10'],
  [250, 400, '2:250-300 3:300-300'],
  [80, 80, ''],
])('the aptitude bar runs from %i to %i', (from, to, way) => {
  const segments = buildProgressSegments(STAGES, from, to);
  expect(segments.map((each) => `${each.stageIndex}:${each.fromValue}-${each.toValue}`).join(' ')).toBe(way);
});

test('each stretch of the bar lasts as long as it is wide, and the bar stops at its end', () => {
  const segments = buildProgressSegments(STAGES, 50, 250);
  expect([0, 0.5, 2].map((share) => progressAt(segments, share))).toEqual([
    { stageIndex: 0, value: 50 },
    { stageIndex: 1, value: 150 },
    { stageIndex: 2, value: 250 },
  ]);
});

test.each([
  ['roar:2', 9],
  ['{“roar”:2}', 9],
  ['roar:2:3', 1],
  ['roar:two', 1],
  ['roar:7', 1],
])('a level that names the battle skill %s gives %i', (skillIds, value) => {
  useTables(
    rows(ModuleSkillConfigLO, [{ id: 1, tag: 'roar', level: 2, fixedValues: [{ type: 'HP', value: 9 }] }]),
    rows(SuperPetSkillLevelConfigLO, [
      { id: 11, skillId: 1, level: 1, skillIds, fixedValues: [{ type: 'HP', value: 1 }] },
    ]),
  );
  expect(SuperPetSkillVoData.createVo({ skillId: 1, skillLevel: 1 }, 0).getAttrs()).toEqual([{ type: 'HP', value }]);
});

test('a kind at its best is named after its last stage, also where that begins with the end of the one before', () => {
  useTables(
    rows(SuperPetConfigLO, [{ id: 1, initIntelligence: 7 }]),
    rows(
      SuperPetIntelligenceConfigLO,
      STAGES.map((band, index) => ({ ...band, id: index + 1, type: 7, stage: index + 1 })),
    ),
    rows(SuperPetIntelligenceInfoConfigLO, [
      { id: 3, intelligenceName: '仙骨' },
      { id: 4, intelligenceName: '神骨' },
    ]),
  );
  expect(SuperPetDetailMgr.ins.getMaxIntelligenceName(1)).toBe('神骨');
});

test('a pet knows a skill whose id its record holds as a text', () => {
  const skillInfo = { 0: { skillId: '105', skillLevel: 2 } };
  const record = { id: 1, baseId: 1, level: 1, exp: 0, intelligence: 0, battle: false, activeSkillLevel: 1, skillInfo };
  expect(SuperPetVoData.createVo(record).getSkillVoBySkillId(105)?.skillLevel).toBe(2);
});
