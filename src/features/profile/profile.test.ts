import { beforeEach, expect, test } from 'vitest';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { useSampleTables } from '#test/useTables';
import { faultOfName } from './account/nameRules';
import { PlayerCultivateHelper, PlayerCultivateType } from './other/PlayerCultivateHelper';

beforeEach(useSampleTables);

test.each([
  ['端木7', undefined],
  ['a', '名字不合法'],
  ['一剑霜寒十四州啊', '名字不合法'],
  ['独孤 望', '仅支持汉字、字母和数字！'],
  ['1234', '不能全部是数字！'],
])('the name "%s": %s', (name, fault) => {
  expect(faultOfName(name)).toBe(fault);
});

test('of two companions of one quality the profile shows the helper; what is missing is locked', () => {
  const [first, second] = PetBaseConfigLO.getMulti(['quality'], [PetBaseConfigLO.getAll()[0]?.quality ?? 0]);
  const info: OtherPlayerInfo = {
    playerBaseVo: { id: 1, name: '', level: 1, icon: 1, iconOutLine: 1, roleId: 1 },
    shortId: 1,
    blockId: 1,
    petShowInfoVo: {
      battlePet: { baseId: first?.id ?? 0, level: 99 },
      assistPets: { 1: { baseId: second?.id ?? 0, stageLv: 0, level: 1 } },
    },
  };
  const types = Object.values(PlayerCultivateType);
  expect(PlayerCultivateHelper.getCultiivateImg('PET', info)).toBe(`yuan_${second?.model}`);
  expect(types.filter((type) => !PlayerCultivateHelper.getCultivateState(type, info))).toEqual(['PET']);
});
