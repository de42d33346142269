import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { RoleSkinConfig } from './RoleSkinConfig';

test('a fighter is shown as a paper doll, a skin or a role, or else as the first figure', async () => {
  await game.login();
  const shown = (fighter: { modelId?: string | number; roleId?: number }) => {
    let loaded: unknown;
    const load = async (source: unknown) => {
      loaded = source;
    };
    const name = RoleSkinConfig.showModel(fighter, { load, playAni() {} });
    return [loaded, name];
  };
  expect(shown({ modelId: '@1', roleId: 1201 })[0]).toMatchObject({ touName: expect.any(String) });
  expect(shown({ modelId: 101, roleId: 1201 })).toEqual(['monster_wolf', '灰狼']);
  expect(shown({ modelId: '@0', roleId: 1201 })).toEqual(['role_jianxia_nan', '听雪']);
  expect(shown({ modelId: -1, roleId: -1 })).toEqual(['role_qiangke_nan', '南宫飞羽']);
});
