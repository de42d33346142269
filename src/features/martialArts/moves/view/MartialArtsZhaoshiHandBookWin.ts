import { component } from '#engine/scene/ClassRegistry';
import type { MartialArtsZhaoshiVoData } from '../MartialArtsZhaoshiVoData';
import { MartialArtsZhaoshiWin } from './MartialArtsZhaoshiWin';

/** An owned move as the handbook shows it: with the card that wears it. */
@component('MartialArtsZhaoshiHandBookWin')
export class MartialArtsZhaoshiHandBookWin extends MartialArtsZhaoshiWin {
  protected override draw(move: MartialArtsZhaoshiVoData): void {
    super.draw(move);
    const wearer = move.martialArtsVo();
    this.martialArtsItem.visible = !!wearer;
    this.martialArtsItem.setData(wearer);
    this.noWearTF.visible = !wearer;
  }
}
