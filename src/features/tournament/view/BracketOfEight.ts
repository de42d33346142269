import { Graphics } from '#engine/render/Graphics';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, repeat } from '#ui/layout/pieces';
import { type BracketPlace, type BracketSide, feederOf, placeOf, type Round, winnerOf } from '../bracket';
import { BracketSlot, HEAD_Y } from './BracketSlot';

interface Spot {
  x: number;
  y: number;
}

/** Matches of each round. */
const ROUNDS = [4, 2, 1];
/** The columns from the edge to the middle, where the two finalists and the champion stand. */
const COLUMNS = [-270, -135, 0];
/** From one player to the next in the outer columns. */
const PITCH = 198;
const CHAMPION: Spot = { x: 0, y: 1.5 * PITCH };
const HEAD_HALF = 42;
const LINE_WIDTH = 4;

/** Where each side of each match stands: the first half of a round at the left, the other at the right. */
function spotOf(round: number, match: number, side: number): Spot {
  const isRight = round === 2 ? false : match % 2 === 1;
  const x = (COLUMNS[round] ?? 0) * (isRight ? -1 : 1);
  if (round === 0) return { x, y: (match < 2 ? 1.5 : -0.5) * PITCH - side * PITCH };
  return round === 1 ? { x, y: PITCH - side * 2 * PITCH } : { x, y: 6 - side * 208 };
}

/** In the free places near the winner's. */
const REPLAYS: readonly (readonly Spot[])[] = [
  [
    { x: -135, y: 340 },
    { x: 135, y: 340 },
    { x: -135, y: -344 },
    { x: 135, y: -344 },
  ],
  [
    { x: -135, y: 0 },
    { x: 135, y: 0 },
  ],
  [{ x: 0, y: 150 }],
];

const BracketReplayH = bind(CBaseView, { replayBtn: button('战报', { w: 112, h: 72, size: 24 }) }, { w: 112, h: 72 });

/** Leads to the fights of one match. */
@component('BracketReplay')
class BracketReplay extends BracketReplayH {
  show(spot: Spot, onReplay: () => void): void {
    this.pos(spot.x, spot.y);
    this.setTap(onReplay, this.replayBtn);
  }
}

const BracketOfEightH = bind(
  CBaseView,
  {
    linesBox: box({ x: 0, y: 0 }),
    slotBox: repeat(() => BracketSlot, { x: 0, y: 0, flow: 'box' }),
    replayBox: repeat(() => BracketReplay, { x: 0, y: 0, flow: 'box' }),
  },
  { w: 680, h: 808 },
);

/** Eight players, three rounds and the one who is left. */
@component('BracketOfEight')
export class BracketOfEight extends BracketOfEightH {
  /** `rounds` in the server's order. `emptyTexts` stand in free places, one for each round and for the champion. */
  show(rounds: readonly Round[], emptyTexts: readonly string[]): void {
    const places = ROUNDS.flatMap((matches, round) =>
      Array.from({ length: 2 * matches }, (_, index) => {
        const match = index >> 1;
        const side = index & 1;
        return { place: placeOf(rounds, round, match, side), spot: spotOf(round, match, side), round };
      }),
    );
    const champion: BracketSide | undefined = winnerOf(rounds[2]?.[0]);
    const top: BracketPlace = { ...champion, isOut: false, isBye: false };
    this.slotBox.show([...places, { place: top, spot: CHAMPION, round: 3 }], (slot, { place, spot, round }) => {
      slot.pos(spot.x, spot.y);
      slot.show(place, emptyTexts[round] ?? '', place === top);
    });
    this.drawLines(rounds);
    this.showReplays(rounds);
  }

  private drawLines(rounds: readonly Round[]): void {
    const graphics = this.linesBox.getComponent(Graphics) ?? this.linesBox.addComponent(Graphics);
    graphics.clear();
    const ways = [0, 1].flatMap((round) =>
      Array.from({ length: ROUNDS[round + 1] ?? 0 }, (_, match) =>
        [0, 1].flatMap((side) => {
          const feeder = feederOf(ROUNDS[round] ?? 0, match, side);
          const found = rounds[round]?.[feeder];
          return [0, 1].map((comer) => ({
            from: spotOf(round, feeder, comer),
            to: spotOf(round + 1, match, side),
            isWon: !!found?.isOver && found.isAttackerWin === (comer === 0),
          }));
        }),
      ).flat(),
    );
    // The winners' ways lie on top.
    for (const way of ways.sort((a, b) => Number(a.isWon) - Number(b.isWon))) {
      const towards = Math.sign(way.to.x - way.from.x);
      const [fromX, toX] = [way.from.x + towards * HEAD_HALF, way.to.x - towards * HEAD_HALF];
      const [fromY, toY] = [way.from.y + HEAD_Y, way.to.y + HEAD_Y];
      const bend = (way.from.x + way.to.x) / 2;
      graphics.line([fromX, fromY, bend, fromY, bend, toY, toX, toY], LINE_WIDTH, {
        color: way.isWon ? Look.cinnabar : Look.fadedInk,
        alpha: way.isWon ? 1 : 0.35,
      });
    }
  }

  private showReplays(rounds: readonly Round[]): void {
    const seen = REPLAYS.flatMap((spots, round) =>
      spots.flatMap((spot, match) => {
        const onReplay = rounds[round]?.[match]?.onReplay;
        return onReplay ? { spot, onReplay } : [];
      }),
    );
    this.replayBox.show(seen, (item, { spot, onReplay }) => item.show(spot, onReplay));
  }
}
