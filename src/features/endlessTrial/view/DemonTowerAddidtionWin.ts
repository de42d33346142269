import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { EndlessCellConfigLO } from '#tables/endlessTrial/EndlessCellConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, label, repeat, row, title } from '#ui/layout/pieces';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import { buffName, buffText } from '../buffLook';
import { EndlessModule } from '../EndlessModule';
import { EndlessMsg } from '../EndlessMsg';
import { EndlessNetCmd } from '../EndlessNetCmd';
import { DemonTowerAdditionItem1 } from './DemonTowerAdditionItem1';
import { DemonTowerBuffCellItem } from './DemonTowerBuffCellItem';
import { DemonTowerBuffDiscardWin } from './DemonTowerBuffDiscardWin';

const DemonTowerAddidtionWinH = bind(CBaseWin, {
  titleTF: title('选择加成'),
  residueTF: label('', { color: Look.fadedInk }),
  optionalList: repeat(() => DemonTowerAdditionItem1, { flow: 'grid', w: 560, h: 144, gap: 16, justify: 'center' }),
  descBox: box(
    { w: 560, h: 96 },
    {
      typeTF: title('', { x: 0, y: 20, size: TypeSize.title, color: Look.ink }),
      typeDescTF: label('', { x: 0, y: -24, color: Look.jade }),
    },
  ),
  heldTF: label('今日加成', { color: Look.fadedInk }),
  buffList: repeat(() => DemonTowerBuffCellItem, { flow: 'row', gap: 0, h: 96 }),
  buttonBox: row({ gap: 24 }, { cancelBtn: button('放弃'), sureBtn: button('选择', { main: true }) }),
});

/** The buffs on offer, of which one is taken, until no choice is left. */
@component('DemonTowerAddidtionWin')
export class DemonTowerAddidtionWin extends DemonTowerAddidtionWinH {
  private picked = 0;
  /** The buffs from which it is picked. A reconnection brings the same offer again. */
  private offer = '';

  override regView(): void {
    const model = EndlessModule.ins;
    this.regViewFun(model, EndlessMsg.ENDLESS_OBTAIN_BUFF, this.onOffer);
    this.regViewFun(model, [EndlessMsg.ENDLESS_SELECT_BUFF, EndlessMsg.ENDLESS_GIVEUP_BUFF], this.redraw);
    this.regViewFun(model, EndlessMsg.ENDLESS_RESET, this.closeSelf);
    followReconnection(this, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.place);
    this.addClick(this.cancelBtn, this.giveUp);
    this.redraw();
  }

  private redraw(): void {
    const { buffs } = EndlessModule.ins;
    if (!buffs.isPending) {
      this.closeSelf();
      return;
    }
    this.buffList.show(EndlessCellConfigLO.getAll(), (item, cell) => item.setData(cell));
    this.showOffer();
    if (buffs.buffPoolList.length === 0) EndlessNetCmd.ins.getSelectBuffs();
  }

  private onOffer(): void {
    EndlessNetCmd.ins.choiceLock.holdUntilSeen();
    if (EndlessModule.ins.buffs.isPending) this.showOffer();
    else this.closeSelf();
  }

  private showOffer(): void {
    const { buffPoolList, choicesLeft } = EndlessModule.ins.buffs;
    const offer = JSON.stringify(buffPoolList);
    if (offer !== this.offer) this.picked = 0;
    this.offer = offer;
    this.residueTF.text = `剩余可选次数:${choicesLeft}`;
    this.showPicked();
  }

  private showPicked(): void {
    const { buffPoolList } = EndlessModule.ins.buffs;
    const picked = buffPoolList[this.picked];
    this.optionalList.show(buffPoolList, (item, buff, index) =>
      item.setData(buff, index === this.picked, () => {
        this.picked = index;
        this.showPicked();
      }),
    );
    this.typeTF.text = picked ? buffName(picked.buffId) : '';
    this.typeDescTF.text = picked ? buffText(picked) : '';
  }

  private place(): void {
    const { buffs } = EndlessModule.ins;
    const buff = buffs.buffPoolList[this.picked];
    if (!buff || EndlessNetCmd.ins.choiceLock.isLocked) return;
    const cellId = buffs.cellFor(buff);
    if (cellId) EndlessNetCmd.ins.selectBuff(this.picked, cellId);
    else DemonTowerBuffDiscardWin.openUI(this.picked);
  }

  private giveUp(): void {
    if (EndlessNetCmd.ins.choiceLock.isLocked) return;
    NoRemindConfirmWin.openUIView(NoRemindType.ENDLESS, '确定放弃本次加成？', () => {
      if (EndlessModule.ins.buffs.isPending) EndlessNetCmd.ins.giveBuff();
    });
  }
}
