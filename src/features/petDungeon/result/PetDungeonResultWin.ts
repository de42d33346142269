import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, label, title } from '#ui/layout/pieces';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';

const PetDungeonResultWinH = bind(CBaseWin, {
  titleTF: title('探索结束'),
  numTF: label(''),
  sureBtn: button('带走', { main: true }),
});

/** At the end of a run the player chooses what to keep of its pack. */
@component('PetDungeonResultWin')
export class PetDungeonResultWin extends PetDungeonResultWinH {
  override modalClick = false;

  override onShow(isWin: boolean): void {
    this.titleTF.text = isWin ? '探索成功' : '探索失败';
    this.addClick(this.sureBtn, () => {
      const { info, cultivation } = PetDungeonModule.ins;
      PetDungeonNetCmd.ins.selectPackReward([...info.pack.keys()].slice(0, cultivation.packSize()));
      this.closeSelf();
    });
  }
}
