import { clamp } from '#framework/core/numbers';
import { DarkSingleCurveLine } from './DarkSingleCurveLine';

export const VIEW_HEIGHT = 640;
export const CARD = { w: 344, h: 200 };
const SPACING = 50;
/** Where the chosen card stands. */
const FOCUS_Y = -VIEW_HEIGHT / 2 + CARD.h / 2 - SPACING;

/** Where the cards of a ladder stand at each offset: the nearer, the more room they take. Places count from the top. */
export class StageColumn {
  readonly lowest: number;
  readonly highest: number;
  private readonly height: number = 0;

  constructor(private readonly count: number) {
    for (let i = 0; i < count; i++) this.height += heightAt(this.height + CARD.h) + SPACING;
    this.lowest = -(this.height + VIEW_HEIGHT + CARD.h) / 2 + SPACING;
    this.highest = (this.height - VIEW_HEIGHT - CARD.h) / 2;
  }

  clamp(offset: number): number {
    return clamp(offset, this.lowest, this.highest);
  }

  /** The height of each card in the view. */
  placesAt(offset: number): number[] {
    let y = Math.floor(this.height / 2) + offset;
    return Array.from({ length: this.count }, () => {
      const height = heightAt(y + CARD.h);
      const place = y + height;
      y -= height + SPACING;
      return place;
    });
  }

  /** The offset that brings a card to the front. The cards move as they shrink, so it is found by halving. */
  offsetOf(place: number): number {
    let [low, high] = [this.clamp(this.lowest), this.highest];
    while (high - low > 0.5) {
      const middle = (low + high) / 2;
      if ((this.placesAt(middle)[place] ?? FOCUS_Y) < FOCUS_Y) low = middle;
      else high = middle;
    }
    return high;
  }
}

function heightAt(y: number): number {
  return CARD.h * DarkSingleCurveLine.at(y).scale;
}
