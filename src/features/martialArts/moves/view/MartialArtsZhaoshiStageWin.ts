import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostList } from '#model/cell/CostList';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { box, button, image, label, row, title, view } from '#ui/layout/pieces';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import type { MartialArtsZhaoshiVoData } from '../MartialArtsZhaoshiVoData';
import { followMoves } from './followMoves';
import { MartialArtsZhaoshiBaseCell } from './MartialArtsZhaoshiBaseCell';
import { MartialArtsZhaoshiStageWinItem } from './MartialArtsZhaoshiStageWinItem';

const MartialArtsZhaoshiStageWinH = bind(CBaseWin, {
  titleTF: title('心法升阶'),
  headBox: box(
    { w: 208, h: 192 },
    {
      qualityDiImg: image('', { x: 0, y: 0, w: 208, h: 208 }),
      baseItem: view(() => MartialArtsZhaoshiBaseCell, { x: 0, y: 0, scale: 1.25 }),
    },
  ),
  nameTF: label('', { size: 36 }),
  stageBox: row(
    { gap: 8 },
    {
      curItem: view(() => MartialArtsZhaoshiStageWinItem),
      jianImg: image('arrow', { w: 32, h: 40 }),
      nextItem: view(() => MartialArtsZhaoshiStageWinItem),
    },
  ),
  costBox: view(() => CostList),
  upBtn: button('升阶', { main: true }),
});

/** A move's stage beside the next. It closes when the last one is reached. */
@component('MartialArtsZhaoshiStageWin')
export class MartialArtsZhaoshiStageWin extends MartialArtsZhaoshiStageWinH {
  private baseId = 0;

  override regView(): void {
    followMoves(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.upBtn, this.stageUp);
  }

  override onRefresh(move: MartialArtsZhaoshiVoData): void {
    this.baseId = move.baseId;
    this.updateView();
  }

  private updateView(): void {
    const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(this.baseId);
    if (!move || move.isStageLimit()) {
      this.closeSelf();
      return;
    }
    const next = move.stageLo(move.stage + 1);
    this.nameTF.text = move.baseLo.name;
    this.baseItem.setData(move);
    this.qualityDiImg.skin = move.qualityLo?.upgradIcon ?? '';
    this.curItem.setData(move.stage, move.curStageLo);
    this.nextItem.setNextData(next);
    this.jianImg.visible = !!next;
    this.costBox.setCosts(move.curStageLo?.costItems);
  }

  @ClickInterval(500)
  private stageUp(): void {
    if (MartialArtsZhaoshiMgr.ins.zhaoshiVo(this.baseId)?.canUpStage(true)) {
      MartialArtsNetCmd.ins.zhaoShiUpStage([this.baseId], false);
    }
  }
}
