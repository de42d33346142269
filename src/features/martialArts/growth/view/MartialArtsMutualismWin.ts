import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, repeat, title } from '#ui/layout/pieces';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import type { BondInfo } from '../MartialArtsSelectMgr';
import { MartialArtsMutualismMemberItem } from './MartialArtsMutualismMemberItem';

const MartialArtsMutualismWinH = bind(CBaseWin, {
  titleTF: title('', { w: 320 }),
  hintTF: label('与以下功法一同上阵，首领战中得此加持', { color: Look.fadedInk }),
  partnerBox: repeat(() => MartialArtsMutualismMemberItem, { flow: 'row', w: 544, h: 216 }),
  attrTF: label('', { w: 544, h: 56, size: TypeSize.large, color: Look.jade }),
});

/** A bond: the partners of a kind, and what they give together. */
@component('MartialArtsMutualismWin')
export class MartialArtsMutualismWin extends MartialArtsMutualismWinH {
  override onRefresh({ lo, bondIds }: BondInfo): void {
    this.titleTF.text = lo.name;
    this.attrTF.text = MartialArtsUtil.attrDesc(lo.attrs);
    const kinds = bondIds.flatMap((baseId) => MartialArtsConfig.get(baseId) ?? []);
    this.partnerBox.show(kinds, (item, kind) => item.show(kind));
  }
}
