import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label, redDot, view } from '#ui/layout/pieces';
import { SuperPetBreedBadge } from '../../cell/SuperPetBreedBadge';
import { bandsOf } from '../../model/rows';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { HandBookState } from '../../superPetTypes';
import { SuperPetHandBookMgr } from '../SuperPetHandBookMgr';
import { SuperPetDetialWin } from './SuperPetDetialWin';

const SuperPetHandBookItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 16, w: 144, h: 200 }),
    maskImg: image('ui_shade', { x: 0, y: 16, w: 144, h: 200, stretch: true, alpha: 0.6 }),
    frameImg: image('', { x: 0, y: 16, w: 152, h: 208 }),
    badge: view(() => SuperPetBreedBadge, { x: 0, y: 92 }),
    battleImg: image('tiny_seal_出战', { x: -48, y: 44, w: 48, h: 48 }),
    rewItem: view(() => RewardCell, { x: 0, y: 8, scale: 0.8 }),
    redImg: redDot({ x: 64, y: 108, visible: false }),
    petNameTF: label('', { x: 0, y: -108, w: 148 }),
  },
  { w: 152, h: 248 },
);

/** A kind in the handbook. A tap enters all that can be entered, or shows the kind at its best. */
@component('SuperPetHandBookItem')
export class SuperPetHandBookItem extends SuperPetHandBookItemH {
  private baseId = 0;
  private onEntered: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this, this.onTap, true);
  }

  setData(baseId: number, onEntered: () => void): void {
    const kind = SuperPetConfigLO.get(baseId);
    if (!kind) return;
    this.baseId = baseId;
    this.onEntered = onEntered;
    const state = SuperPetHandBookMgr.ins.getHandBookState(baseId);
    const bands = bandsOf(baseId);
    const band = bands.find(({ stage }) => stage === SuperPetHandBookMgr.ins.getHandBookStage(baseId)) ?? bands[0];
    this.badge.show(band && SuperPetIntelligenceInfoConfigLO.get(band.stage));
    this.iconImg.skin = kind.petHandBookImg;
    this.frameImg.skin = `img_cw_kpk_0${kind.quality}`;
    this.petNameTF.text = kind.name;
    this.battleImg.visible = SuperPetModule.ins.petIsBattle(baseId);
    this.maskImg.visible = this.isReady || state === HandBookState.NEVER_OWNED;
    this.rewItem.visible = this.redImg.visible = this.isReady;
    if (!this.isReady) return;
    const reward =
      state === HandBookState.CAN_ACTIVATE ? kind.rewards?.item1st : SuperPetValueConfigLO.HAND_BOO_EXP_COST;
    this.rewItem.setData(reward?.parser);
    this.rewItem.allowClick(false);
  }

  private get isReady(): boolean {
    return SuperPetHandBookMgr.ins.canEnter(this.baseId);
  }

  private onTap(): void {
    if (this.isReady)
      SuperPetNetCmd.ins.handbookUp(SuperPetHandBookMgr.ins.getOneKeyActiveOrUpgradeIds(), this.onEntered);
    else SuperPetDetialWin.openUI({ baseId: this.baseId });
  }
}
