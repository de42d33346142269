import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { serverName } from '#model/player/serverName';
import { bind } from '#ui/layout/bind';
import { button, redDot } from '#ui/layout/pieces';
import type { RankedPlayer } from '../records';
import { PodiumFigure } from './PodiumFigure';

export interface WorshippedPlayer {
  /** None while the place is free. */
  player: RankedPlayer | null | undefined;
  /** How often everybody has worshipped them. */
  count: number;
  canWorship: boolean;
  onWorship(): void;
}

/** The button stands under the steps. The first step is higher by 32, and so its whole place stands higher. */
const BUTTON_Y = -180;
const HIGHER_STEP = 32;

const WorshipPlaceH = bind(
  PodiumFigure,
  { worshipBtn: button('膜拜', { x: 0, y: BUTTON_Y, w: 168, h: 72 }, { redImg: redDot({ wright: -4, wtop: -8 }) }) },
  { w: 176, h: 424 },
);

/** A step of a podium whose player is worshipped: a button with the count of all who have done so. */
@component('WorshipPlace')
export class WorshipPlace extends WorshipPlaceH {
  override setRank(place: number): void {
    super.setRank(place);
    this.worshipBtn.y = place === 1 ? BUTTON_Y - HIGHER_STEP : BUTTON_Y;
  }

  setData({ player, count, canWorship, onWorship }: WorshippedPlayer): void {
    this.showPlayer(player, serverName(player?.id));
    this.setTap(() => canWorship && onWorship(), this.worshipBtn);
    this.worshipBtn.visible = !!player;
    this.worshipBtn.gray = !canWorship;
    this.worshipBtn.text = `膜拜 ${StringUtil.num2Wan(count)}`;
    this.redImg.visible = canWorship;
  }
}
