import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

/** One line of a preview. */
@component('EquipmentEntryNameItem')
export class EquipmentEntryNameItem extends bind(
  CBaseView,
  { nameTF: label('', { w: 360, size: TypeSize.large }) },
  { w: 360, h: 56 },
) {}
