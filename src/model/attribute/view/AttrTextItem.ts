import { component } from '#engine/scene/ClassRegistry';
import { PlayValuesLO } from '#tables/PlayValuesLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import { AttributeMgr } from '../AttributeMgr';
import type { AttrValue } from '../AttrValue';
import { AttrTextItemH } from './AttrTextItem.h';

/** One attribute with its value. A tap explains the attribute, unless its table row asks for silence. */
@component('AttrTextItem')
export class AttrTextItem extends AttrTextItemH {
  declare dataSource: AttrValue | undefined;
  _attrType = '';

  override onShow(): void {
    this.addClick(this, this.openTips);
  }

  /** Draws `dataSource`. */
  show(): void {
    if (!this.dataSource) return;
    const [name, value] = AttributeMgr.getAlterTrans(this.dataSource);
    this.nameTF.text = `${name}：${value}`;
    this._attrType = this.dataSource.type;
  }

  private openTips(): void {
    const row = this._attrType ? PlayValuesLO.get(this._attrType) : undefined;
    if (row && !row.noShow) void TipsMgr.show(this.node, TipsType.ATRRIBUT_DETAIL, this._attrType);
  }
}
