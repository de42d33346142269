import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { ImmortalVoData } from '../ImmortalVoData';
import { ImmortalHead } from './ImmortalHead';

const ImmortalDeployItemH = bind(ImmortalHead, {
  emptyImg: image('img_common_pzk00', { x: 0, y: 0, w: 108, h: 108 }),
  stateImg: image('', { x: 0, y: 0, w: 56, h: 56 }),
});

/** A battle slot: taken, free or still closed. */
@component('ImmortalDeployItem')
export class ImmortalDeployItem extends ImmortalDeployItemH {
  setData(conditionId: string, immortal: ImmortalVoData | undefined, isSelected: boolean): void {
    this.showHead(immortal, isSelected);
    this.emptyImg.visible = this.stateImg.visible = !immortal;
    this.stateImg.skin = ConditionMgr.checkCondition(conditionId) ? 'img_common_tzs_jia' : 'img_common_js01';
  }
}
