import { component } from '#engine/scene/ClassRegistry';
import { GOOD_AND_EVIL } from '../../looks';
import { LotteryGrandToFaceWin } from './LotteryGrandToFaceWin';

/** The greeting of the hunt for the martial arts of good and evil. */
@component('MartialArtsGoodOrEvilToFaceWin')
export class MartialArtsGoodOrEvilToFaceWin extends LotteryGrandToFaceWin {
  protected override readonly look = GOOD_AND_EVIL;
}
