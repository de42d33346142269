import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine, view } from '#ui/layout/pieces';
import { ChargeCardType } from '../ChargeCardType';
import { MonthlyCardModule } from '../MonthlyCardModule';
import type { Card } from '../records';
import { CardFace } from './CardFace';

const SKELETONS: Readonly<Record<string, string>> = {
  [ChargeCardType.ADVERTISMENT_CARD]: 'yuka',
  [ChargeCardType.SUPER_CARD]: 'zunka',
};

const MonthlyCardItemH = bind(
  CBaseView,
  {
    faceView: view(() => CardFace, { h: 184 }),
    cardSpine: spine('', { x: 0, y: 0, play: 'loop2', loop: true }),
    iconSpine: spine('', { x: 188, y: 0, scale: 0.5, play: 'loop1', loop: true }),
  },
  { w: 560, h: 184 },
);

/** One card in the list, and whether it runs. */
@component('MonthlyCardItem')
export class MonthlyCardItem extends MonthlyCardItemH {
  setData(card: Card): void {
    this.faceView.show(card, card.entranceSkin);
    if (MonthlyCardModule.ins.isActive(card.id)) this.faceView.setTag('已激活', '#7CFF76');
    else this.faceView.setTag('未激活', '#FF5959');
    for (const light of [this.cardSpine, this.iconSpine]) void light.initByUrl(SKELETONS[card.id] ?? 'yueka');
  }
}
