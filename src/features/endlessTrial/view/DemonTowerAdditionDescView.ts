import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { buffName, buffText } from '../buffLook';
import type { EndlessBuffLvVo } from '../records';

const DemonTowerAdditionDescViewH = bind(
  CBaseView,
  {
    typeTF: label('', { w: 240, color: Look.gold, size: TypeSize.large }),
    typeDescTF: label('', { w: 240, color: Look.paper }),
  },
  { frame: 'tips', w: 288 },
);

/** What a held buff does. */
@component('DemonTowerAdditionDescView')
export class DemonTowerAdditionDescView extends DemonTowerAdditionDescViewH {
  override autodestroy = false;
  readonly isClickSelfClose = true;

  setData(buff: EndlessBuffLvVo): void {
    this.typeTF.text = `${buffName(buff.buffId)} ${buff.buffLv}级`;
    this.typeDescTF.text = buffText(buff);
    fitView(this.node);
  }
}
