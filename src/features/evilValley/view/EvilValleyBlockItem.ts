import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, view } from '#ui/layout/pieces';
import type { EvilValleyBlockVoData } from '../EvilValleyBlockVoData';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyBlockPreviewWin } from './EvilValleyBlockPreviewWin';
import { EvilValleyStarListView } from './EvilValleyStarListView';

const SCALE = { usual: 0.86, boss: 1.04 };

const EvilValleyBlockItemH = bind(
  CBaseView,
  {
    shadowImg: image('yingzi', { x: 0, y: -28, w: 128, h: 40 }),
    modelBox: box({ x: 0, y: -28 }),
    plateBox: backed(
      box(
        { x: 0, y: -76, w: 168, h: 72 },
        {
          nameTF: label('', { x: 0, y: 14, w: 152, size: TypeSize.small, color: Look.paper }),
          starView: view(() => EvilValleyStarListView, { x: 0, y: -16 }),
        },
      ),
      LookPicture.plate,
    ),
  },
  { w: 176, h: 232 },
);

/** An enemy where he waits on the map. */
@component('EvilValleyBlockItem')
export class EvilValleyBlockItem extends EvilValleyBlockItemH {
  private blockId = 0;
  private shown = '';
  private portrait: BossPortrait | undefined;

  override onShow(): void {
    this.addClick(this, this.open);
  }

  override onHide(): void {
    this.shown = '';
  }

  get block(): EvilValleyBlockVoData | undefined {
    return EvilValleyModule.ins.getBlock(this.blockId);
  }

  setData(block: EvilValleyBlockVoData): void {
    const { id, name, pass, unlock, isBoss, star, totalStar, lo, chapter } = block;
    this.blockId = id;
    this.nameTF.text = pass ? '已通关' : name;
    this.nameTF.fontColor = pass ? Look.gold : Look.paper;
    this.starView.setStars(totalStar, star);
    const scale = isBoss ? SCALE.boss : SCALE.usual;
    this.modelBox.scaleXY(scale, scale);
    // A villain who waits behind another one stands in the shade.
    const isWaiting = !unlock || !chapter.isUnlock();
    if (this.shown === `${id}${isWaiting}`) return;
    this.shown = `${id}${isWaiting}`;
    this.portrait ??= new BossPortrait(this.modelBox);
    void this.portrait.showMonster(lo.monsterId, isWaiting);
  }

  private open(): void {
    const { block } = this;
    if (!block) return;
    if (!block.chapter.isUnlock()) App.tips.toast('难度未解锁');
    else if (!block.unlock) App.tips.toast('请先通关上一关');
    else EvilValleyBlockPreviewWin.openUI(block.id);
  }
}
