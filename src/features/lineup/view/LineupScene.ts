import { component } from '#engine/scene/ClassRegistry';
import { PetModule } from '#features/pet/model/PetModule';
import { App } from '#framework/App';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { LayerType } from '#ui/layers/LayerType';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { LineupFightCollector } from '../LineupFightCollector';
import { LineupMgr } from '../LineupMgr';
import type { LineupPreset } from '../LineupPreset';
import { LineupPresetMiddleware } from '../LineupPresetMiddleware';
import { LineupTabType } from '../LineupTabType';
import { LineupUtil } from '../LineupUtil';
import { LineupSceneH } from './LineupScene.h';
import { LineupDragList } from './order/LineupDragList';
import { LineupRoleSelectWin } from './role/LineupRoleSelectWin';

/** The editor of the saved lineups. Both of its ways out save. */
@component('LineupScene')
export class LineupScene extends LineupSceneH {
  private endWait: (() => void) | undefined;
  private kinds: LineupTabType[] = [];

  /** Settles when the scene has closed, or is opened again. */
  static override openUI(preset: LineupPreset): Promise<void> {
    return new Promise((resolve) => LineupScene.openOn(LayerType.UI, preset, resolve));
  }

  override onOpen(_preset: LineupPreset, endWait: () => void): void {
    this.endWait?.();
    this.endWait = endWait;
    LineupMgr.ins.isEditing = true;
  }

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.titleView.setTitle('title_布阵');
  }

  override regView(): void {
    // Done before the scene listens for changes: it is about to be drawn anyway.
    LineupMgr.ins.syncLineupRole();
    this.regViewFun(LineupMgr.ins, LineupMgr.CHANGE_LINEUP, this.draw);
    // A long press opens a companion's window over the scene, where the companion can be raised.
    this.regViewFun(PetModule.ins, PetModule.ANY_CHANGE, this.draw);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.showFight);
  }

  override onShow(): void {
    this.addClick(this.settingBtn, this.openOrder);
    this.addClick(this.changeBtn, this.changeRole);
    this.addClick(this.closeBtn, this.leave);
    this.addClick(this.sureBtn, this.confirm);
    this.addClick(this.resetBtn, this.askReset);
  }

  override onRefresh(preset: LineupPreset): void {
    const middleware = LineupPresetMiddleware.ins;
    middleware.setMiddleware(preset);
    const { excludes, lineupNum } = middleware;
    this.board.excludes(excludes);
    this.kinds = LineupUtil.getTabs(excludes);
    // An editor that was closed from outside has left its tab and lineup selected, which this mode may not have.
    const manager = LineupMgr.ins;
    if (!this.kinds.includes(manager.tabType)) manager.tabType = this.kinds[0] ?? LineupTabType.MAIN_MA;
    if (manager.lineupType > lineupNum) manager.lineupType = 1;
    if (this.sureBtn.label) this.sureBtn.label.text = preset.confirmText || '确定';
    this.draw();
  }

  /** Back from a card's own scene, where cards may have been raised or spent. */
  override onVisible(isVisible: boolean): void {
    if (isVisible && this.kinds.length > 0) this.draw();
  }

  override onHide(): void {
    const { endWait } = this;
    this.endWait = undefined;
    this.kinds = [];
    LineupMgr.ins.isEditing = false;
    LineupPresetMiddleware.ins.clear();
    endWait?.();
  }

  /** For guides: the best card that can still join the lineup, or else the button that ends the editing. */
  getNextBtn() {
    return (this.mainList.visible && this.mainList.getNextItem()) || this.sureBtn;
  }

  private draw(): void {
    const manager = LineupMgr.ins;
    manager.dropSpent();
    this.showFight();
    this.tabView.setData();
    this.showCandidates(manager.tabType);
    const lineup = manager.getCurrentLineup();
    if (!lineup) return;
    this.board.show(lineup, manager.tabType === LineupTabType.AUX_MA);
    this.showRole(lineup.role);
  }

  private showFight(): void {
    LineupFightCollector.ins.check();
    this.fightTF.text = `${Math.floor(LineupFightCollector.ins.fight)}`;
  }

  private showRole(id: number): void {
    if (!PlayerRoleConfig.has(id)) App.log.warn(`LineupScene:: ${id} is not exist in PlayerRoleConfig, use first`);
    const role = PlayerRoleConfig.get(id) ?? PlayerRoleConfig.getAll()[0];
    this.roleModel.standAs(role?.roleLo);
    this.roleTF.text = role?.name ?? '';
  }

  private showCandidates(selected: LineupTabType): void {
    this.tabContentBox.show(this.kinds, (tab, kind) => tab.setData(kind, kind === selected, () => this.select(kind)));
    const lists = {
      MAIN_MA: this.mainList,
      AUX_MA: this.auxList,
      PET: this.petList,
      IMMORTAL: this.immortalList,
      WEAPON: this.weaponList,
    };
    for (const [kind, list] of Object.entries(lists)) list.visible = kind === selected;
    lists[selected].show(selected);
  }

  private select(kind: LineupTabType): void {
    LineupMgr.ins.tabType = kind;
    this.draw();
  }

  private openOrder(): void {
    LineupDragList.openUI();
  }

  private async changeRole(): Promise<void> {
    const manager = LineupMgr.ins;
    const current = manager.getCurrentLineup()?.role;
    const role = await LineupRoleSelectWin.openUI(current);
    if (!role) return;
    const take = () => manager.setLineupRole(role.id);
    if (role.id === current || manager.getRoleInLineup(role.id) < 0) take();
    else ConfirmWin.openTips('角色在其他阵容上阵，是否替换？', take);
  }

  private askReset(): void {
    ConfirmWin.openTips('即将重置当前阵容，是否确定？', () => LineupMgr.ins.reset());
  }

  private confirm(): void {
    this.finish('onConfirm', false);
  }

  private leave(): void {
    this.finish('onClose', true);
  }

  private finish(hook: 'onConfirm' | 'onClose', alwaysSaves: boolean): void {
    const manager = LineupMgr.ins;
    const preset = LineupPresetMiddleware.ins.middleware;
    if (!preset) return;
    preset.isChanged = manager.isChange();
    const done = () => {
      if (alwaysSaves || preset.isChanged) manager.save();
      manager.clear();
      this.closeSelf();
    };
    if (preset[hook]) preset[hook](done);
    else done();
  }
}
