import { MonsterLineups } from '#battle/net/MonsterLineups';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, column, image, label, stack, view } from '#ui/layout/pieces';
import type { EvilValleyBlockVoData } from '../EvilValleyBlockVoData';
import { EvilValleyScene } from './EvilValleyScene';
import { EvilValleyStarListView } from './EvilValleyStarListView';
import { EvilValleySweepWin } from './EvilValleySweepWin';

const EvilValleyTargetBlockItemH = bind(
  CBaseView,
  {
    avatar: view(() => PlayerHead),
    textBox: column(
      { w: 256, gap: 8, align: 'start' },
      {
        blockTF: label('', { w: 256, size: TypeSize.large, align: 'left' }),
        starView: view(() => EvilValleyStarListView),
      },
    ),
    deedBox: stack(
      { w: 144, h: 96 },
      {
        gotoBtn: button('前往', { w: 144, h: 72, size: TypeSize.normal }),
        passImg: image('seal_通关', { w: 56, h: 84 }),
      },
    ),
  },
  { flow: 'row', frame: 'card', gap: 8, w: 560, h: 144 },
);

/** A block whose stars are still to be won. */
@component('EvilValleyTargetBlockItem')
export class EvilValleyTargetBlockItem extends EvilValleyTargetBlockItemH {
  declare dataSource: EvilValleyBlockVoData;

  override onShow(): void {
    this.avatar.useClick = false;
    this.addClick(this.gotoBtn, this.go);
  }

  setData(block: EvilValleyBlockVoData): void {
    this.blockTF.text = block.name;
    this.starView.setStars(block.totalStar, block.star);
    this.gotoBtn.visible = !block.complete;
    this.passImg.visible = block.complete;
    this.avatar.setImage();
    void this.showHead(block);
  }

  private async showHead(block: EvilValleyBlockVoData): Promise<void> {
    const lineup = await MonsterLineups.ins.get(block.lo.monsterId);
    if (!lineup || !this.isValid || block !== this.dataSource) return;
    this.avatar.setImage(RoleSkinConfig.get(lineup.fighterModelInfo.modelId)?.circleIcon);
  }

  private go(): void {
    const { unlock, chapter, id } = this.dataSource;
    if (!unlock) App.tips.toast('请先通关上一个关卡');
    else if (!chapter.isUnlock()) App.tips.toast('章节未解锁');
    else {
      EvilValleySweepWin.closeUI();
      EvilValleyScene.openUI(`${chapter.id}_${id}`);
    }
  }
}
