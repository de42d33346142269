import { expect, test } from 'vitest';
import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetStageUpBaseConfigLO } from '#tables/pet/PetStageUpBaseConfigLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { battleTables } from '#test/battle/battleTables';
import { complaints } from '#test/battle/complaints';
import { SHMonsterFighterBuilder } from './SHMonsterFighterBuilder';

test('a monster gets the skills of its martial arts, moves and companions like a player', () => {
  const monster = {
    level: 99,
    modelInfo: { roleId: 1, modelId: 2 },
    values: { HP: 500, MP: 50 },
    rates: { CRITICAL: 0.1 },
  };
  battleTables({
    formulas: { 'BATTLE:CALC_SCORE': (attr) => (attr['HP_MAX'] ?? 0) * (attr['K'] ?? 0) },
    more: [
      rows(MonsterFighterLO, [
        { ...monster, id: 1, maStarId: [11, 12], fuzhuMaStarId: [13, 14], xinfaGroup: '[5_1;6_1]', petIds: '[7_2]' },
        { ...monster, id: 2, petIds: '[]' },
      ]),
      rows(
        MartialArtsStarConfigLO,
        [11, 12, 13, 14].map((id) => ({ id, baseId: id - 10, star: 1, maxLevel: 25 })),
      ),
      rows(MartialArtsConfigLO, [
        { id: 1, type: 'DAO', skillTag2Lv: { a: 1 } },
        { id: 2, type: 'JIAN' },
        { id: 3, type: 'QING_GONG' },
        { id: 4, type: 'XIN_FA' },
      ]),
      rows(MartialArtsStageCostConfigLO, [
        { id: 1, levelLimit: 10 },
        { id: 2, levelLimit: 20 },
        { id: 3, levelLimit: 30 },
      ]),
      rows(MartialArtsFeatureConfigLO, [
        { id: 1, baseId: 1, needStage: 2, skillTag2Lv: { b: 3 } },
        { id: 2, baseId: 1, needStage: 3, skillTag2Lv: { b: 9 } },
      ]),
      rows(MartialArtsZhaoShiConfigLO, [{ id: 5, skillTag2Lv: { b: 2 } }]),
      rows(ModuleSkillConfigLO, [
        { id: 1, tag: 'a', level: 1, skillIds: ['A1'] },
        { id: 2, tag: 'b', level: 3, skillIds: ['B3'], passiveIds: ['P'] },
        { id: 3, tag: 'pet', level: 4, skillIds: ['PET4'] },
      ]),
      rows(PetBaseConfigLO, [{ id: 7, quality: 3, model: 70, petSkills: ['pet', 'other'] }]),
      rows(PetStageUpBaseConfigLO, [{ id: 1, quality: 3, stage: 2, skillLvList: [4] }]),
      rows(LevelSettingLO, [
        { id: 1, fightRation: { K: 1 } },
        { id: 2, fightRation: { K: 2 } },
      ]),
    ],
  });
  const [main, pet] = SHMonsterFighterBuilder.ins.create(1)?.units ?? [];
  expect(main).toMatchObject({
    unitModelInfo: { baseId: 1, model: 2, unitType: 'PLAYER', fight: 1000 },
    values: { HP: 500, HP_MAX: 500, MP_MAX: 50 },
    rates: { CRITICAL: 0.1 },
  });
  const arts = main?.battleMAInfoVos ?? [];
  expect(arts.map(({ baseId, slotId }) => [baseId, slotId])).toEqual([
    [1, 1],
    [2, 2],
    [3, 1],
    [4, 2],
  ]);
  expect(arts[0]).toMatchObject({ skillIds: ['B3', 'A1'], passiveIds: ['P'] });
  expect(pet).toMatchObject({
    unitModelInfo: { baseId: 7, level: 2, unitType: 'PET' },
    skillIds: ['PET4'],
    values: { HP: 500 },
  });
  expect(SHMonsterFighterBuilder.ins.create(2)?.units).toHaveLength(1);
  const said = complaints();
  expect([SHMonsterFighterBuilder.ins.create(3), said]).toEqual([null, ['没有找到怪物 3']]);
});
