import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { EquipVoData } from '../../EquipVoData';

const EquipPlayerSceneItemH = bind(
  CBaseView,
  {
    emptyImg: image('img_common_pzk00', { w: 110, h: 110, alpha: 0.6 }),
    qualityKImg: image('', { w: 110, h: 110 }),
    iconImg: image('', { w: 80, h: 80 }),
    plusImg: image('plus', { w: 40, h: 40 }),
    suoImg: image('lock', { w: 48, h: 48 }),
    levelTF: label('', { ...ON_PICTURE, x: 49, y: -40, size: TypeSize.small, align: 'right' }),
  },
  { flow: 'stack', w: 110, h: 110 },
);

/** The cell of a slot in the role scene. Taps count only once its owner allows them. */
@component('EquipPlayerSceneItem')
export class EquipPlayerSceneItem extends EquipPlayerSceneItemH {
  private onTap: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.qualityKImg, () => this.onTap?.());
  }

  /** A row of a type shows its own picture, without a level. */
  setData(piece: EquipVoData, row?: { icon: string }, onTap?: (piece: EquipVoData) => void): void {
    this.showOnly('piece');
    this.qualityKImg.skin = piece.getSceneQualityDk();
    this.iconImg.skin = row?.icon ?? piece.getShowImg();
    this.levelTF.text = row ? '' : `Lv.${piece.equipLv}`;
    this.onTap = () => (onTap ? onTap(piece) : piece.clickHandler(false));
    this.allowClick(false);
  }

  setEmpty(): void {
    this.showOnly('plus');
  }

  setSuo(): void {
    this.showOnly('lock');
  }

  allowClick(isAllowed: boolean): void {
    this.qualityKImg.node.isTouchPaused = !isAllowed;
  }

  private showOnly(what: 'piece' | 'plus' | 'lock'): void {
    this.qualityKImg.visible = this.iconImg.visible = this.levelTF.visible = what === 'piece';
    this.emptyImg.visible = what !== 'piece';
    this.plusImg.visible = what === 'plus';
    this.suoImg.visible = what === 'lock';
  }
}
