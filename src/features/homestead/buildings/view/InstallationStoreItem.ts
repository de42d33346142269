import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { InstallationModule, type Output } from '../InstallationModule';

const InstallationStoreItemH = bind(
  CBaseView,
  {
    rewItem: view(() => RewardCell, { x: -208, y: 0 }),
    nameTF: label('', { x: -136, y: 24, w: 224, align: 'left' }),
    hasTF: label('', { x: -136, y: -24, w: 224, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
    speedTF: label('', { x: 176, y: 24, w: 176, align: 'right', color: Look.jade }),
    valueTF: label('', { x: 176, y: -24, w: 176, align: 'right', size: TypeSize.small, color: Look.fadedInk }),
  },
  { frame: 'card', w: 560, h: 136 },
);

/** One resource: what the player has of it, and what all its buildings yield together. */
@component('InstallationStoreItem')
export class InstallationStoreItem extends InstallationStoreItemH {
  setData({ baseId, totalSpeed, totalValue }: Output): void {
    const thing = InstallationModule.ins.getBaseIdLoData(baseId)?.baseLo.reward?.parser;
    this.rewItem.setData(thing);
    this.rewItem.hideAmount();
    this.nameTF.text = thing?.getName() ?? '';
    this.hasTF.text = `拥有：${StringUtil.num2Wan(thing?.getTotalNum() ?? 0)}`;
    // A sum of hundredths has binary noise.
    this.speedTF.text = `+${Number(totalSpeed.toFixed(2))}/分`;
    this.valueTF.text = `产值 ${StringUtil.num2Wan(totalValue)}`;
  }
}
