import { component } from '#engine/scene/ClassRegistry';
import type { ImmortalVoData } from '#features/immortal/ImmortalVoData';
import { clamp } from '#framework/core/numbers';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image } from '#ui/layout/pieces';
import { LineupMgr } from '../../LineupMgr';
import { emptyPlace, HEAD_SIZE, headLevel, lockMark, MIDDLE } from './pieces';

const TOP_FRAME = 6;

const LineupImmortalSlotItemH = bind(
  CBaseView,
  {
    emptyBox: emptyPlace(HEAD_SIZE),
    box: box(
      { ...MIDDLE, ...HEAD_SIZE },
      {
        qualityKImg: image('', { ...MIDDLE, ...HEAD_SIZE }),
        iconImg: image('', { ...MIDDLE, w: 92, h: 92 }),
        levelTF: headLevel(),
      },
    ),
    maskImg: lockMark(HEAD_SIZE),
  },
  HEAD_SIZE,
);

/** The place of an immortal. */
@component('LineupImmortalSlotItem')
export class LineupImmortalSlotItem extends LineupImmortalSlotItemH {
  private immortal: ImmortalVoData | undefined;

  setData(immortal: ImmortalVoData | undefined, isUnlocked = true): void {
    this.immortal = immortal;
    this.emptyBox.visible = !immortal;
    this.box.visible = !!immortal;
    this.maskImg.visible = !isUnlocked;
    if (!immortal) return;
    this.qualityKImg.skin = `img_common_pzk0${clamp(immortal.lo.quality, 1, TOP_FRAME)}`;
    this.iconImg.skin = immortal.skinLo?.squareIcon ?? '';
    this.levelTF.text = `${immortal.level}级`;
  }

  toggle(): void {
    if (this.immortal) LineupMgr.ins.lineupImmortal(this.immortal);
  }
}
