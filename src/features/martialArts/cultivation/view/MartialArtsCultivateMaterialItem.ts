import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label, redDot, spine, view } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import { isComposable, materialRecord } from '../cultivationLines';
import { canWear, type MaterialSlot } from '../MartialArtsCultivationOutsideVoData';
import type { MaterialSlots } from '../records';
import { MartialArtsCultivateComposeWin } from './MartialArtsCultivateComposeWin';
import { MartialArtsCultivateMaterialWin } from './MartialArtsCultivateMaterialWin';

const MIDDLE = { x: 0, y: 28 };

const MartialArtsCultivateMaterialItemH = bind(
  CBaseView,
  {
    materialCell: view(() => RewardCell, { ...MIDDLE, scale: 0.95 }),
    coverBox: box(
      { ...MIDDLE, w: 104, h: 104 },
      {
        coverImg: image('ui_mask', { x: 0, y: 0, w: 100, h: 100, stretch: true, alpha: 0.85 }),
        addImg: image('plus', { x: 0, y: 0, w: 48, h: 48 }),
        hintTF: label('', { x: 0, y: 0, ...ON_PICTURE }),
        redImg: redDot({ x: 42, y: 42 }),
      },
    ),
    nameTF: label('', { x: 0, y: -44, w: 104, size: TypeSize.small }),
    wearSpine: spine('', { ...MIDDLE, visible: false }),
  },
  { w: 104, h: 164 },
);

/** One slot of a tier. A tap on an empty one leads to its material: to wear it, to compose it or to find it. */
@component('MartialArtsCultivateMaterialItem')
export class MartialArtsCultivateMaterialItem extends MartialArtsCultivateMaterialItemH {
  declare dataSource: MaterialSlot;
  private onlyId = 0;

  override onShow(): void {
    this.addClick(this.coverBox, this.fill);
  }

  setData(onlyId: number, justWorn: MaterialSlots | undefined): void {
    const { index, materialId, isWorn } = this.dataSource;
    this.onlyId = onlyId;
    this.materialCell.setData(materialRecord(materialId));
    this.materialCell.setEffectState(isWorn);
    this.nameTF.text = CultivationMaterialConfigLO.get(materialId)?.name ?? '';
    this.coverBox.visible = !isWorn;
    this.addImg.visible = this.redImg.visible = canWear(this.dataSource);
    this.hintTF.visible = !this.addImg.visible;
    this.hintTF.text = isComposable(materialId) ? '合成' : '获取';
    if (justWorn?.[index] === materialId) void playOnce(this.wearSpine, 'gongfazhuangbei_zhuangbei', 'enter');
  }

  private fill(): void {
    const { index, materialId } = this.dataSource;
    if (canWear(this.dataSource)) MartialArtsCultivateMaterialWin.openUI(this.onlyId, materialId, index);
    else if (isComposable(materialId)) MartialArtsCultivateComposeWin.openUI(this.onlyId, materialId, index);
    else this.materialCell.rewardParser?.notEnoughHandler();
  }
}
