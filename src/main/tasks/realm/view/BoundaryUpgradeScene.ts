import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { BoundaryHelper } from '../BoundaryHelper';
import { BoundaryModule } from '../BoundaryModule';
import { BoundarySceneMgr } from '../BoundarySceneMgr';
import { BoundaryUpgradeSceneH } from './BoundaryUpgradeScene.h';
import { SHOWN_ATTRS } from './shownAttrs';

/** Celebrates the realm that the player has just reached, with its gains. */
@component('BoundaryUpgradeScene')
export class BoundaryUpgradeScene extends BoundaryUpgradeSceneH {
  override useSceneStack = false;

  override onShow(): void {
    const { currentBoundaryConfig: now, preBoundaryConfig: before } = BoundaryModule.ins;
    this.addClick(this.clickBox, this.closeSelf);
    this.prestigeTF.text = now?.name ?? '';
    this.descTF.text = now?.boundaryDesc ?? '';
    this.curBoundaryImg.skin = before?.icon ?? '';
    this.nextBoundaryImg.skin = now?.icon ?? '';
    this.showFigure();
    this.showGains();
    this.bobaoBtn.play();
    this.prestigeBox.scaleXY(2, 2).alpha = 0;
    App.Tween.to(this.prestigeBox, { scaleX: 1, scaleY: 1, alpha: 1 }, 300, 'backOut');
  }

  override onHide(): void {
    App.Tween.clearAll(this.prestigeBox);
    BoundarySceneMgr.ins.closeBoundaryScene();
  }

  private showFigure(): void {
    const role = PlayerRoleConfigLO.get(PlayerModule.ins.vo.role);
    void this.roleModel.initByUrl((role && RoleSkinLO.get(role.model)?.URL) ?? '');
    this.roleModel.playAni('idle', true);
  }

  private showGains(): void {
    const before = BoundaryHelper.ins.getTotalsIn(BoundaryModule.ins.current - 1);
    const gains = SHOWN_ATTRS.map(({ type, name }) => {
      const gain = AttributeMgr.ins.getValue(type) - (before[type] ?? 0);
      return `${name}+${StringUtil.num2Wan(gain)}`;
    });
    for (const [index, line] of [this.curHpTF, this.curAttackTF, this.curDefendTF].entries())
      line.text = gains[index] ?? '';
  }
}
