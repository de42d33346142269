import { StringUtil } from '#framework/StringUtil';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrChange } from '#model/attribute/attrChanges';
import { BoundaryHelper } from '../BoundaryHelper';
import { BoundaryModule } from '../BoundaryModule';

/** The attributes by which the views compare two realms. */
export const SHOWN_ATTRS = [
  { type: 'HP', name: '生命' },
  { type: 'ATTACK', name: '攻击' },
  { type: 'DEFEND', name: '防御' },
] as const;

/** The player's totals now, and in the next realm if there is one. */
export function realmChanges(attrs: readonly { type: string; name: string }[]): AttrChange[] {
  const next = BoundaryModule.ins.nextBoundaryConfig;
  const after = next && BoundaryHelper.ins.getTotalsIn(next.id);
  return attrs.map(({ type, name }) => ({
    name,
    now: StringUtil.num2Wan(AttributeMgr.ins.getValue(type)),
    next: after ? StringUtil.num2Wan(after[type] ?? 0) : undefined,
  }));
}
