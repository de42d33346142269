import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, spine } from '#ui/layout/pieces';
import type { EquipVoData } from '../../EquipVoData';

const EquipBaseItemH = bind(
  CBaseView,
  {
    qualityKImg: image('', { x: 0, y: 0, w: 110, h: 110 }),
    iconImg: image('', { x: 0, y: 0, w: 80, h: 80 }),
    spine: spine('', { x: 0, y: 0, visible: false }),
    levelTF: label('', { x: 49, y: -40, size: TypeSize.small, ...ON_PICTURE, align: 'right' }),
  },
  { w: 110, h: 110 },
);

/** The cell of one piece of gear. Taps count only once its owner allows them. */
@component('EquipBaseItem', 'EquipTipsItem')
export class EquipBaseItem extends EquipBaseItemH {
  declare dataSource: EquipVoData | undefined;
  private _clickHandler: ((gear: EquipVoData) => void) | undefined;

  override onShow(): void {
    this.addClick(this.qualityKImg, this.click);
  }

  /** A row shows its own picture until the piece brings another. */
  setData(gear: EquipVoData, row?: { icon: string }, onTap?: (gear: EquipVoData) => void): void {
    this.dataSource = gear;
    if (row) {
      this.iconImg.skin = row.icon;
      this.levelTF.text = '';
    }
    this.show(onTap);
  }

  show(onTap?: (gear: EquipVoData) => void): void {
    const gear = this.dataSource;
    this.allowClick(false);
    this._clickHandler = onTap;
    if (!gear || gear.isEmpty()) return;
    this.showPicture(gear);
    this.levelTF.text = `Lv.${gear.equipLv}`;
  }

  /** A piece that the player doesn't have. */
  setEmpty(gear: EquipVoData): void {
    this.dataSource = gear;
    this.showPicture(gear);
    this.levelTF.text = '';
  }

  setLevel(text: string): void {
    this.setLevelState(true);
    this.levelTF.text = text;
  }

  setLevelState(isVisible: boolean): void {
    this.levelTF.visible = isVisible;
  }

  setQulaityUrl(quality: number): void {
    this.qualityKImg.skin = QualityUtil.getQualityUrl(quality);
  }

  allowClick(isAllowed: boolean): void {
    this.qualityKImg.node.isTouchPaused = !isAllowed;
  }

  /** The glow of its quality; none without a name. */
  playAni(url: string | undefined): void {
    this.spine.visible = !!url;
    if (!url || url === this.spine.spineUrl) return;
    void this.spine.initByUrl(url);
    this.spine.playDefault(true);
  }

  private showPicture(gear: EquipVoData): void {
    this.setQulaityUrl(gear.quality);
    this.iconImg.skin = gear.getShowImg();
    this.playAni(gear.getEffUrl());
  }

  private click(): void {
    const gear = this.dataSource;
    if (!gear) return;
    if (this._clickHandler) this._clickHandler(gear);
    else if (!gear.isEmpty()) gear.clickHandler(false);
  }
}
