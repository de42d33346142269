import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { randomInt } from '#framework/core/numbers';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';
import { CavernCellState } from '../records';
import { PITCH } from './place';

const COVERS = 3;
const [FADE_MS, UNLOCK_MS] = [200, 400];

const CavernGroundUnitH = bind(
  CBaseView,
  {
    coverImg: image('', { x: 0, y: 0, ...PITCH }),
    fogImg: image('cavern_fog', { x: 0, y: 0, w: 136, h: 132 }),
    lockImg: image('cavern_lock', { x: 0, y: 0, ...PITCH }),
  },
  PITCH,
);

/** What hides a cell: a slab, fog over it, and chains. Whatever isn't there any more leaves in its own way. */
@component('CavernGroundUnit')
export class CavernGroundUnit extends CavernGroundUnitH {
  private state: CavernCellState | undefined;

  override onInit(): void {
    this.coverImg.skin = `cavern_cover_${randomInt(1, COVERS)}`;
  }

  /** On another floor nothing leaves in its own way: all is different at once. */
  reset(): void {
    this.state = undefined;
    for (const picture of [this.coverImg, this.fogImg, this.lockImg]) restore(picture);
  }

  get isInFog(): boolean {
    return this.state === CavernCellState.LOCK || this.state === CavernCellState.FROG;
  }

  /** Fog that a censer takes is gone from here at once. */
  show(state: CavernCellState | undefined, isFogTaken: boolean): void {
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
    if (isFogTaken) this.fogImg.visible = this.isInFog;
    else hide(this.fogImg, this.isInFog, { alpha: 0, ms: UNLOCK_MS });
  }
}

interface Leave {
  alpha: number;
  scaleX?: number;
  scaleY?: number;
  ms: number;
}

function leave(picture: NXImage, { ms, ...end }: Leave): void {
  App.Tween.to(picture.node, end, ms, null, () => {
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
