import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, row, title, view } from '#ui/layout/pieces';
import type { GemGroup } from '../../model/GemStock';
import type { GemstoneVoData } from '../../model/GemstoneVoData';
import { MartialArtsGemstoneDeployItem } from './MartialArtsGemstoneDeployItem';

const heading = (text: string) => title(text, { size: 28, color: Look.ink });

const GemPickWinH = bind(CBaseWin, {
  titleTF: title('镶嵌'),
  contentBox: view(() => MartialArtsGemstoneDeployItem),
  noGemTF: label('此处尚未镶嵌', { h: 96, size: 28, color: Look.fadedInk }),
  listBox: row({}, { listTF: heading('可镶嵌') }),
  replaceList: list(() => MartialArtsGemstoneDeployItem, { h: 520, empty: '没有可镶嵌的注解，去合成一份吧' }),
  bottomBox: row({ gap: 24, live: true }, { detachBtn: button('卸下'), sureBtn: button('镶嵌', { main: true }) }),
});

/** Base of the windows of one slot: what it holds, and the gems that could take its place. */
export class GemPickWin extends GemPickWinH {
  protected chosen: GemGroup | undefined;

  override onInit(): void {
    this.replaceList.renderHandler = (item, index) => {
      const group = this.replaceList.getItem(index);
      item.setData(group, group === this.chosen);
    };
    this.replaceList.selectHandler = (index) => {
      this.chosen = this.replaceList.getItem(index);
      this.replaceList.reload();
    };
  }

  /** The first group is chosen. `fillCaption` is the main button's while the slot is empty. */
  protected showSlot(worn: GemstoneVoData | undefined, groups: readonly GemGroup[], fillCaption: string): void {
    this.contentBox.visible = this.detachBtn.visible = !!worn;
    this.contentBox.showGem(worn?.levelLo);
    this.noGemTF.visible = !worn;
    this.sureBtn.text = worn ? '替换' : fillCaption;
    [this.chosen] = groups;
    this.replaceList.array = groups;
    fitList(this.node, this.replaceList, 520);
  }
}
