import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, spine } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import type { SlotRow } from '../../model/rows/rowTypes';
import { MartialArtsDeployMgr } from '../MartialArtsDeployMgr';
import type { SlotLineup } from '../SlotLineup';

const GLOW = 'zhenfa_zbk';
const LOCKED_COLOR = '#c97f72';
const DISC = { x: 0, y: 12, w: 116, h: 116 };

const MartialArtsDeployItemH = bind(
  CBaseView,
  {
    downSpine: spine(GLOW, { x: 0, y: DISC.y, visible: false }),
    qualityImg: image('', DISC),
    iconImg: image('', DISC),
    stateImg: image('', { ...DISC, w: 48, h: 48 }),
    upSpine: spine(GLOW, { x: 0, y: DISC.y, visible: false }),
    posImg: image('', { x: -42, y: 54, w: 38, h: 38 }),
    nameTF: label('', { x: 0, y: -60, size: TypeSize.small, stroke: Look.ink }),
  },
  { w: 120, h: 148 },
);

/** One slot of the lineup. */
@component('MartialArtsDeployItem')
export class MartialArtsDeployItem extends MartialArtsDeployItemH {
  declare dataSource: SlotRow;
  lineup: SlotLineup = MartialArtsDeployMgr.ins;
  /** The glows that still play their entrance. */
  private readonly entering = new Set<SpineComponent>();

  override onHide(): void {
    this.entering.clear();
  }

  setData(row: SlotRow): void {
    const card = this.lineup.cardIn(row);
    if (!card) {
      this.setEmpty(row);
      return;
    }
    this.draw(row, card.baseLo.name, Look.paper);
    this.qualityImg.skin = card.qualityLo?.circleIcon ?? '';
    this.iconImg.skin = card.squareKapaiIcon();
    this.stateImg.skin = '';
    if (this.entering.size > 0) return;
    loopClip(this.downSpine, GLOW, 'loop_down');
    loopClip(this.upSpine, GLOW, 'loop_up');
  }

  /** Shows the slot without a card, also while its card is being dragged. */
  setEmpty(row: SlotRow): void {
    const isOpen = this.lineup.isUnlock(row.id);
    this.draw(row, isOpen ? '虚位以待' : '未解锁', isOpen ? Look.deepPaper : LOCKED_COLOR);
    this.qualityImg.skin = 'img_common_ypzk00';
    this.iconImg.skin = '';
    this.stateImg.skin = isOpen ? 'img_common_jh02' : 'img_common_js01';
    this.entering.clear();
    for (const glow of [this.downSpine, this.upSpine]) loopClip(glow, '', '');
  }

  /** Plays the entrance of a card that has just come. */
  playDeployAni(): void {
    this.enter(this.downSpine, 'enter_down', 'loop_down');
    this.enter(this.upSpine, 'enter1_up', 'loop_up');
  }

  private enter(glow: SpineComponent, clip: string, loop: string): void {
    this.entering.add(glow);
    glow.visible = true;
    glow.playAni(clip);
    this.timer.once(glow.getAnimTime(clip), this, () => {
      if (this.entering.delete(glow)) loopClip(glow, GLOW, loop);
    });
  }

  private draw(row: SlotRow, name: string, color: string): void {
    this.dataSource = row;
    this.posImg.skin = MartialArtsDeployMgr.deployPosShuzhiIcon(row);
    this.nameTF.text = name;
    this.nameTF.fontColor = color;
  }
}
