import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { type AttrChange, attrChanges } from '#model/attribute/attrChanges';
import { Look } from '#ui/layout/look';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import type { TierRow } from '../cultivationLines';

/** Rich text; empty for a tier that raises no feature. */
export function featureText(tier: TierRow | undefined): string {
  return tier?.skillTag2Lv ? `<color=${Look.cinnabar}>特性提升：</color>${MartialArtsUtil.desc(tier.skillTag2Lv)}` : '';
}

/** What the next tier changes: the rates where they rise, else the attributes. */
export function tierChanges(now: TierRow | undefined, next: TierRow | undefined): AttrChange[] {
  if (!now?.addRate || !next?.addRate || now.addRate[0]?.value === next.addRate[0]?.value) {
    return attrChanges(now?.attrs, next?.attrs);
  }
  return MartialArtsUtil.attrAddValue(now.addRate, next.addRate).map((rate) => ({
    name: `${AttributeMgr.getAlterTrans(rate)[0]}加成`,
    now: AttributeMgr.toProValueStr(rate.value, true),
    next: AttributeMgr.toProValueStr(rate.addValue ?? 0, true),
  }));
}
