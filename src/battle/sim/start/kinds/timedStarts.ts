import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { fieldsOf, groupsOf } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import type { BattleRecord } from '../../data/BattleRecords';
import { BattleReportType } from '../../data/BattleReportType';
import { SHSelectChain } from '../../skill/SHSelectChain';
import type { SHUnit } from '../../unit/SHUnit';
import type { InitEffects } from '../SHInitHelper';
import { every, StartEffect } from '../StartEffect';

const SECOND = 1000;

/** Start effects that add buffs or repeat during the battle. */
export const timedStarts: InitEffects = {
  CAST_BUFF: new StartEffect(({ unit, content, effect }) => {
    for (const buffId of fieldsOf(content)) cast(unit, buffId, new SHBattleContext(), effect);
  }),

  // Counted from the start of the battle, also for units that join later.
  DELAY_BUFF: new StartEffect(({ unit, content, effect }) => {
    const [delay, buffId = ''] = fieldsOf(content);
    const wait = Number(delay) + unit.battleScene.execTime;
    const castLater = (): void => {
      if (!unit.isDie()) cast(unit, buffId, new SHBattleContext(), effect);
    };
    unit.timer.once(wait, unit, castLater, null, false, unit);
  }),

  REPEAT_CAST_RANDOM_BUFF: new StartEffect(({ unit, content, effect }) => {
    const [interval, list] = groupsOf(content);
    const buffIds = fieldsOf(list);
    if (buffIds.length === 0) return;
    const buffId = unit.battleScene.randomArray(buffIds);
    cast(unit, buffId, new SHBattleContext(), effect);
    const context = new SHBattleContext();
    every(unit, Number(interval), () => cast(unit, buffId, context, effect));
  }),

  GAP_MP_COST_REDUCE: new StartEffect(({ unit, content }) => {
    const [interval, share] = fieldsOf(content);
    unit.attrs.derateMpCostPer(Number(share));
    every(unit, Number(interval), () => unit.attrs.derateMpCostPer(Number(share)));
  }),

  // As on the server, the last bonus is added again instead of being taken back.
  NEAR_ENEMY_ADD_PER_DAMAGE: new StartEffect(({ unit, content }) => {
    const [chainId = '', name = '', share, most] = fieldsOf(content);
    const chain = new SHSelectChain();
    chain.init(unit, chainId, 0);
    let last = 0;
    const add = (amount: number): void => {
      if (amount !== 0) unit.attrs.modify(unit, name, amount, new SHBattleContext(), []);
    };
    every(unit, SECOND, () => {
      add(last);
      last = Math.min(Number(share) * chain.exec().length, Number(most));
      add(last);
    });
  }),

  SHIELD_RECOVER_OR_MP_ADD: new StartEffect(({ unit, content, maId }) => {
    const [regeneration = 0, mpShare = 0] = fieldsOf(content).map(Number);
    unit.traumaAdd = true;
    let hasBonus = false;
    every(unit, SECOND, () => {
      if (unit.buffs.buff2Shield.size === 0) return;
      if (unit.attrs.hp >= unit.attrs.hpMax && !hasBonus) {
        unit.attrs.changeVal('HP_REGEN', regeneration);
        hasBonus = true;
        return;
      }
      // As on the server, this also happens if no bonus was given.
      unit.attrs.changeVal('HP_REGEN', -regeneration);
      hasBonus = false;
      const context = new SHBattleContext();
      context.maId = maId;
      const reports: BattleRecord[] = [];
      const change = unit.attrs.modify(unit, 'MP', unit.attrs.mp * mpShare, context, reports);
      unit.battleScene.addReport({
        owner: unit.id,
        type: BattleReportType.INIT,
        time: unit.battleScene.execTime,
        initEffectId: null,
        attrChange: change && { [unit.id]: change },
      });
    });
  }),
};

/** The unit gives itself a buff. A random number is drawn although the chance is 1. */
function cast(unit: SHUnit, buffId: string, context: SHBattleContext, effect: StartEffect): void {
  SHBuffMgr.addBuffByPro(unit, unit, buffId, context, 1, effect);
}
