import { AttributeMgr } from './AttributeMgr';
import type { AttrValue } from './AttrValue';

/** A value before and after an upgrade, as texts: an attribute, a level, a limit. */
export interface AttrChange {
  /** A picture before the name. */
  icon?: string;
  name: string;
  now: string;
  /** Left out when there is no higher level. */
  next?: string | undefined;
  isWorse?: boolean;
}

/** Pairs attributes by their type; one that a side lacks is 0 there. Leave `next` out when no upgrade is left. */
export function attrChanges(now: readonly AttrValue[] = [], next?: readonly AttrValue[]): AttrChange[] {
  const types = new Set([...now, ...(next ?? [])].map(({ type }) => type));
  return [...types].map((type) => {
    const [before, after] = [sumOf(now, type), sumOf(next ?? now, type)];
    const [name = '', nowText = ''] = AttributeMgr.getAlterTrans({ type, value: before });
    const [, nextText] = AttributeMgr.getAlterTrans({ type, value: after });
    return { name, now: nowText, next: next && nextText, isWorse: after < before };
  });
}

function sumOf(attrs: readonly AttrValue[], type: string): number {
  return attrs.reduce((sum, attr) => (attr.type === type ? sum + attr.value : sum), 0);
}
