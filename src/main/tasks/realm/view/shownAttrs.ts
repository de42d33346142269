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
  return attrs.map(({ type, name }) => {
    const [before, then] = [AttributeMgr.ins.getValue(type), after?.[type] ?? 0];
    const now = StringUtil.num2Wan(before);
    return after ? { name, now, next: StringUtil.num2Wan(then), isChanged: then !== before } : { name, now };
  });
}
