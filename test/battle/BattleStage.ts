import type { BattleRecord, BattleRecordVo } from '#battle/sim/data/BattleRecords';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import type { SHUnit } from '#battle/sim/unit/SHUnit';
import { type BattleRules, battleTables } from './battleTables';
import { initInfo, type UnitSetup } from './fighters';

export interface StageSetup extends BattleRules {
  /** The player unit of each side; `attackers` and `defenders` add further units. */
  attacker?: UnitSetup;
  defender?: UnitSetup;
  attackers?: UnitSetup[];
  defenders?: UnitSetup[];
  seed?: number;
  type?: string;
}

/**
 * Two fighters who do nothing by themselves, for tests of single buffs, passives and effects. The battle has begun,
 * and time passes only when the test says so.
 */
export class BattleStage {
  readonly scene = new SHBattleScene();
  /** Everything told since the battle began. */
  readonly records: BattleRecord[] = [];

  constructor(setup: StageSetup = {}) {
    battleTables(setup);
    const idle = { skillIds: [] };
    const attackers = [{ ...idle, ...setup.attacker }, ...(setup.attackers ?? [])];
    const defenders = [{ ...idle, ...setup.defender }, ...(setup.defenders ?? [])];
    this.scene.initData(initInfo(attackers, defenders, setup.seed, setup.type));
    this.scene.action((record) => {
      this.records.push(record.type === 'MOVE' ? { ...record } : record);
    });
  }

  get attacker(): SHUnit {
    return this.unit('A1');
  }

  get defender(): SHUnit {
    return this.unit('D1');
  }

  unit(id: string): SHUnit {
    const unit = this.scene.unitMgr.getUnitById(id);
    if (!unit) throw new Error(`BattleStage: no unit ${id}`);
    return unit;
  }

  /** Lets battle time pass, in steps of the clock. */
  run(ms: number): void {
    const { timer } = this.scene;
    for (let left = ms; left > 0; left -= timer.frameRate) timer._update();
  }

  /** The records of a kind. */
  told<T extends BattleRecord['type']>(type: T): Extract<BattleRecord, { type: T }>[] {
    return this.records.filter((record) => record.type === type) as Extract<BattleRecord, { type: T }>[];
  }
}

/** Fills the tables and computes a battle of players with the normal attack. */
export function quickBattle(setup: StageSetup = {}, scene = new SHBattleScene()): BattleRecordVo {
  battleTables(setup);
  const attackers = [{ ...setup.attacker }, ...(setup.attackers ?? [])];
  const defenders = [{ ...setup.defender }, ...(setup.defenders ?? [])];
  scene.initData(initInfo(attackers, defenders, setup.seed, setup.type));
  return scene.quickBattle();
}
