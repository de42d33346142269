import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { oneOf } from '#framework/core/numbers';
import { type CorpsFlag, CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, repeat, row, tabs, title, view } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsFlagItem } from './CorpsFlagItem';
import { choicesOf, defaultFlag, FLAG_PARTS, flagOf } from './flagParts';

const CorpsFlagWinH = bind(CBaseWin, {
  titleTF: title('帮派旗帜'),
  flagView: view(() => CorpsFlagBaseCell, { scale: 1.6 }),
  partTabs: tabs(FLAG_PARTS.map(({ name }) => name)),
  flagBox: repeat(() => CorpsFlagItem, { flow: 'grid', w: 560, h: 304, columns: 4, gap: 16 }),
  bottomBox: row({ gap: 24 }, { randomBtn: button('随机'), sureBtn: button('确定', { main: true }) }),
});

/** Chooses a flag: for the player's guild, or for one that is being founded. */
@component('CorpsFlagWin')
export class CorpsFlagWin extends CorpsFlagWinH {
  private flag: CorpsFlag = { backgroundId: 0, colorId: 0, icon: 0 };
  private onChosen: ((flag: CorpsFlag) => void) | undefined;

  /** Without `onChosen` it changes the flag of the player's guild. */
  static override openUI(flag?: CorpsFlag, onChosen?: (flag: CorpsFlag) => void): void {
    if (CorpsModule.ins.corpsVo && !CorpsModule.ins.isLeader) App.tips.toast('权限不足');
    else super.openUI(flag, onChosen);
  }

  override regView(): void {
    closeWithGuild(this);
    // A founder whom a guild has taken in needs no flag.
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, () => this.onChosen && this.closeSelf());
  }

  override onInit(): void {
    this.partTabs.selectHandler = () => this.draw();
  }

  override onShow(flag?: CorpsFlag, onChosen?: (flag: CorpsFlag) => void): void {
    const { backgroundId, colorId, icon } = flag ?? CorpsModule.ins.corpsVo ?? defaultFlag();
    this.flag = { backgroundId, colorId, icon };
    this.onChosen = onChosen;
    this.partTabs.selectIndex = 0;
    this.addClick(this.randomBtn, this.mix);
    this.addClick(this.sureBtn, this.take);
    this.draw();
  }

  private draw(): void {
    const part = FLAG_PARTS[this.partTabs.selectIndex] ?? FLAG_PARTS[0];
    this.flagView.setData(this.flag);
    this.flagBox.show([...choicesOf(part)], (item, id) => {
      const changed = { ...this.flag, [part.field]: id };
      item.show(changed, this.flag[part.field] === id, () => this.choose(changed));
    });
  }

  private choose(flag: CorpsFlag): void {
    this.flag = flag;
    this.draw();
  }

  private mix(): void {
    this.choose(flagOf(oneOf));
  }

  private take(): void {
    if (this.onChosen) this.onChosen(this.flag);
    else CorpsNetCmd.ins.changeIcon(this.flag);
    this.closeSelf();
  }
}
