import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { GOOD_AND_EVIL } from '../../looks';
import type { LotteryGrandParser } from '../LotteryGrandParser';
import { LotteryGrandToFaceWin } from './LotteryGrandToFaceWin';

/** The greeting of the hunt for the martial arts of good and evil. */
@component('MartialArtsGoodOrEvilToFaceWin')
export class MartialArtsGoodOrEvilToFaceWin extends LotteryGrandToFaceWin {
  protected override readonly look = GOOD_AND_EVIL;

  protected override enter({ clientType }: LotteryGrandParser): void {
    MainUIMgr.ins.openFun(clientType);
  }
}
