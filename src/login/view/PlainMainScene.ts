import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { SpineEvent } from '#ui/spine/SpineEvent';
import type { HomeGroup } from './homeMenu';
import { HOME_MENU } from './homeMenu';
import { showLoginBackground } from './loginBackground';
import { PlainMainSceneH } from './PlainMainScene.h';

/** What the player hears of by a change of their record. */
const CHANGES = [
  PlayerMsg.PLAYER_FIGHT_CHANGE,
  PlayerMsg.PLAYER_FIGURE_CHANGE,
  PlayerMsg.PLAYER_INFO_CHANGE,
  PlayerMsg.PLAYER_LEVEL_CHANGE,
  PlayerMsg.PLAYER_NAME_CHANGE,
];

/** The player's home where no main scene has been built in: who they are, what they own, and what can be opened. */
@component('PlainMainScene')
export class PlainMainScene extends PlainMainSceneH {
  override onInit(): void {
    for (const [index, group] of [this.playerGroup, this.worldGroup].entries()) {
      group.setData(HOME_MENU[index] as HomeGroup);
    }
    this.addClick(this.figureSpine, this.showMove);
  }

  override regView(): void {
    for (const change of CHANGES) this.regViewFun(PlayerModule.ins, change, this.showPlayer);
  }

  override onShow(): void {
    void showLoginBackground(this.bgImg);
    this.goldBox.setCurrency('0_1_true');
    this.copperBox.setCurrency('0_0_true');
    this.showPlayer();
    // A figure that was out of sight has stopped.
    this.stand();
  }

  private showPlayer(): void {
    const { name, level, fight, vo } = PlayerModule.ins;
    this.head.setMy();
    this.nameTF.text = name;
    this.levelTF.text = `${level}级`;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(fight)}`;
    const figure = RoleModelTable.ROLE_MODEL.find(({ roleId }) => roleId === vo.role) ?? RoleModelTable.ROLE_MODEL[0];
    if (!figure || figure.skeleton === this.figureSpine.spineUrl) return;
    void this.figureSpine.initByUrl(figure.skeleton);
    this.stand();
  }

  private showMove(): void {
    this.figureSpine.offAllCaller(this);
    this.figureSpine.once(SpineEvent.COMPLETE, this, this.stand);
    this.figureSpine.playAni('skill_1');
  }

  private stand(): void {
    this.figureSpine.playAni('idle', true);
  }
}
