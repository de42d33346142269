import { component } from '#engine/scene/ClassRegistry';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, redDot, spine, view } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import type { EquipSlotRow } from '../model/equipRows';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { showName } from '../view/equipTexts';
import { MartialArtsEquipBaseItem } from '../view/MartialArtsEquipBaseItem';
import { MartialArtsEquipDetailWin } from './MartialArtsEquipDetailWin';
import { MartialArtsEquipReplaceWin } from './MartialArtsEquipReplaceWin';

const CELL = { x: 0, y: 0 };

const MartialArtsEquipEnterItemH = bind(
  CBaseView,
  {
    typeTF: label('', { x: 0, y: 74, size: TypeSize.small, color: Look.fadedInk }),
    emptyImg: image('img_common_pzk00', { ...CELL, w: 110, h: 110 }),
    plusImg: image('plus', { ...CELL, w: 48, h: 48 }),
    baseItem: view(() => MartialArtsEquipBaseItem, CELL),
    nameTF: label('', { x: 0, y: -76, w: 128 }),
    redImg: redDot({ x: 48, y: 48 }),
    uiSpine: spine('', { ...CELL, visible: false }),
  },
  { w: 128, h: 184 },
);

/** One slot of a card. */
@component('MartialArtsEquipEnterItem')
export class MartialArtsEquipEnterItem extends MartialArtsEquipEnterItemH {
  private cardId = 0;
  private slotType = 0;
  private onlyId: number | undefined;

  override onInit(): void {
    this.addClick(this, this.open);
  }

  override onHide(): void {
    this.uiSpine.visible = false;
  }

  get piece(): MartialArtsEquipVoData | undefined {
    return MartialArtsEquipMgr.ins.equipVoToOnlyId(this.onlyId);
  }

  setData(card: MartialArtsVoData, slot: EquipSlotRow): void {
    this.cardId = card.onlyId;
    this.slotType = slot.id;
    this.onlyId = card.equipIds[slot.id];
    const { piece } = this;
    this.typeTF.text = slot.name;
    this.redImg.visible = MartialArtsEquipMgr.ins.redPoint(card, slot.id);
    this.emptyImg.visible = this.plusImg.visible = !piece;
    this.baseItem.visible = this.nameTF.visible = !!piece;
    if (!piece) {
      this.uiSpine.visible = false;
      return;
    }
    this.baseItem.setData(piece);
    showName(this.nameTF, piece);
  }

  /** Plays the effect of a piece that was just worn, or else refined. */
  setPlayAni(isWear: boolean): void {
    const scale = isWear ? 1 : 0.6;
    this.uiSpine.scaleXY(scale, scale);
    void playOnce(this.uiSpine, isWear ? 'gongfazhuangbei_zhuangbei' : 'gongfazhuangbei_shengji', 'enter');
  }

  private open(): void {
    if (this.piece) MartialArtsEquipDetailWin.openUI(this.piece.onlyId);
    else MartialArtsEquipReplaceWin.openUI(this.cardId, this.slotType);
  }
}
