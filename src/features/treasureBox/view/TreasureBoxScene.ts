import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { PooledIcon } from '#model/cell/PooledIcon';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { TreasureBoxModule } from '../TreasureBoxModule';
import { type ShowRewards, TreasureBoxMsg } from '../TreasureBoxMsg';
import { TreasureBoxNetCmd } from '../TreasureBoxNetCmd';
import type { TreasureBoxVoData } from '../TreasureBoxVoData';
import { TreasureBoxHelpWin } from './TreasureBoxHelpWin';
import type { TreasureBoxItem } from './TreasureBoxItem';
import { TreasureBoxSceneH } from './TreasureBoxScene.h';
import { chestPicture } from './TreasureExchangeBox';

const SLOTS = 5;
const LEAP = { distance: 50, ms: 100, size: 1.2 };
const FLIGHT_MS = 300;

/** The kinds of boxes, the chests that the next opening takes, and the box that the score pays for. */
@component('TreasureBoxScene')
export class TreasureBoxScene extends TreasureBoxSceneH {
  /** What the open button opens. */
  currentData: TreasureBoxVoData | undefined;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.animationView.onTaskEnd = () => {
      if (TreasureBoxScene.showing()) this.redraw();
    };
  }

  override regView(): void {
    const { ins } = TreasureBoxModule;
    this.regViewFun(ins, [TreasureBoxMsg.AMOUNT_CHANGE, TreasureBoxMsg.OPEN_TREASURE_BOX], this.refresh);
    this.regViewFun(ins, TreasureBoxMsg.ADD_TREASURE_BOX, this.onAdded);
    this.regViewFun(ins, TreasureBoxMsg.NOTIFY_ANIMATION, this.playShow);
    this.regViewFun(ins, TreasureBoxMsg.EXCHANGE_TREASURE_BOX, this.onExchanged);
    this.regViewFun(PrivilegeMgr.ins, [PrivilegeMgr.UPDATED, PrivilegeMgr.EXPIRES], this.showHelp);
    followReconnection(this, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.openBtn, this.open);
    this.addClick(this.helpBtn, () => TreasureBoxHelpWin.openUI());
    this.addClick(this.closeBtn, this.closeSelf);
    this.showHelp();
    [this.currentData] = TreasureBoxModule.ins.getBoxs();
    this.redraw();
  }

  override onHide(): void {
    this.animationView.stop();
  }

  /** The slot of the kind, or the first one. */
  getBoxByType(id: number): TreasureBoxItem | undefined {
    const { items } = this.boxRow;
    return items.find((item) => item.data?.id === id) ?? items[0];
  }

  getSureBtn(): Button {
    return this.openBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private get isBusy(): boolean {
    return this.animationView.isPlaying || TreasureBoxNetCmd.ins.isOpening;
  }

  /** New login data bring new objects. */
  private redraw(): void {
    const { ins } = TreasureBoxModule;
    this.currentData = ins.getBox(this.currentData?.id ?? 0) ?? ins.getBoxs()[0];
    this.refresh();
    this.showChests();
  }

  private refresh(): void {
    const { currentData } = this;
    const amount = currentData?.maxOpenAmount ?? 0;
    if (this.openBtn.label) this.openBtn.label.text = amount > 0 ? `开启${amount}个` : '暂无宝箱';
    this.openBtn.gray = amount <= 0 || this.isBusy;
    this.descHTML.text = currentData?.lo.viewDesc ?? '';
    this.boxRow.show(TreasureBoxModule.ins.getBoxs().slice(0, SLOTS), (item, box) => {
      item.setData(box, (chosen) => this.select(chosen));
      item.selected = box.id === currentData?.id;
    });
  }

  private showChests(): void {
    if (this.currentData && !this.isBusy) this.animationView.changeTreasureBoxAnimation(this.currentData);
  }

  private showHelp(): void {
    this.helpBtn.visible = !!PrivilegeMgr.get(PrivilegeType.BOX_ADDITION);
  }

  private select(box: TreasureBoxVoData): void {
    if (this.isBusy) {
      App.tips.toast('请等待行侠结束');
      return;
    }
    this.currentData = box;
    this.redraw();
  }

  private open(): void {
    if (this.isBusy) return;
    if (this.currentData) this.currentData.open();
    else App.tips.toast('请选择要开启的宝箱');
  }

  private playShow(_type: string, [opened]: [ShowRewards][] = []): void {
    if (opened) this.animationView.playAnimation(opened[0]);
    this.refresh();
  }

  private onAdded(_type: string, ids: number[] = []): void {
    if (this.currentData && ids.includes(this.currentData.id)) this.showChests();
  }

  private onExchanged(_type: string, ids: number[] = []): void {
    for (const id of ids) this.dropBox(id);
  }

  /** A chest leaps out of the score box and flies to its slot. */
  private dropBox(id: number): void {
    const slot = this.boxRow.items.find((item) => item.data?.id === id);
    if (!slot) return;
    const { node } = PooledIcon.Get(chestPicture(slot.data?.lo.quality));
    const start = this.exchangeBox.node.localToGlobal({ x: 0, y: 0 }, this.node);
    const end = slot.node.localToGlobal({ x: 0, y: 0 }, this.node);
    this.node.addChildLast(node.pos(start.x, start.y).scaleXY(LEAP.size, LEAP.size));
    App.Tween.to(node, { x: start.x + LEAP.distance, y: start.y + LEAP.distance }, LEAP.ms, null, () =>
      App.Tween.to(node, { x: end.x, y: end.y }, FLIGHT_MS, null, () => {
        node.release();
        slot.playAnimation();
      }),
    );
  }
}
