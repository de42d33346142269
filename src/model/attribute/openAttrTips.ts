import type { NodeLike } from '#engine/scene/Component';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { AttrDetailTips } from '../tips/detail/AttrDetailTips';

/** Explains an attribute beside what was tapped, unless its table row asks for silence. */
export function openAttrTips(target: NodeLike, type: string): void {
  const row = type ? PlayValuesLO.get(type) : undefined;
  if (row && !row.noShow) void TipsMgr.show(target, AttrDetailTips, type);
}
