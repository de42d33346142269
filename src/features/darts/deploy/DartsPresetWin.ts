import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DartsSlotConfigLO } from '#tables/darts/DartsSlotConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { button, repeat, row, scroll, title } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import { DartsMsg } from '../DartsMsg';
import { DartsNetCmd } from '../DartsNetCmd';
import { NO_WEAPON } from '../dartsTypes';
import { DartsPresetSlotItem } from './DartsPresetSlotItem';

const MAX_HEIGHT = 640;

const DartsPresetWinH = bind(CBaseWin, {
  titleTF: title('释放时机'),
  panel: scroll({ h: MAX_HEIGHT }, { itemBox: repeat(() => DartsPresetSlotItem, { gap: 8 }) }),
  btnBox: row({ gap: 48 }, { cancelBtn: button('取消'), saveBtn: button('保存', { main: true }) }),
});

/** Chooses for each deployed weapon when it is thrown; all are saved at once. */
@component('DartsPresetWin')
export class DartsPresetWin extends DartsPresetWinH {
  override regView(): void {
    // The window may have been opened before the reply to a change of slots was there.
    this.regViewFun(DartsModule.ins, [DartsMsg.DARTS_PRESET_CHANGE, DartsMsg.DARTS_DEPLOY_CHANGE], this.showSlots);
  }

  override onShow(): void {
    this.addClick(this.cancelBtn, this.closeSelf);
    this.addClick(this.saveBtn, this.save);
    this.showSlots();
    fitScroll(this.node, this.panel, MAX_HEIGHT);
  }

  private showSlots(): void {
    this.itemBox.show(DartsSlotConfigLO.getAll(), (item, slot) => item.setData(slot));
  }

  private get chosen() {
    const armed = this.itemBox.items.filter(({ code }) => code !== NO_WEAPON);
    return Object.fromEntries(armed.map(({ code, presetId }) => [code, presetId]));
  }

  private save(): void {
    const { chosen } = this;
    const close = this.closer(() => JSON.stringify(this.chosen));
    const end = (text: string) => {
      App.tips.toast(text);
      close();
    };
    if (Object.keys(chosen).length === 0) end('请先装配暗器');
    else DartsNetCmd.ins.preset(chosen, () => end('释放时机设置成功'));
  }
}
