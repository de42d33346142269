// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { button } from '#ui/layout/pieces';
import { CardQuestionWin, questionHead } from './CardQuestionWin';

const MartialArtsCardConfirmWinH = bind(CardQuestionWin, {
  ...questionHead(),
  sureBtn: button('确定', { main: true }),
});

/** Asks for one tap. */
@component('MartialArtsCardConfirmWin')
export class MartialArtsCardConfirmWin extends MartialArtsCardConfirmWinH {}
