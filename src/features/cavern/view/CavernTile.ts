import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { EaseName } from '#framework/core/Ease';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';
import type { Cell } from '../path/Cell';
import { CavernCellState } from '../records';
import { PITCH } from './place';

const COVERS = 3;
const [FADE_MS, UNLOCK_MS, SWALLOW_MS] = [200, 400, 1500];

const CavernTileH = bind(
  CBaseView,
  {
    coverImg: image('', { x: 0, y: 0, ...PITCH }),
    fogImg: image('cavern_fog', { x: 0, y: 0, w: 136, h: 132 }),
    lockImg: image('cavern_lock', { x: 0, y: 0, ...PITCH }),
  },
  PITCH,
);

/** What hides a cell: a slab, fog over it, and chains. Whatever isn't there any more leaves in its own way. */
@component('CavernTile')
export class CavernTile extends CavernTileH {
  private state: CavernCellState | undefined;

  override onInit(): void {
    this.coverImg.skin = `cavern_cover_${1 + Math.floor(Math.random() * COVERS)}`;
  }

  /** With another floor nothing leaves: it is different at once. */
  reset(): void {
    this.state = undefined;
    for (const picture of [this.coverImg, this.fogImg, this.lockImg]) restore(picture);
  }

  /** `smoke` lies beside the cell, and swallows its fog. */
  show(state: CavernCellState | undefined, smoke?: Cell): void {
    const isNew = this.state === undefined;
    if (state === this.state && !isNew) return;
    this.state = state;
    const isLocked = state === CavernCellState.LOCK;
    const isHidden = !!state && state !== CavernCellState.EXPLORE;
    const hide = (picture: NXImage, isSeen: boolean, end: Leave) => {
      if (isSeen || isNew || !picture.visible) picture.visible = isSeen;
      else leave(picture, end);
    };
    hide(this.coverImg, isHidden, { alpha: 0, ms: FADE_MS });
    hide(this.lockImg, isLocked, { alpha: 0, scaleX: 1.5, scaleY: 1.5, ms: UNLOCK_MS });
    const swallowed: Leave = { ...smoke, scaleX: 0.2, scaleY: 0.2, ms: SWALLOW_MS, ease: 'quadIn' };
    hide(this.fogImg, isLocked || state === CavernCellState.FROG, smoke ? swallowed : { alpha: 0, ms: UNLOCK_MS });
  }
}

interface Leave extends Partial<Cell> {
  alpha?: number;
  scaleX?: number;
  scaleY?: number;
  ms: number;
  ease?: EaseName;
}

function leave(picture: NXImage, { ms, ease = 'linearNone', ...end }: Leave): void {
  App.Tween.to(picture.node, end, ms, ease, () => {
    picture.visible = false;
    restore(picture);
  });
}

function restore({ node }: NXImage): void {
  App.Tween.clearAll(node);
  node.pos(0, 0);
  node.scaleXY(1, 1);
  node.alpha = 1;
}
