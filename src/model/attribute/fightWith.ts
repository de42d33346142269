import { AttributeMgr } from './AttributeMgr';
import type { AttrSourceType } from './AttrSourceType';
import type { AttrValue } from './AttrValue';
import { CalculateUtils } from './CalculateUtils';

/** The fight power that the player would have if a source gave these attributes in place of its own. */
export function fightWith(source: AttrSourceType, attrs: readonly AttrValue[]): number {
  const manager = AttributeMgr.ins;
  const lists = [...manager.getBeforeObj()];
  lists[source] = attrs;
  const sums = {};
  for (const list of lists) if (list) manager.mergeFixedValue(sums, list);
  return CalculateUtils.calculateAttrValue(sums) + manager.addFight();
}
