import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PlayerNetCmd } from '#model/player/PlayerNetCmd';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { AccountNetCmd } from '../../account/AccountNetCmd';
import { followReconnection } from '../../account/followReconnection';
import type { ShownFigure } from './CreateRoleFigure';
import { CreateRoleWinH } from './CreateRoleWin.h';
import type { CreateRoleWinItem } from './CreateRoleWinItem';
import { isRoleNameAllowed, takeProposal } from './roleName';

/** The two figures that a guest may take. `figure` is the number among all. */
const ROLE_MODEL: readonly (ShownFigure & { figure: number })[] = [
  { figure: 0, skeleton: 'role_qiangke_nan', stand: 'idle_changbing', move: 2, moveDelayMs: 540 },
  { figure: 2, skeleton: 'role_jianxia_nan', stand: 'idle_jian', move: 3, moveDelayMs: 680 },
];
const MOVES = ['', '', 'fx_cj_tx03_skill', 'fx_cj_tx04_skill'];

/** Lets a guest, who plays already, choose a figure and a name of their own. */
@component('CreateRoleWin')
export class CreateRoleWin extends CreateRoleWinH {
  private readonly selectSex = 'MALE';
  private _selectIndex = 0;

  override onInit(): void {
    // Cuts off clouds and leaves, which are wider than the window.
    this.figureBox.addComponent(Mask);
    for (const item of this.items) this.addClick(item, () => this.choose(item.index));
    this.addClick(this.enterBtn, this.enter);
    this.addClick(this.randomNameBtn, this.proposeName);
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_INFO_CHANGE, this.closeSelf);
    followReconnection(this, () => {
      if (!PlayerModule.ins.vo.visitor) this.closeSelf();
    });
  }

  override onShow(): void {
    this.figureView.prepare(MOVES);
    for (const [index, item] of this.items.entries()) item.setData(index, ROLE_MODEL[index]?.figure ?? 0);
    this.choose(0);
    void this.proposeName();
  }

  private get items(): CreateRoleWinItem[] {
    return [this.item1, this.item2];
  }

  private choose(index: number): void {
    this._selectIndex = index;
    for (const item of this.items) item.setState(item.index === index);
    this.figureView.show(ROLE_MODEL[index] as ShownFigure);
  }

  private proposeName(): Promise<void> {
    return takeProposal(this.input, AccountNetCmd.ins.randomName(this.selectSex));
  }

  private async enter(): Promise<void> {
    const name = this.input.text.trim();
    if (!(await isRoleNameAllowed(name))) return;
    const role = RoleModelTable.ROLE_MODEL[ROLE_MODEL[this._selectIndex]?.figure ?? 0]?.roleId ?? 1001;
    PlayerNetCmd.ins.visitorModify(name, role);
  }
}
