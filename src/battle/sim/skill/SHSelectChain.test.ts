import { expect, test } from 'vitest';
import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BattleStage } from '#test/battle/BattleStage';
import { complaints } from '#test/battle/complaints';
import type { SHUnit } from '../unit/SHUnit';
import { SHSelectChain } from './SHSelectChain';

const IDLE = { skillIds: [] };

function stageWithChains(): BattleStage {
  return new BattleStage({
    more: [rows(HSelectChainConfigLO, [{ id: 'DEAD', selectIds: ['ALL_ENEMY'], death: true, range: 100 }])],
    defenders: [
      { ...IDLE, type: 'MONSTER' },
      { ...IDLE, type: 'PET' },
    ],
  });
}

function select(owner: SHUnit, chainId: string, units: SHUnit[] | null = null): string[] {
  const chain = new SHSelectChain();
  chain.init(owner, chainId, 300);
  return chain.exec(units).map(({ id }) => id);
}

test('companions are never found, and the dead only if the chain allows it', () => {
  const said = complaints();
  const { attacker, unit } = bound(stageWithChains());
  unit('D1').attrs.setHP(0);
  expect(select(attacker, 'ENEMIES')).toEqual(['D2']);
  expect(select(attacker, 'NONE')).toEqual([]);
  expect(said).toEqual(['SH:找不到技能选择器链： NONE']);
});

test('the reach only counts where units walk: that of the chain, or else that of the skill', () => {
  const { attacker, unit, scene } = bound(stageWithChains());
  unit('D1').moveTo(-50, -300);
  expect(select(attacker, 'ENEMIES')).toEqual(['D1', 'D2']);
  scene.battleMode.canMove = true;
  expect(select(attacker, 'ENEMIES')).toEqual(['D1']);
  expect(select(attacker, 'DEAD')).toEqual([]);
});

test('a unit finds at most one player of its own side', () => {
  const { attacker, defender } = stageWithChains();
  expect(select(attacker, 'ENEMIES', [attacker, attacker, defender])).toEqual(['A1', 'D1']);
});

function bound(stage: BattleStage) {
  return { attacker: stage.attacker, scene: stage.scene, unit: (id: string) => stage.unit(id) };
}
