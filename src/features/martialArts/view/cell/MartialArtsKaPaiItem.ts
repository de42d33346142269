import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, label } from '#ui/layout/pieces';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { drawFace, lookOfCard } from './cardFace';
import { cardSheet, drawSheet, SHEET_SIZE, STAGE_GOLD, stretchSheet } from './cardSheet';

const MartialArtsKaPaiItemH = bind(
  CBaseView,
  {
    ...cardSheet(),
    togetherBox: box(
      { x: 0, y: 0 },
      {
        togetherTitleTF: label('同修', { x: 148, y: 72, color: STAGE_GOLD, align: 'left' }),
        togetherLevelTF: label('', { x: 204, y: 72, color: STAGE_GOLD, align: 'left' }),
      },
    ),
  },
  SHEET_SIZE,
);

/** An owned card, large, with its numbers. */
@component('MartialArtsKaPaiItem')
export class MartialArtsKaPaiItem extends MartialArtsKaPaiItemH {
  private card: MartialArtsVoData | undefined;

  /** With a skin's id it tries that skin on. */
  setData(card: MartialArtsVoData | undefined, skinId?: number, checkCondition = true): void {
    if (!card || card.isRecover()) return;
    this.card = card;
    drawFace(this, lookOfCard(card, skinId, checkCondition));
    drawSheet(this, card);
    this.togetherTitleTF.visible = card.canTogetherLevel;
    this.togetherLevelTF.text = card.canTogetherLevel ? `${card.togetherLevel}` : '';
    this.updateFight();
  }

  stretch(height: number): void {
    this.h = height;
    stretchSheet(this, height);
    this.togetherBox.x = this.valuesBox.x;
  }

  updateFight(): void {
    if (this.card && !this.card.isRecover()) this.fightTF.text = StringUtil.num2Wan(this.card.fight);
  }
}
