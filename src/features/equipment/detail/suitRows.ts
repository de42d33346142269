import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const SuitRowH = bind(CBaseView, { textTF: label('', { fill: true, size: TypeSize.small }) }, { h: 32 });

/** A line about a suit, lit when it holds for the player. */
class SuitRow extends SuitRowH {
  setData(text: string, isLit: boolean): void {
    this.textTF.text = text;
    this.textTF.fontColor = isLit ? Look.jade : Look.fadedInk;
    this.alpha = isLit ? 1 : 0.8;
  }
}

/** The name of a piece. */
@component('EquipmentSuitPieceItem')
export class EquipmentSuitPieceItem extends bind(SuitRow, {}, { w: 144 }) {}

/** The effect of a threshold. */
@component('EquipmentSuitLineItem')
export class EquipmentSuitLineItem extends bind(SuitRow, {}, { w: 288 }) {}
