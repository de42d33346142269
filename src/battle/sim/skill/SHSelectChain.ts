import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { HSelectConfigLO } from '#tables/battle/HSelectConfigLO';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import { BattleUnitType } from '../data/BattleUnitType';
import type { SelectChainRow } from '../data/rows';
import { UnitState } from '../data/UnitState';
import { type SHSelector, selectors } from '../selector/SHSelector';
import type { SHUnit } from '../unit/SHUnit';
import { SHExecChain } from './SHExecChain';

const NOBODY: readonly SHUnit[] = [];

/** Finds the targets of a skill or an effect: by its selectors, and then by the rules for all targets. */
export class SHSelectChain {
  onwer!: SHUnit;
  range = 0;
  chainConfigLo: SelectChainRow | undefined;
  readonly selectChain = new SHExecChain<readonly SHUnit[], SHSelector>();

  /** `range`: the chain's reach if its row has none. */
  init(owner: SHUnit, chainId: Id, range: number): void {
    this.onwer = owner;
    this.range = range;
    this.chainConfigLo = HSelectChainConfigLO.get(chainId);
    this.selectChain.clear();
    if (!this.chainConfigLo) {
      simLog.error('SH:找不到技能选择器链：', chainId);
      return;
    }
    for (const id of this.chainConfigLo.selectIds ?? []) {
      const row = HSelectConfigLO.get(id);
      const Selector = row && selectors.get(row.type);
      if (!row) simLog.error('SH:挂机战斗找不到技能选择器：', id);
      else if (!Selector) simLog.error('SH:挂机战斗技能选择器找不到对应类型：', row.type);
      else {
        const selector = new Selector();
        selector.init(owner, row);
        this.selectChain.add(selector);
      }
    }
  }

  clear(): void {
    this.selectChain.clear();
    this.chainConfigLo = undefined;
  }

  /** Returns a new list with at most one player unit of the owner's side. */
  exec(units: readonly SHUnit[] | null = null): SHUnit[] {
    const { onwer, chainConfigLo } = this;
    const kept: SHUnit[] = [];
    if (!chainConfigLo) return kept;
    const { canMove } = onwer.battleScene.battleMode;
    const range = canMove ? (chainConfigLo.range > 0 ? chainConfigLo.range : this.range) : Number.POSITIVE_INFINITY;
    let hasAlliedPlayer = false;
    for (const unit of this.selectChain.exec(units) ?? NOBODY) {
      if (unit.hasUnitState(UnitState.UN_SELECT) || (unit.isDie() && !chainConfigLo.death)) continue;
      const isAlliedPlayer = unit.isAttack === onwer.isAttack && unit.data.type === BattleUnitType.PLAYER;
      if (isAlliedPlayer && hasAlliedPlayer) continue;
      if (canMove && unit.position.distance(onwer.position) > range) continue;
      hasAlliedPlayer ||= isAlliedPlayer;
      kept.push(unit);
    }
    return kept;
  }

  add(...selectorsToAdd: SHSelector[]): void {
    this.selectChain.add(...selectorsToAdd);
  }

  remove(selector: SHSelector): void {
    this.selectChain.remove(selector);
  }

  inster(index: number, selector: SHSelector): void {
    this.selectChain.inster(index, selector);
  }

  indexOf(selector: SHSelector): number {
    return this.selectChain.indexOf(selector);
  }
}
