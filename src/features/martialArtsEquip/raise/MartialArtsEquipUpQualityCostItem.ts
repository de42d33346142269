import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, view } from '#ui/layout/pieces';
import type { MartialArtsEquipVoData, QualityCost } from '../model/MartialArtsEquipVoData';
import { showName } from '../view/equipTexts';
import { MartialArtsEquipBaseItem } from '../view/MartialArtsEquipBaseItem';
import { MartialArtsEquipDetailWin } from '../wear/MartialArtsEquipDetailWin';

const CELL = { x: 0, y: 0 };

const MartialArtsEquipUpQualityCostItemH = bind(
  CBaseView,
  {
    qualityKImg: image('', { ...CELL, w: 110, h: 110 }),
    itemIconImg: image('', { ...CELL, w: 80, h: 80 }),
    jiaImg: image('plus', { ...CELL, w: 48, h: 48 }),
    contentBox: view(() => MartialArtsEquipBaseItem, CELL),
    numTF: label('', { x: 48, y: -38, stroke: Look.ink, align: 'right' }),
    nameTF: label('', { x: 0, y: -72, w: 136, size: TypeSize.small }),
    changeBtn: box({ x: 48, y: 52, w: 64, h: 64 }, { changeImg: image('badge_换', { ...CELL, w: 44, h: 44 }) }),
  },
  { w: 144, h: 176 },
);

/** One place of the price of a quality rise: items, or another piece that the player chooses. */
@component('MartialArtsEquipUpQualityCostItem')
export class MartialArtsEquipUpQualityCostItem extends MartialArtsEquipUpQualityCostItemH {
  declare dataSource: QualityCost;
  private chosenId: number | undefined;
  private openCandidates: (() => void) | undefined;

  override onInit(): void {
    this.addClick(this.changeBtn, () => this.openCandidates?.());
    this.addClick(this.qualityKImg, this.open);
  }

  /** Whether the player still has to choose a piece for this place. */
  get isEmpty(): boolean {
    return !this.dataSource.rew && this.chosenId === undefined;
  }

  setData(chosen: MartialArtsEquipVoData | undefined, openCandidates: () => void): void {
    const { rew, quality = 0 } = this.dataSource;
    this.chosenId = chosen?.onlyId;
    this.openCandidates = openCandidates;
    this.qualityKImg.skin = rew?.getQualityKIcon() ?? 'img_common_pzk012';
    this.itemIconImg.skin = rew?.getShowImg(100, 100) ?? '';
    this.numTF.text = rew ? StringUtil.num2Wan(rew.amount) : '';
    this.numTF.fontColor = rew?.checkCost() ? '#ffffff' : '#D45151';
    this.jiaImg.visible = this.isEmpty;
    this.contentBox.visible = this.changeBtn.visible = !!chosen;
    if (chosen) this.contentBox.setData(chosen);
    this.nameTF.visible = !rew;
    if (!rew)
      showName(this.nameTF, {
        name: `${MartialArtsEquipQualityConfigLO.get(quality)?.colorName ?? ''}品招式`,
        quality,
      });
  }

  private open(): void {
    if (this.dataSource.rew) this.dataSource.rew.clickHandler(this.node);
    else if (this.chosenId === undefined) this.openCandidates?.();
    else MartialArtsEquipDetailWin.openUI(this.chosenId, true);
  }
}
