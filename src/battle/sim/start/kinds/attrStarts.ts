import { attrsOf, groupsOf } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import { BattleAttrName } from '../../data/BattleAttrName';
import type { AddAttrsRecord, AttrChange, BattleRecord } from '../../data/BattleRecords';
import { BattleReportType } from '../../data/BattleReportType';
import { SHPassiveMgr } from '../../passive/SHPassiveMgr';
import type { InitEffects } from '../SHInitHelper';
import { StartEffect, type StartRun } from '../StartEffect';

/** Start effects that raise attributes. Their records show the requested amounts. */
export const attrStarts: InitEffects = {
  // If the maximum HP rises, the HP rises too.
  ADD_ATTRS: new StartEffect((run) => {
    return addAttrs(run, run.content, (amount) => run.unit.attrs.changeVal('HP_MAX', amount));
  }),

  ADD_PASSIVE_AND_ATTRS: new StartEffect((run) => {
    const [passiveId = '', attrs = ''] = groupsOf(run.content);
    SHPassiveMgr.addPassive(run.unit, run.unit, new SHBattleContext(), passiveId);
    return addAttrs(run, attrs);
  }),

  ADD_PASSIVE: new StartEffect(({ unit, content }) => {
    SHPassiveMgr.addPassive(unit, unit, new SHBattleContext(), content);
  }),

  TRAUMA_ADD: new StartEffect(({ unit }) => {
    unit.traumaAdd = true;
  }),
};

function addAttrs({ unit, row }: StartRun, list: string, raiseHpMax?: (amount: number) => void): AddAttrsRecord {
  const context = new SHBattleContext();
  const reports: BattleRecord[] = [];
  const attrChange: AttrChange = {};
  for (const [name, number] of attrsOf(list)) {
    const amount = isShare(name) ? unit.getAttr(name) * number : number;
    attrChange[name] = amount;
    if (name === 'HP_MAX') raiseHpMax?.(amount);
    unit.attrs.modify(unit, name === 'HP_MAX' && raiseHpMax ? 'HP' : name, amount, context, reports);
  }
  const time = unit.battleScene.execTime;
  return { owner: unit.id, type: BattleReportType.ADD_ATTRS, time, initEffectId: row.id, attrChange };
}

/** Here the regeneration of MP is also an amount, as most units start without any. */
function isShare(name: string): boolean {
  return name !== 'MP_RESTORE' && BattleAttrName.isShare(name);
}
