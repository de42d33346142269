import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, title } from '#ui/layout/pieces';
import { GrandChoiceItem, grandChoices } from '../../common/GrandChoiceItem';
import { LotteryNewThemeModule } from '../LotteryNewThemeModule';
import { LotteryNewThemeNetCmd } from '../LotteryNewThemeNetCmd';

const ThemeLotteryGrandWinH = bind(CBaseWin, {
  titleTF: title('选择大奖'),
  descTF: label('大奖可随时更换，参悟次数不会重置', { color: Look.fadedInk }),
  grandList: list(() => GrandChoiceItem, { grid: true, h: 184 }),
  checkBtn: button('确定', { main: true }),
});

/** Chooses the grand prize of the themed lottery behind a UI id. */
@component('ThemeLotteryGrandWin')
export class ThemeLotteryGrandWin extends ThemeLotteryGrandWinH {
  private uiId = '';
  private selectedId = 0;

  override onRefresh(uiId: string): void {
    this.uiId = uiId;
    this.addClick(this.checkBtn, this.confirm);
    this.select(this.parser?.selectGrandId ?? 0);
  }

  private get parser() {
    return LotteryNewThemeModule.ins.getParser(this.uiId);
  }

  private select(grandId: number): void {
    this.selectedId = grandId;
    this.grandList.array = grandChoices(this.parser?.grandRewardLOs, grandId, (id) => this.select(id));
  }

  private confirm(): void {
    const { parser } = this;
    if (!parser) return;
    if (!this.selectedId) {
      App.tips.toast('请先选择大奖');
      return;
    }
    LotteryNewThemeNetCmd.ins.selectGrand(parser.activityId, this.selectedId);
    this.closeSelf();
  }
}
