import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { GemstoneMsg } from '#features/gemstone/GemstoneMsg';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsSelectMgr } from '#features/martialArts/growth/MartialArtsSelectMgr';
import { MartialArtsMsg } from '#features/martialArts/MartialArtsMsg';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import { nextRefineMaster, refineMasterLevel } from '#features/martialArts/model/refineMaster';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followOwned } from '#model/followOwned';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { loopClip } from '#ui/spine/loopClip';
import { playOnce } from '#ui/spine/playOnce';
import { MartialArtsEquipMsg as Msg } from '../MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import { MartialArtsEquipDetailMasterWin } from './MartialArtsEquipDetailMasterWin';
import type { MartialArtsEquipEnterItem } from './MartialArtsEquipEnterItem';
import { MartialArtsEquipViewH } from './MartialArtsEquipView.h';

const MASTER_SPINE = 'gongfazhuangbei_anniu';

/** The tab of a card's scene with its slots and its refine master. */
@component('MartialArtsEquipView')
export class MartialArtsEquipView extends MartialArtsEquipViewH {
  /** The level of the refine master last shown; −1 for none. */
  private masterLevel = -1;

  override onInit(): void {
    super.onInit();
    this.addClick(this.cancleBtn, this.refineAll);
    this.addClick(this.onekeyBtn, this.wearOrTakeOff);
    this.addClick(this.masterBox, () => this.card && MartialArtsEquipDetailMasterWin.openUI(this.card.onlyId));
  }

  override regView(): void {
    const equipment = MartialArtsEquipMgr.ins;
    this.regViewFun(MartialArtsSelectMgr.ins, MartialArtsMsg.MARTIAL_ARTS_SELECT_CHANGE, this.onUpdate);
    this.regViewFun(equipment, Msg.MARTIAL_ARTS_EQUIP_WEAR_TASKOFF, this.updateWearOrTakeOff);
    this.regViewFun(
      equipment,
      [
        Msg.MARTIAL_ARTS_EQUIP,
        Msg.MARTIAL_ARTS_EQUIP_LEVEL,
        Msg.MARTIAL_ARTS_EQUIP_UPSTAGE,
        Msg.MARTIAL_ARTS_EQUIP_UPQUALITY,
      ],
      this.updateView,
    );
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_WEAR_TAKEOFF, this.updateView);
    followOwned(this, this.updateView);
  }

  onUpdate(): void {
    this.playMasterAni(false);
    this.updateView();
  }

  getCanEquipWearBtn(): MartialArtsEquipEnterItem | undefined {
    return this.slots.find(({ piece }) => !piece);
  }

  getEquipWearBtn(): MartialArtsEquipEnterItem | undefined {
    return this.slots.find(({ piece }) => piece);
  }

  getCanUpStageZhiyinBtn(): MartialArtsEquipEnterItem | undefined {
    return this.slots.find(({ piece }) => piece?.isCanUpStageZhiyin());
  }

  getCanUpQualityZhiyinBtn(): MartialArtsEquipEnterItem | undefined {
    return this.slots.find(({ piece }) => piece?.isCanUpQualityZhiyin());
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsSelectMgr.ins.selectMartialArtsVo();
  }

  private get slots(): MartialArtsEquipEnterItem[] {
    return this.card ? this.slotBox.items : [];
  }

  private updateView(): void {
    const { card } = this;
    if (!card) return;
    const slots = MartialArtsEquipTypeConfigLO.getAll();
    this.attrBox.show(card.roleShowAttrs().baseAttrs, (item) => item.show());
    this.slotBox.show(slots, (item, slot) => item.setData(card, slot));
    const isFull = card.isWearEquipFull();
    this.onekeyTF.text = isFull ? '一键卸下' : '一键上阵';
    this.onekeyRedPointImg.visible = !isFull && MartialArtsEquipMgr.ins.oneKeyWearEquipRed(card);
    this.cancleRedImg.visible = card.isCanOnekeyRefine();
    const worn = card.wornPieces();
    this.cancleBtn.gray = worn.every((piece) => piece.isLevelLimit());
    this.cancleBtn.text = this.cancleBtn.gray && worn.length > 0 ? '已满级' : '一键强化';
    const master = card.refineMasterLo();
    this.masterLvTF.text = `强化大师${refineMasterLevel(master)}级`;
    this.masterProTF.text = nextRefineMaster(master) ? `${card.refineMasterNum()}/${slots.length}` : '';
    this.masterBar.progress = card.refineMasterNum() / slots.length;
  }

  private updateWearOrTakeOff(): void {
    // The same button does the opposite now, so a second tap must not reach it.
    TouchInput.ins.dropSecondTap();
    this.celebrate(MartialArtsEquipMgr.ins.getPlayAniEquipIds(), true);
  }

  private updateUpRefine(): void {
    this.celebrate(MartialArtsEquipMgr.ins.getPlayAniRefineEquipIds(), false);
  }

  private celebrate(onlyIds: readonly number[], isWear: boolean): void {
    if (!this.isValid) return;
    this.updateView();
    for (const slot of this.slots) if (slot.piece && onlyIds.includes(slot.piece.onlyId)) slot.setPlayAni(isWear);
    this.playMasterAni(true);
  }

  private playMasterAni(mayActivate: boolean): void {
    const level = this.card?.refineMasterLo()?.level ?? -1;
    if (mayActivate && level > this.masterLevel)
      void playOnce(this.uiSpine, MASTER_SPINE, 'jihuo', () => this.loopMaster());
    else this.loopMaster();
    this.masterLevel = level;
  }

  private loopMaster(): void {
    loopClip(this.uiSpine, MASTER_SPINE, this.card?.refineMasterLo()?.enterAniName ?? 'anniu1');
  }

  @ClickInterval(1000)
  private refineAll(): void {
    const { card } = this;
    if (card?.isCanOnekeyRefine(true))
      MartialArtsNetCmd.ins.equipRefineOneKey(card.onlyId, () => this.updateUpRefine());
  }

  @ClickInterval(500)
  private wearOrTakeOff(): void {
    const { card } = this;
    if (card?.isWearEquipFull()) MartialArtsNetCmd.ins.equipTakeOff(Object.values(card.equipIds));
    else if (card) MartialArtsEquipMgr.ins.oneKeyWearEquip(card);
  }
}
