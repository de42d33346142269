import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import { MoveState } from '../MoveState';
import { type MoveRow, moveQualityRow } from '../moveRows';
import { MartialArtsZhaoshiBaseCell } from './MartialArtsZhaoshiBaseCell';

const WHOLE = { x: 0, y: 0, w: 152, h: 200, stretch: true };
const MARK = { x: 54, y: 68, w: 36, h: 54 };

const MartialArtsZhaoshiNewHandbookItemH = bind(
  CBaseView,
  {
    qualityImg: image('', WHOLE),
    baseItem: view(() => MartialArtsZhaoshiBaseCell, { x: 0, y: 32 }),
    nameTF: label('', { x: 0, y: -42, w: 128 }),
    levelTF: label('', { x: 0, y: -70, size: TypeSize.small, color: Look.fadedInk }),
    mbImg: image('', { ...WHOLE, w: 144, h: 192, alpha: 0.5 }),
    upBox: image('seal_升级', MARK),
    upstageBox: image('seal_升阶', MARK),
  },
  { w: WHOLE.w, h: WHOLE.h },
);

/** A move in the handbook, shaded while the player lacks it. */
@component('MartialArtsZhaoshiNewHandbookItem')
export class MartialArtsZhaoshiNewHandbookItem extends MartialArtsZhaoshiNewHandbookItemH {
  setData(kind: MoveRow): void {
    const move = MartialArtsZhaoshiMgr.ins.zhaoshiVo(kind.id);
    const state = move?.zhaoshiState();
    const quality = moveQualityRow(kind);
    this.qualityImg.skin = quality?.handBookDiIcon ?? '';
    this.mbImg.skin = (!move && quality?.kMbIcon) || '';
    if (move) this.baseItem.setData(move);
    else this.baseItem.setLoData(kind);
    this.nameTF.text = kind.name;
    this.levelTF.text = move ? `${move.level}级` : '未获得';
    this.upBox.visible = state === MoveState.UP_LEVEL;
    this.upstageBox.visible = state === MoveState.UP_STAGE;
  }
}
