// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, editBox, label } from '#ui/layout/pieces';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { CardQuestionWin, questionHead } from './CardQuestionWin';

const CONSENT = '我同意';
const PROMPT = `请输入"${CONSENT}"`;

const MartialArtsTypedConfirmWinH = bind(CardQuestionWin, {
  ...questionHead(),
  descTF: label('', { color: Look.cinnabar }),
  tipTF: editBox(PROMPT, { w: 400 }),
  sureBtn: button('确定', { main: true }),
});

/** Acts only once the player has typed their consent. */
@component('MartialArtsTypedConfirmWin')
export class MartialArtsTypedConfirmWin extends MartialArtsTypedConfirmWinH {
  override onHide(): void {
    this.tipTF.text = '';
  }

  protected override draw(card: MartialArtsVoData | undefined): void {
    super.draw(card);
    this.descTF.text = `当前功法为${card?.qualityLo?.name ?? ''}`;
  }

  protected override confirm(): void {
    if (this.tipTF.text !== CONSENT) {
      App.tips.toast(PROMPT);
      return;
    }
    this.closeSelf();
    this.act?.();
  }
}
