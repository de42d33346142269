import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { UIUtil } from '#ui/UIUtil';
import { MenuEvents } from '../menus/MenuEvents';
import { MainCultivateEnterSceneH } from './MainCultivateEnterScene.h';
import { PlayerFunctionEntrance } from './PlayerFunctionEntrance';

/** The hero's room, with the entrances to everything that makes the hero stronger. */
@component('MainCultivateEnterScene')
export class MainCultivateEnterScene extends MainCultivateEnterSceneH {
  private readonly cultivateBtns: PlayerFunctionEntrance[] = [];

  override onInit(): void {
    UIUtil.findComponent(this.enterNode, PlayerFunctionEntrance, (entrance) => this.cultivateBtns.push(entrance));
  }

  override regView(): void {
    MenuEvents.ins.watch(this, this.showEntrances);
  }

  override get newsBelow() {
    return this.nameBox;
  }

  override onShow(): void {
    const { name, vo } = PlayerModule.ins;
    const model = PlayerRoleConfigLO.get(vo.role)?.model ?? 0;
    this.nameTF.text = name;
    void this.roleModel.initByUrl(RoleSkinLO.get(model)?.URL ?? '');
    this.roleModel.playAni('idle', true);
    this.taohuaUiSpine.playAni('enter');
    this.chuanghuUiSpine.playAni('loop_bg1', true);
    this.guangxianUiSpine.playAni('loop_bg2', true);
    if (ConditionMgr.checkConditionByUiId(UiId.GEMSTONE)) {
      void this.baoshiUiSpine.initByUrl('peiyang');
      this.baoshiUiSpine.playAni('baoshi', true);
    }
  }

  override onHide(): void {
    for (const scenery of [this.taohuaUiSpine, this.chuanghuUiSpine, this.guangxianUiSpine]) scenery.stopAni();
  }

  getGuideBtn(uiId: string): PlayerFunctionEntrance | undefined {
    return this.cultivateBtns.find((entrance) => entrance.uiid === uiId);
  }

  private showEntrances(): void {
    for (const entrance of this.cultivateBtns) if (entrance.checkOpen()) entrance.setItem();
  }
}
