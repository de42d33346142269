import { component } from '#engine/scene/ClassRegistry';
import { EquipModule } from '#features/equip/EquipModule';
import { EquipMsg, WORN_EQUIP_EVENTS } from '#features/equip/EquipMsg';
import { EquipRefineMgr } from '#features/equip/refine/EquipRefineMgr';
import { EquipRefineMsg } from '#features/equip/refine/EquipRefineMsg';
import { besideHero, GEAR_SLOTS } from '#features/equip/view/heroAmongGear';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { showRedPointOf } from '#main/opening/showRedPointOf';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { EquipTypeConfigLO } from '#tables/gear/EquipTypeConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { PlayerSceneH } from './PlayerScene.h';

const PLAYER_CHANGES = [PlayerMsg.PLAYER_FIGURE_CHANGE, PlayerMsg.PLAYER_NAME_CHANGE, PlayerMsg.PLAYER_FIGHT_CHANGE];

/** The player's own figure among their gear, with level and attributes. */
@component('PlayerScene')
export class PlayerScene extends PlayerSceneH {
  override regView(): void {
    this.regViewFun(EquipModule.ins, [...WORN_EQUIP_EVENTS, EquipMsg.EQUIP_RECONNECT], this.showGear);
    this.regViewFun(EquipRefineMgr.ins, EquipRefineMsg.EQUIP_REFINE_UPGRAD, this.showGear);
    this.regViewFun(PlayerModule.ins, PLAYER_CHANGES, this.showPlayer);
  }

  override get newsBelow() {
    return this.nameBox;
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    // One function opens the window; its other tabs need no row in the table of functions.
    this.addClick(this.infoBtn, () => MainUIMgr.ins.openFun(UiId.ROLE_AVATAR, UiId.ROLE_INFO));
    this.addClick(this.dressBtn, () => MainUIMgr.ins.openFun(UiId.ROLE_AVATAR, UiId.ROLE_FIGURE));
    showRedPointOf(this.dressRed, UiSettingLO.get(UiId.ROLE_ENTER));
    this.showGear();
    this.showPlayer();
  }

  private showPlayer(): void {
    const { name, fight, vo } = PlayerModule.ins;
    this.nameTF.text = name;
    this.fightTF.text = StringUtil.num2Wan(fight);
    this.titleImg.skin = BoundaryHelper.getTitlePath(vo.title, BoundaryModule.ins.current);
    this.roleModel.showRole(vo.role);
  }

  private showGear(): void {
    const rows = EquipTypeConfigLO.getAll();
    const places = Array.from({ length: GEAR_SLOTS }, (_, index) => rows[index]);
    this.equipSlots.show(places, (slot, row, index) => {
      besideHero(slot, index);
      if (row) slot.setPlayerSceneData(row.equipType, true);
      else slot.setSuoData();
    });
  }
}
