import type { Button } from '#engine/controls/Button';
import { Graphics } from '#engine/render/Graphics';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, label, repeat, view } from '#ui/layout/pieces';
import { type BracketMatch, inDrawnOrder, placeOf, type Round, winnerOf } from '../bracket';
import { BracketCard, CARD_HEIGHT, CARD_WIDTH } from './BracketCard';
import { BracketSlot, HEAD_Y, slotHeight } from './BracketSlot';
import { BracketTop, TOP_HEIGHT } from './BracketTop';
import { HEAD_SIZE } from './showPlace';

interface Spot {
  x: number;
  y: number;
}

/** Where a match stands: between its two players, with the winner's way from there. */
interface MatchSpot extends Spot {
  round: number;
  match: number;
  /** The distance from the middle to each player, and to the player's edge, where the line begins. */
  reach: number;
  edge: number;
  /** Corners of the way to the next round. */
  way: readonly Spot[];
}

const WIDTH = 648;
const HEIGHT = 808;
/** The rows between the places of the first round: second round, champion, last match, second round. */
const ROWS = [CARD_HEIGHT, TOP_HEIGHT, CARD_HEIGHT, CARD_HEIGHT];
/** On a tall screen the rows stand further apart, but still belong together. */
const GAP_MAX = 56;
const PAIR_X = WIDTH / 4;
const SLOT_REACH = PAIR_X / 2;
const CARD_REACH = (WIDTH - CARD_WIDTH) / 2;
const BESIDE_X = 240;
const REPLAY = { w: 80, h: 72, size: TypeSize.small };
const SEAL_RADIUS = 20;
const LINE = { width: 4, color: '#b9a88a' };
const WON = { width: 6, color: Look.cinnabar };

/** Both players are known, and have yet to fight. */
const isAhead = ({ isOver, sides }: BracketMatch) => !isOver && sides.every(({ player }) => player);

const BracketJointH = bind(
  CBaseView,
  {
    againstTF: label('对', { x: 0, y: 0, size: TypeSize.small, color: Look.cinnabar }),
    replayBtn: button('战报', { ...REPLAY, x: 0, y: 0 }),
  },
  { w: REPLAY.w, h: REPLAY.h },
);

/** Stands between two players: shows that they meet, and later the way to their fights. */
@component('BracketJoint')
class BracketJoint extends BracketJointH {
  show({ onReplay }: BracketMatch): void {
    this.replayBtn.visible = !!onReplay;
    this.againstTF.visible = !onReplay;
    this.setTap(onReplay, this.replayBtn);
  }
}

const BracketOfEightH = bind(
  CBaseView,
  {
    linesBox: box({ x: 0, y: 0 }),
    slotBox: repeat(() => BracketSlot, { x: 0, y: 0, flow: 'box' }),
    cardBox: repeat(() => BracketCard, { x: 0, y: 0, flow: 'box' }),
    champion: view(() => BracketTop, { x: 0, y: 0 }),
    besideBox: box({ x: 0, y: 0 }),
    jointBox: repeat(() => BracketJoint, { x: 0, y: 0, flow: 'box' }),
  },
  { w: WIDTH, h: HEIGHT },
);

/** A bracket of eight players and three rounds: from above and from below they meet in the middle. */
@component('BracketOfEight')
export class BracketOfEight extends BracketOfEightH {
  private rounds: readonly Round[] = [];
  private emptyTexts: readonly string[] = [];

  override onInit(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.draw);
  }

  /** `rounds` in the server's order. `emptyTexts` stand in free places, one for each round and for the champion. */
  show(rounds: readonly Round[], emptyTexts: readonly string[]): void {
    this.rounds = inDrawnOrder(rounds);
    this.emptyTexts = emptyTexts;
    this.draw();
  }

  /** Keeps a button beside the champion. */
  addBeside(button: Button): void {
    this.besideBox.addChildLast(button);
    button.pos(BESIDE_X, 0);
  }

  private draw(): void {
    const { rounds, emptyTexts } = this;
    const { championY, spots } = this.measure();
    const places = spots.flatMap(({ x, y, round, match, reach }) =>
      [0, 1].map((side) => ({
        place: placeOf(rounds, round, match, side),
        x: x + (side ? reach : -reach),
        y: round ? y : y - HEAD_Y,
        text: emptyTexts[round] ?? '',
        isFirst: round === 0,
      })),
    );
    const fill = (item: BracketSlot | BracketCard, { place, x, y, text }: (typeof places)[number]) => {
      item.pos(x, y);
      item.show(place, text);
    };
    this.slotBox.show(
      places.filter(({ isFirst }) => isFirst),
      fill,
    );
    this.cardBox.show(
      places.filter(({ isFirst }) => !isFirst),
      fill,
    );
    this.champion.pos(0, championY);
    this.besideBox.pos(0, championY);
    this.champion.show({ ...winnerOf(rounds[2]?.[0]), isOut: false, isBye: false }, emptyTexts[3] ?? '');
    this.drawLines(rounds, spots);
    const met = spots.flatMap((spot) => {
      const found = rounds[spot.round]?.[spot.match];
      return found && (found.onReplay || isAhead(found)) ? [{ spot, found }] : [];
    });
    this.jointBox.show(met, (joint, { spot, found }) => {
      joint.pos(spot.x, spot.y);
      joint.show(found);
    });
  }

  /** Of n matches the i-th meets the one n/2 after: the even ones of the first round stand above. */
  private measure(): { championY: number; spots: MatchSpot[] } {
    const sides = this.rounds[0]?.flatMap((match) => match?.sides ?? []) ?? [];
    const slot = slotHeight(Math.max(0, ...sides.map(({ notes = [] }) => notes.length)));
    const rows = [slot, ...ROWS, slot];
    const height = rows.reduce((sum, each) => sum + each, 0);
    const gap = Math.min(GAP_MAX, (this.h - height) / (rows.length - 1));
    let top = (height + gap * (rows.length - 1)) / 2;
    const [first, second, championY, last, lowerSecond, lowerFirst] = rows.map((row) => {
      const middle = top - row / 2;
      top -= row + gap;
      return middle;
    }) as [number, number, number, number, number, number];
    const half = CARD_HEIGHT / 2;
    const slots = { reach: SLOT_REACH, edge: HEAD_SIZE / 2 };
    const cards = { reach: CARD_REACH, edge: CARD_WIDTH / 2 };
    const firstMatch = (match: number): MatchSpot => {
      const isAbove = match % 2 === 0;
      const x = match < 2 ? -PAIR_X : PAIR_X;
      const y = (isAbove ? first : lowerFirst) + (slot - HEAD_SIZE) / 2;
      return { round: 0, match, x, y, ...slots, way: [{ x, y: isAbove ? second + half : lowerSecond - half }] };
    };
    const secondMatch = (match: number): MatchSpot => {
      const y = match ? lowerSecond : second;
      const bend = match ? lowerSecond + half + gap / 2 : second - half - gap / 2;
      const x = match ? CARD_REACH : -CARD_REACH;
      const end = match ? last - half : last + half;
      return {
        round: 1,
        match,
        x: 0,
        y,
        ...cards,
        way: [
          { x: 0, y: bend },
          { x, y: bend },
          { x, y: end },
        ],
      };
    };
    const lastMatch = { round: 2, match: 0, x: 0, y: last, ...cards, way: [{ x: 0, y: championY - TOP_HEIGHT / 2 }] };
    return { championY, spots: [...[0, 1, 2, 3].map(firstMatch), secondMatch(0), secondMatch(1), lastMatch] };
  }

  private drawLines(rounds: readonly Round[], spots: readonly MatchSpot[]): void {
    const graphics = this.linesBox.getComponent(Graphics) ?? this.linesBox.addComponent(Graphics);
    graphics.clear();
    const ways = spots.flatMap(({ round, match, x, y, reach, edge, way }) => {
      const isOver = !!rounds[round]?.[match]?.isOver;
      return [0, 1].map((side) => ({
        corners: [{ x: x + (side ? reach - edge : edge - reach), y }, { x, y }, ...way],
        isWon: isOver && !placeOf(rounds, round, match, side).isOut,
      }));
    });
    // The winners' ways lie on top.
    for (const { corners, isWon } of ways.sort((a, b) => Number(a.isWon) - Number(b.isWon))) {
      const { width, color } = isWon ? WON : LINE;
      for (const [index, to] of corners.slice(1).entries()) {
        const from = corners[index] as Spot;
        // Each stretch fills its corners.
        const [left, bottom] = [Math.min(from.x, to.x) - width / 2, Math.min(from.y, to.y) - width / 2];
        const [w, h] = [Math.abs(from.x - to.x) + width, Math.abs(from.y - to.y) + width];
        graphics.rect(left, bottom, w, h, { color });
      }
    }
    for (const { round, match, x, y } of spots) {
      const found = rounds[round]?.[match];
      if (!found || !isAhead(found)) continue;
      graphics.circle(x, y, SEAL_RADIUS, { color: Look.cinnabar }).circle(x, y, SEAL_RADIUS - 2, { color: Look.paper });
    }
  }
}
