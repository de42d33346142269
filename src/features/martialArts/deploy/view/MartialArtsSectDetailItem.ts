import { component } from '#engine/scene/ClassRegistry';
import { fitView } from '#ui/layout/bind';
import type { SectRow } from '../../model/rows/rowTypes';
import { MartialArtsDeployMgr } from '../MartialArtsDeployMgr';
import { sectSlots } from '../planSect';
import type { OnDeployed } from '../SlotLineup';
import { MartialArtsSectDetailItemH } from './MartialArtsSectDetailItem.h';

const tabPicture = (isSelected: boolean) => (isSelected ? 'img_wx_wxgm_yeqian03' : 'img_wx_wxgm_yeqian04');
const tabColor = (isSelected: boolean) => (isSelected ? '#936143' : '#6C7579');

/** One recommended lineup: its main or its assist half, with or without the moves. */
@component('MartialArtsSectDetailItem')
export class MartialArtsSectDetailItem extends MartialArtsSectDetailItemH {
  declare dataSource: SectRow;
  private onDeployed: OnDeployed | undefined;
  private showsAssist = false;
  private showsMoves = false;

  override onShow(): void {
    this.addClick(this.mainBtn, () => this.choose(false, this.showsMoves));
    this.addClick(this.assistBtn, () => this.choose(true, this.showsMoves));
    this.addClick(this.detailBtn, () => this.choose(this.showsAssist, !this.showsMoves));
    this.addClick(this.onekeyDeployBtn, () =>
      MartialArtsDeployMgr.ins.oneKeyDeployTip(this.dataSource, this.onDeployed),
    );
  }

  /** Turns back to the main half without moves, for the next `show`. */
  fold(): void {
    this.showsAssist = this.showsMoves = false;
  }

  show(onDeployed: OnDeployed | undefined): void {
    this.onDeployed = onDeployed;
    this.choose(this.showsAssist, this.showsMoves);
  }

  private choose(showsAssist: boolean, showsMoves: boolean): void {
    this.showsAssist = showsAssist;
    this.showsMoves = showsMoves;
    this.nameTF.text = this.dataSource.name;
    this.descHtml.text = this.dataSource.desc;
    this.mainImg.skin = tabPicture(!showsAssist);
    this.mainTF.fontColor = tabColor(!showsAssist);
    this.assistImg.skin = tabPicture(showsAssist);
    this.assistTF.fontColor = tabColor(showsAssist);
    this.jianImg.node.angle = showsMoves ? 90 : -90;
    this.drawSlots();
    fitView(this.node);
  }

  private drawSlots(): void {
    const slots = sectSlots(this.dataSource, this.showsAssist);
    this.detailBtn.visible = slots.some(({ moveIds }) => moveIds.length > 0);
    this.slotBox.show(slots, (item) => item.show(this.showsMoves));
    const shown = this.slotBox.items;
    this.slotBox.h = Math.max(0, ...shown.map((item) => item.fullHeight));
    for (const [index, item] of shown.entries()) {
      item.pos((index - (shown.length - 1) / 2) * item.w, (this.slotBox.h - item.h) / 2);
    }
  }
}
