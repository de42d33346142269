import { StringUtil } from '#framework/StringUtil';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrChange } from '#model/attribute/attrChanges';
import { BoundaryHelper } from '../BoundaryHelper';
import { BoundaryModule } from '../BoundaryModule';

/** The attributes that views show when they compare two realms. */
export const SHOWN_ATTRS = [
  { type: 'HP', name: '生命' },
  { type: 'ATTACK', name: '攻击' },
  { type: 'DEFEND', name: '防御' },
] as const;

/** The player's total attributes now, and those in the next realm if there is one. */
export function realmChanges(attrs: readonly { type: string; name: string }[]): AttrChange[] {
  const realm = BoundaryModule.ins.nextBoundaryConfig;
  const after = realm && BoundaryHelper.ins.getTotalsIn(realm.id);
  return attrs.map(({ type, name }) => {
    const [before, then] = [AttributeMgr.ins.getValue(type), after?.[type] ?? 0];
    if (!after) return { name, now: StringUtil.num2Wan(before) };
    const [now, next] = StringUtil.num2WanPair(before, then);
    return { name, now, next };
  });
}
