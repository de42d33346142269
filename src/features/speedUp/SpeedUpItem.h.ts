import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, view } from '#ui/layout/pieces';

export const SpeedUpItemH = bind(
  CBaseView,
  {
    rewItem: view(() => RewardCell, { x: -208, y: 16 }),
    speedTimeTF: label('', { x: -208, y: -60, size: TypeSize.small, color: Look.jade }),
    nameTF: label('', { x: -136, y: 52, w: 224, align: 'left' }),
    descTF: label('', { x: -136, y: 0, w: 224, wrap: true, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
    ownedTF: label('拥有：', { x: -136, y: -56, align: 'left', size: TypeSize.small }),
    numTF: label('', { x: -72, y: -56, align: 'left', size: TypeSize.small }),
    useBtn: button('使用', { x: 184, y: 44, w: 160, h: 72, size: TypeSize.normal }),
    useAllBtn: button('使用×99', { x: 184, y: -44, w: 160, h: 72, size: TypeSize.normal, main: true }),
    costItem: view(() => CostItemComp, { x: 184, y: 38 }, { isPriceOnly: true }),
    purchaseBtn: button('购买', { x: 184, y: -32, w: 160, h: 72, size: TypeSize.normal }),
  },
  { frame: 'card', w: 560, h: 176 },
);
