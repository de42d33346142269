import { type HangBlock, HangModule } from '#battle/modes/hang/HangModule';
import { MonsterLineups } from '#battle/net/MonsterLineups';
import { component } from '#engine/scene/ClassRegistry';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';
import { VerntureWin } from '../boss/VerntureWin';
import { levelLimitText } from '../mainLineRules';

/** Against the others. */
const NEXT_SIZE = 1.2;

const MainlinePassItemH = bind(
  CBaseView,
  {
    frameImg: image('', { x: 0, y: 0, w: 112, h: 112 }),
    iconImg: image('', { x: 0, y: 0, w: 92, h: 92 }),
    maskImg: image('main_mask', { x: 0, y: 0, w: 100, h: 100, alpha: 0.7 }),
    plateImg: image('main_tablet', { x: 0, y: -68, w: 120, h: 40, stretch: true }),
    descTF: label('', { x: 0, y: -68 }),
    arrowImg: image('main_chevron', { x: 0, y: 80, angle: 90 }),
  },
  { w: 112, h: 112 },
);

/** One block of the list: passed, next, or ahead. A tap on the next one shows its boss. */
@component('MainlinePassItem')
export class MainlinePassItem extends MainlinePassItemH {
  private block: HangBlock | undefined;

  override onInit(): void {
    this.addClick(this, this.preview);
  }

  async setData(block: HangBlock): Promise<void> {
    const next = HangModule.ins.getNextId();
    const isPassed = next === undefined || next > block.id;
    const size = next === block.id ? NEXT_SIZE : 1;
    this.block = block;
    this.arrowImg.visible = next === block.id;
    this.scaleXY(size, size);
    this.maskImg.visible = isPassed;
    this.frameImg.skin = next === block.id ? 'imb_zxgk_txdk03' : 'imb_zxgk_txdk01';
    this.descTF.text = isPassed ? '已通关' : block.lvName;
    this.descTF.fontColor = isPassed ? '#AAEBAA' : '#FFF2BA';
    const lineup = await MonsterLineups.ins.get(block.fighterSettingId);
    if (lineup && this.isValid && this.block === block)
      this.iconImg.skin = RoleSkinLO.get(lineup.fighterModelInfo.modelId)?.circleIcon ?? '';
  }

  get isNext(): boolean {
    return !!this.block && this.block.id === HangModule.ins.getNextId();
  }

  private preview(): void {
    const { block, isNext } = this;
    if (block && isNext && !levelLimitText(block)) VerntureWin.openUI();
  }
}
