import { hostSources } from '#framework/core/hostSources';
import { oneOf } from '#framework/core/numbers';
import type { TableRow } from '#tables/core/TableRow';
import { HangMonsterConfigLO } from '#tables/hang/HangMonsterConfigLO';
import { HangMonsterLevelConfigLO } from '#tables/hang/HangMonsterLevelConfigLO';
import { HangMonsterSelectLO } from '#tables/hang/HangMonsterSelectLO';
import { HangMonsterShowOutLO } from '#tables/hang/HangMonsterShowOutLO';
import { SHComponent } from '../core/SHComponent';
import { SHEventType } from '../core/SHEventType';
import { onSimReset } from '../core/simReset';
import { BattleReportType } from '../data/BattleReportType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { UnitState } from '../data/UnitState';
import type { SHUnit } from '../unit/SHUnit';
import type { SHUnitInitData } from '../unit/SHUnitInitData';
import { monstersOf } from './monstersOf';
import type { SHBattleScene } from './SHBattleScene';
import { placeMonster } from './waves';

const NEXT_WAVE_MS = 666;

type ShowOutRow = TableRow<typeof HangMonsterShowOutLO>;

/** The block of the idle main line whose monsters come. */
export interface ShownBlock {
  id: number;
  /** Row of `HangMonsterLevelConfigLO`. */
  attrId: number;
}

/** Sends wave after wave against the hero of the idle battle. Uses the host's random numbers, as nobody repeats it. */
export class SHMonsterFactoryComp extends SHComponent<SHBattleScene> {
  static getShowBlockLO: (() => ShownBlock | null | undefined) | null = null;
  /** Called after each beaten wave, before the next one comes. */
  static eventListenerFunc: (() => void) | null = null;
  static {
    onSimReset(() => {
      SHMonsterFactoryComp.getShowBlockLO = SHMonsterFactoryComp.eventListenerFunc = null;
    });
  }

  /** Index of the present wave in this chapter. */
  private _index = -1;

  init(): void {
    this.owner.on(SHEventType.ON_UNIT_EMPTYHP, this, this.updateMonster);
  }

  getIndex(): number {
    return this._index;
  }

  resetIndex(): void {
    this._index = -1;
  }

  /** Called when a monster has fallen. Checks a little later whether it was the last one. */
  updateMonster(): void {
    this.timer.once(NEXT_WAVE_MS, this, this._updateMonster, null, false);
  }

  createMonster(): void {
    const isFirst = ++this._index === 0;
    const block = SHMonsterFactoryComp.getShowBlockLO?.();
    const units = block ? this.createWave(block, isFirst) : [];
    this.owner.addReport({
      type: BattleReportType.GENERATE_MONSTER,
      units: units.map((unit) => unit.getReport()),
      owner: null,
      time: this.owner.execTime,
    });
    // An empty wave has nobody whose death would bring the next one.
    if (units.length === 0) this.updateMonster();
  }

  /** Removes the monsters. The next wave is the first of its chapter. */
  nextChapter(): void {
    this.enable = false;
    this._index = -1;
    // The battle is paused next, and monsters whose death waits for the end of a cast would stay on the field.
    for (const attacker of this.owner.unitMgr.attackUnits) attacker.tellVictims();
    for (const unit of [...this.owner.unitMgr.defenceUnits].reverse()) {
      unit.addUnitState(UnitState.DEATH);
      const death = unit.createDieReport();
      if (death) this.owner.addReport(death);
    }
    this.enable = true;
  }

  /** `levelId`: the level that decides their strength. */
  getMosterDatas(showOut: ShowOutRow, levelId: number): SHUnitInitData[] {
    const fixed = HangMonsterLevelConfigLO.get(levelId)?.fixed;
    return fixed ? monstersOf(showOut, { name: '挂机', fixed, monsters: HangMonsterConfigLO }) : [];
  }

  private _updateMonster(): void {
    if (!this.enable) return;
    const { defenceUnits } = this.owner.unitMgr;
    if (!defenceUnits.every((unit) => unit.isDie()) && !defenceUnits.every((unit) => unit.attrs.hp <= 0)) return;
    SHMonsterFactoryComp.eventListenerFunc?.();
    this.createMonster();
  }

  private createWave(block: ShownBlock, isFirst: boolean): SHUnit[] {
    const ids = getMonsterLo(block.id, this._index)?.ramdomList ?? [];
    const showOut = HangMonsterShowOutLO.get(oneOf(ids) ?? 0);
    const builds = showOut ? this.getMosterDatas(showOut, block.attrId) : [];
    const [least, most] = SHBattleConfig.WAVE_MONSTER_X_SPACING;
    const ahead = isFirst ? least : least + Math.floor(hostSources.random() * (most - least));
    const x = (this.owner.mainRole?.x ?? 0) + ahead;
    return builds.map((build, index) => placeMonster(this.owner, build, x, index === 0));
  }
}

/** The block's waves in turn. A block without waves uses the first one of the table. */
function getMonsterLo(blockId: number, index: number): ReturnType<typeof HangMonsterSelectLO.getDefault> {
  const waves = HangMonsterSelectLO.getMulti(['hangId'], [blockId]);
  return waves.length > 0 ? waves[index % waves.length] : HangMonsterSelectLO.getDefault();
}
