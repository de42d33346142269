import { expect, test } from 'vitest';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { useTables } from '#test/useTables';
import { RoleModelTable } from './RoleModelTable';
import { WeaponType } from './WeaponType';

test('a hero’s weapon is found even if the tables have another skeleton for him', () => {
  const skins = [
    { id: 5, model: 'spearman' },
    { id: 6, model: 'wolf' },
  ];
  useTables(rows(PlayerRoleConfigLO, [{ id: 1001, model: 5 }]), rows(RoleSkinLO, skins));
  const weapons = ['spearman', 'wolf', ''].map((skeleton) => RoleModelTable.getRoleWeapon(skeleton));
  expect(weapons).toEqual([WeaponType.qiang, null, null]);
});
