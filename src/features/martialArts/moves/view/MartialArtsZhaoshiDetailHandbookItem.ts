// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, image, label, richText, scroll, view } from '#ui/layout/pieces';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import type { MartialArtsZhaoshiVoData } from '../MartialArtsZhaoshiVoData';
import { MoveState } from '../MoveState';
import { type MoveRow, moveLevelRows, moveQualityRow } from '../moveRows';
import { MartialArtsZhaoshiBaseCell } from './MartialArtsZhaoshiBaseCell';
import { MartialArtsZhaoshiHandBookWin } from './MartialArtsZhaoshiHandBookWin';
import { MartialArtsZhaoshiStageWin } from './MartialArtsZhaoshiStageWin';
import { MartialArtsZhaoshiWin } from './MartialArtsZhaoshiWin';

const ACTION = { x: 200, y: -20, w: 128, h: 72 };

const MartialArtsZhaoshiDetailHandbookItemH = bind(
  CBaseView,
  {
    qualityKImg: image('', { x: -208, y: 0, w: 136, h: 136 }),
    baseItem: view(() => MartialArtsZhaoshiBaseCell, { x: -208, y: 0, scale: 0.9 }),
    levelTF: label('', { x: -248, y: 34, size: TypeSize.small, ...ON_PICTURE, align: 'left' }),
    nameTF: label('', { x: -136, y: 40, size: 28, align: 'left' }),
    lvLimitTF: label('', { x: 256, y: 40, size: TypeSize.small, color: Look.fadedInk, align: 'right' }),
    panel: scroll(
      { x: -4, y: -20, w: 264, h: 80, grow: false, fill: false, align: 'start', live: true },
      { descHtml: richText('', { w: 264, size: TypeSize.small, color: Look.fadedInk }) },
    ),
    wearImg: image('seal_穿戴', { ...ACTION, w: 48 }),
    upgradBtn: button('升级', ACTION),
    upStageBtn: button('升阶', ACTION),
    coverImg: image('ui_mask', { x: 0, y: 0, w: 552, h: 136, stretch: true, alpha: 0.4 }),
  },
  { frame: 'card', w: 560, h: 144 },
);

/** A move as a row of a list, with its text and the next step that can be paid. */
@component('MartialArtsZhaoshiDetailHandbookItem')
export class MartialArtsZhaoshiDetailHandbookItem extends MartialArtsZhaoshiDetailHandbookItemH {
  private kind: MoveRow | undefined;

  override onShow(): void {
    for (const target of [this.baseItem, this.coverImg, this.upgradBtn]) this.addClick(target, this.openMove, true);
    this.addClick(this.upStageBtn, this.openStage, true);
    this.panel.scrollToTop();
  }

  setData(kind: MoveRow): void {
    this.kind = kind;
    const { move } = this;
    const state = move?.zhaoshiState();
    if (move) this.baseItem.setData(move);
    else this.baseItem.setLoData(kind);
    this.qualityKImg.skin = moveQualityRow(kind)?.handbookIcon ?? '';
    this.nameTF.text = kind.name;
    this.descHtml.text = kind.desc;
    this.levelTF.text = move ? `${move.level}级` : '';
    this.lvLimitTF.text = `上限：${moveLevelRows(kind).at(-1)?.level ?? 0}级`;
    this.coverImg.visible = !move;
    this.upgradBtn.visible = state === MoveState.UP_LEVEL;
    this.upStageBtn.visible = state === MoveState.UP_STAGE;
    this.wearImg.visible = state === MoveState.NONE && !!move?.maId;
  }

  private get move(): MartialArtsZhaoshiVoData | undefined {
    return MartialArtsZhaoshiMgr.ins.zhaoshiVo(this.kind?.id);
  }

  private openMove(): void {
    if (this.move) MartialArtsZhaoshiHandBookWin.openUI(this.move);
    else if (this.kind) MartialArtsZhaoshiWin.openUI(this.kind);
  }

  private openStage(): void {
    if (this.move) MartialArtsZhaoshiStageWin.openUI(this.move);
  }
}
