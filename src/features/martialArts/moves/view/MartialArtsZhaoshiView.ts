import { component } from '#engine/scene/ClassRegistry';
import { followOwned } from '#model/followOwned';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, row, view } from '#ui/layout/pieces';
import { sortedBy } from '../../growth/materials/cardCosts';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { BonusGrid } from '../../view/cell/BonusGrid';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import { MoveState } from '../MoveState';
import type { MoveRow } from '../moveRows';
import { followMoves } from './followMoves';
import { MartialArtsZhaoshiHandBookWin } from './MartialArtsZhaoshiHandBookWin';
import { MartialArtsZhaoshiNewHandbookItem } from './MartialArtsZhaoshiNewHandbookItem';
import { MartialArtsZhaoshiStageWin } from './MartialArtsZhaoshiStageWin';
import { MartialArtsZhaoshiWin } from './MartialArtsZhaoshiWin';
import { MoveQualityBar } from './MoveQualityBar';

const MartialArtsZhaoshiViewH = bind(
  CBaseView,
  {
    headBox: row(
      { gap: 0 },
      {
        attrTitleTF: label('总加成：', { w: 96, color: Look.cinnabar }),
        attrPanel: view(() => BonusGrid),
      },
    ),
    list: list(() => MartialArtsZhaoshiNewHandbookItem, { grid: true, empty: '没有这个品质的心法' }),
    qualityBar: view(() => MoveQualityBar),
    onekeyBtn: button('一键升级', { main: true }),
  },
  { w: 640, h: 840, gap: 8 },
);

/** What can be raised comes first, then the rest of what is owned. */
const RANKS = { [MoveState.UP_STAGE]: 1_000_000, [MoveState.UP_LEVEL]: 5000, [MoveState.NONE]: 1000 };

function rankOf({ id, quality }: MoveRow): number {
  const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(id);
  return quality + (move ? RANKS[move.zhaoshiState()] : 0);
}

/** The tab of the hub with all moves that there are. */
@component('MartialArtsZhaoshiView')
export class MartialArtsZhaoshiView extends MartialArtsZhaoshiViewH {
  override regView(): void {
    followMoves(this, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.onekeyBtn, this.raiseAll);
    this.list.selectHandler = (index) => this.openMove(this.list.getItem(index));
  }

  onUpdate(): void {
    this.qualityBar.setData(() => this.showFromTop());
    this.showFromTop();
    this.attrPanel.scrollToTop();
  }

  private showFromTop(): void {
    this.updateView();
    this.list.scrollTo(0);
  }

  private updateView(): void {
    if (!this.visible) return;
    const state = MartialArtsZhaoshiMgr.ins.zhaoshiOnekeyState();
    const kinds = MartialArtsZhaoShiConfigLO.getAll().filter((kind) => this.qualityBar.passes(kind));
    this.list.array = sortedBy(kinds, (kind) => -rankOf(kind));
    this.attrPanel.array = MartialArtsZhaoshiMgr.ins.showTotalAttrs();
    this.onekeyBtn.visible = state !== MoveState.NONE;
    this.onekeyBtn.text = state === MoveState.UP_STAGE ? '一键升阶' : '一键升级';
  }

  private openMove(kind: MoveRow): void {
    const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(kind.id);
    if (!move) MartialArtsZhaoshiWin.openUI(kind);
    else if (move.canUpStage()) MartialArtsZhaoshiStageWin.openUI(move);
    else MartialArtsZhaoshiHandBookWin.openUI(move);
  }

  private raiseAll(): void {
    const moves = MartialArtsZhaoshiMgr.ins;
    const state = moves.zhaoshiOnekeyState();
    if (state === MoveState.UP_STAGE) MartialArtsNetCmd.ins.zhaoShiUpStage(moves.zhaoshiIdsToUpStage(), true);
    else if (state === MoveState.UP_LEVEL) MartialArtsNetCmd.ins.zhaoShiUpLv([], true);
  }
}
