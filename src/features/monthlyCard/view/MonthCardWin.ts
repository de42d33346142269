import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import { MonthCardsView } from './MonthCardsView';

const MonthCardWinH = bind(CBaseWin, { titleTF: title('月卡'), cardsView: view(() => MonthCardsView) });

/** The monthly cards in a window of their own. */
@component('MonthCardWin')
export class MonthCardWin extends MonthCardWinH {}
