import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { showRedPointOf } from '../opening/showRedPointOf';
import { RoleInfoNodeH } from './RoleInfoNode.h';

const CHANGES = [
  PlayerMsg.PLAYER_FIGHT_CHANGE,
  PlayerMsg.PLAYER_FIGURE_CHANGE,
  PlayerMsg.PLAYER_INFO_CHANGE,
  PlayerMsg.PLAYER_LEVEL_CHANGE,
  PlayerMsg.PLAYER_NAME_CHANGE,
];

/** The player's portrait, name, level and fight power on the main scene. A tap opens the hero's scene. */
@component('RoleInfoNode')
export class RoleInfoNode extends RoleInfoNodeH {
  override onInit(): void {
    this.avatar.useClick = false;
    this.addClick(this, () => MainUIMgr.ins.openFun(UiId.ROLE_ENTER));
    showRedPointOf(this.roleRed, UiSettingLO.get(UiId.ROLE_ENTER));
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, CHANGES, this.onShow);
  }

  override onShow(): void {
    const { name, level, fight } = PlayerModule.ins;
    this.avatar.setMy();
    this.playerNameTF.text = name;
    this.levelTF.text = `${level}级`;
    this.fightTF.text = StringUtil.num2Wan(fight);
  }
}
