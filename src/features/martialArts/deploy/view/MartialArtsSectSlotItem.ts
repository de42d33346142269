import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label, template, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import { MartialArtsZhaoshiItem, MOVE_HEIGHT } from '../../moves/view/MartialArtsZhaoshiItem';
import { MartialArtsItem } from '../../view/cell/MartialArtsItem';
import { MartialArtsDetailWin } from '../../view/MartialArtsDetailWin';
import { MartialArtsDeployMgr } from '../MartialArtsDeployMgr';
import type { SectSlot } from '../planSect';

const DEPLOYED = { picture: 'img_wx_wxgm_dkyzp', text: '已装配', color: '#B8CDA5' };
const OWNED = { picture: 'img_wx_wxgm_dkkzp', text: '可装配', color: '#EDCB99' };
const LACKING = { picture: 'img_wx_wxgm_dkwhd', text: '未获得', color: '#D39B8F' };

const MartialArtsSectSlotItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsItem, { x: 0, y: 18, scale: 0.68 }),
    // Over the name on the card, which is too small to be read here.
    stateImg: image('', { x: 0, y: -38, w: 100, h: 32, stretch: true }),
    stateTF: label('', { x: 0, y: -38, size: TypeSize.small }),
    nameTF: label('', { x: 0, y: -74, w: 104, size: TypeSize.small }),
    movePrefab: template(() => MartialArtsZhaoshiItem),
  },
  { w: 106, h: 184 },
);

/** A recommended kind, whether the player has it, and below it its moves. */
@component('MartialArtsSectSlotItem')
export class MartialArtsSectSlotItem extends MartialArtsSectSlotItemH {
  declare dataSource: SectSlot;
  /** The item's height with the moves that hang below it. */
  fullHeight = 0;
  private readonly moves: MartialArtsZhaoshiItem[] = [];

  override onShow(): void {
    this.addClick(this.baseItem, () => MartialArtsDetailWin.openUI2(MartialArtsConfig.get(this.dataSource.baseId)));
  }

  show(showsMoves: boolean): void {
    const { row, baseId, moveIds } = this.dataSource;
    const kind = MartialArtsConfig.get(baseId);
    const spare = MartialArtsModule.ins.martialArtsOnlyIdsToBaseId(baseId) ? OWNED : LACKING;
    const state = MartialArtsDeployMgr.ins.cardIn(row)?.baseId === baseId ? DEPLOYED : spare;
    this.baseItem.setLotteryData(kind, kind?.defaultQualityLo);
    this.nameTF.text = kind?.name ?? '';
    this.stateImg.skin = state.picture;
    this.stateTF.text = state.text;
    this.stateTF.fontColor = state.color;

    const shown = showsMoves ? moveIds : [];
    UIUtil.simpleReuse(
      this.node,
      this.moves,
      this.movePrefab,
      shown,
      MartialArtsZhaoshiItem,
      (move: MartialArtsZhaoshiItem, index) => {
        move.pos(0, -this.h / 2 - (index + 0.5) * MOVE_HEIGHT);
        move.setSectData(move.dataSource);
      },
    );
    this.fullHeight = this.h + shown.length * MOVE_HEIGHT;
  }
}
