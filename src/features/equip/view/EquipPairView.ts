import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { EquipDetailState, type EquipOptions } from '../EquipDetailState';
import { EquipModule } from '../EquipModule';
import type { EquipVoData } from '../EquipVoData';
import { ALONE_SCALE } from './detailSheet';
import { EquipDetailView } from './EquipDetailView';

const EquipPairViewH = bind(
  CBaseView,
  { wearView: view(() => EquipDetailView), replaceView: view(() => EquipDetailView) },
  { flow: 'row', gap: 12 },
);

/** A piece beside the one that is worn in its slot; alone when the slot is empty. */
@component('EquipPairView')
export class EquipPairView extends EquipPairViewH {
  /** A pair that is higher is shown smaller. */
  maxHeight = Number.POSITIVE_INFINITY;

  onUpdate(piece: EquipVoData, state: EquipDetailState, options?: EquipOptions): void {
    const worn = EquipModule.ins.oldEquip(piece.type);
    this.wearView.visible = !!worn;
    if (worn) this.wearView.onUpdate(worn, EquipDetailState.OWN, options);
    this.replaceView.onUpdate(piece, state, options);
    const scale = Math.min(worn ? 1 : ALONE_SCALE, this.maxHeight / this.replaceView.h);
    for (const view of [this.wearView, this.replaceView]) view.scaleXY(scale, scale);
    fitView(this.node);
  }
}
