import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image } from '#ui/layout/pieces';
import type { RoundActor } from '../../round/RoundActor';
import { headOf } from '../panels/headOf';

const BattlePartnerHeadItemH = bind(
  CBaseView,
  {
    groundImg: image('ui_card', { x: 0, y: 0, w: 72, h: 72, stretch: true }),
    headImg: image('', { x: 0, y: 0, w: 64, h: 64 }),
    maskImg: image('battle_mask', { x: 0, y: 0, w: 72, h: 72, stretch: true }),
    stateImg: image('', { x: 22, y: -22, w: 36, h: 36 }),
    clickBtn: box({ x: 0, y: 0, w: 72, h: 72 }),
  },
  { w: 72, h: 72 },
);

/** The head of one player of a team. A tap on a living ally shows him in the panel. */
@component('BattlePartnerHeadItem')
export class BattlePartnerHeadItem extends BattlePartnerHeadItemH {
  private actor: RoundActor | null = null;

  override onInit(): void {
    this.addClick(this.clickBtn, this.choose);
  }

  setData(actor: RoundActor | null): void {
    this.actor = actor;
    this.visible = !!actor;
    if (!actor) return;
    this.headImg.skin = headOf(actor);
    this.updateState();
  }

  updateState(): void {
    this.maskImg.visible = this.actor?.isDie ?? false;
    this.stateImg.skin = this.maskImg.visible ? 'img_zdfb_hbzt01' : 'img_zdfb_hbzt02';
  }

  private choose(): void {
    const { actor } = this;
    const fighterId = actor?.attached.info?.id;
    if (actor?.isAttacker && !actor.isDie && fighterId) actor.room.unitMgr.updatePlayer?.(fighterId);
  }
}
