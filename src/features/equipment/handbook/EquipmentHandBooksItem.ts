import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, repeat, title } from '#ui/layout/pieces';
import { EquipmentSuitMgr } from '../EquipmentSuitMgr';
import { EquipmentHandBookCell } from './EquipmentHandBookCell';
import { EquipmentHandBookMgr } from './EquipmentHandBookMgr';

const EquipmentHandBooksItemH = bind(
  CBaseView,
  {
    titleImg: image('', { w: 320, h: 56, stretch: true }),
    titleTF: title('', { over: true, size: TypeSize.large }),
    handBookBox: repeat(() => EquipmentHandBookCell, { flow: 'grid', columns: 4, gap: 8, w: 520 }),
  },
  { frame: 'card', w: 560, gap: 12 },
);

/** The entries of one suit, or of one quality. */
@component('EquipmentHandBooksItem')
export class EquipmentHandBooksItem extends EquipmentHandBooksItemH {
  showSuit(suitType: string): void {
    const [first] = EquipmentSuitMgr.ins.suitLos(suitType);
    if (!first) App.tips.toast(`未找到该类型的套装表${suitType}`);
    this.titleImg.skin = 'img_qh_biaoti_dikuang';
    this.titleTF.text = first?.name ?? '';
    this.showKinds(EquipmentHandBookMgr.ins.suitLoByType(suitType));
  }

  showQuality(quality: number): void {
    this.titleImg.skin = `img_qh_biaoti_0${quality}`;
    this.titleTF.text = EquipmentQualityConfigLO.get(quality)?.name ?? '';
    this.showKinds(EquipmentHandBookMgr.ins.compsLoByQuality(quality));
  }

  private showKinds(kinds: readonly { id: number }[]): void {
    this.handBookBox.show(kinds, (cell, { id }) => cell.setData(id));
    fitView(this.node);
  }
}
