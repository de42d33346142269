// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { randomInt } from '#framework/core/numbers';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { RewardModel } from '../reward/RewardModel';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';

const ICON_SIZE = 120;
const RISE = 20;
const RISE_MS = 1000;
const THROW_MS = 500;
const FADE_MS = 300;

const RewardBezierDropItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 0 }),
    amountTF: label('', { x: 36, y: 0, ...ON_PICTURE, align: 'left' }),
  },
  { w: 60, h: 60 },
);

/** One reward that jumps out of a place on the screen. Experience rises from it. */
@component('RewardBezierDropItem')
export class RewardBezierDropItem extends RewardBezierDropItemH {
  drop(record: RewardRecord, onDone?: () => void): void {
    const isExp = record.type === RewardType.EXP.name;
    const parser = RewardModel.ins.getClientParser(record, false);
    this.iconImg.skin = parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
    if (parser) App.pool.recover(parser);
    this.iconImg.scaleXY(isExp ? 0.5 : 1, isExp ? 0.5 : 1);
    this.amountTF.text = isExp ? `+${record.amount}` : '';
    this.visible = true;
    this.alpha = 1;
    if (isExp) App.Tween.to(this.node, { y: this.y + RISE, alpha: 0 }, RISE_MS, 'linearNone', onDone);
    else this.throw(onDone);
  }

  private throw(onDone?: () => void): void {
    const { x, y } = this;
    let side = randomInt(-150, 150);
    let reach = randomInt(-200, 200);
    // The curve rises and falls on the same side.
    if (side * reach < 0) {
      if (hostSources.random() < 0.5) side = -side;
      else reach = -reach;
    }
    const top = y + randomInt(300, 450);
    const way = { share: 0 };
    const update = (): void => {
      const { share: t } = way;
      const rest = 1 - t;
      this.pos(
        rest * rest * x + 2 * rest * t * (x - side) + t * t * (x - reach),
        rest * rest * y + 2 * rest * t * top + t * t * y,
      );
    };
    App.Tween.to(way, { share: 1, update }, THROW_MS, 'linearNone', () => {
      if (this.isValid) App.Tween.to(this.node, { alpha: 0 }, FADE_MS, 'linearNone', onDone);
    });
  }
}
