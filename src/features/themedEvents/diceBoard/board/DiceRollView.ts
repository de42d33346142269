import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { box, repeat, spine } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';

/** A die that can't be shown keeps nobody waiting for longer. */
const LONGEST_MS = 4000;
const DICE_A_ROW = 4;
const PITCH = 136;

const RollingDieH = bind(CBaseView, { dieSpine: spine('', { x: 0, y: 0 }) });

@component('RollingDie')
class RollingDie extends RollingDieH {}

const DiceRollViewH = bind(
  CBaseView,
  { shadeBox: box({ sidedAlign: 0 }), diceBox: repeat(() => RollingDie, { flow: 'box', x: 0, y: 0 }) },
  { w: 640, h: 560 },
);

/** Throws the dice over the board, and takes them away again. */
@component('DiceRollView')
export class DiceRollView extends DiceRollViewH {
  /** Counts the rolls: one that was cut short has no effect on the next. */
  private turn = 0;

  override onInit(): void {
    darken(this.shadeBox, 0.45);
  }

  async roll(points: readonly number[]): Promise<void> {
    const turn = ++this.turn;
    this.visible = true;
    const rows = Math.ceil(points.length / DICE_A_ROW);
    this.diceBox.show(points, (die, _points, index) => {
      const row = Math.floor(index / DICE_A_ROW);
      const inRow = Math.min(DICE_A_ROW, points.length - row * DICE_A_ROW);
      die.node.pos(((index % DICE_A_ROW) - (inRow - 1) / 2) * PITCH, ((rows - 1) / 2 - row) * PITCH);
      die.node.scaleXY(points.length === 1 ? 1.6 : 1, points.length === 1 ? 1.6 : 1);
    });
    await this.play(points.map((each) => `${each}`));
    if (turn !== this.turn) return;
    await this.play(points.map((each) => `${each}_xiaoshi`));
    if (turn === this.turn) this.end();
  }

  end(): void {
    this.turn++;
    this.timer.clearAll(this);
    this.visible = false;
  }

  private play(clips: readonly string[]): Promise<unknown> {
    const { items } = this.diceBox;
    const all = clips.map(
      (clip, i) =>
        new Promise<void>((resolve) => {
          const die = items[i];
          if (die) void playOnce(die.dieSpine, 'shaizi_10', clip, resolve);
          else resolve();
        }),
    );
    const tooLate = new Promise<void>((resolve) => this.timer.once(LONGEST_MS, this, resolve));
    return Promise.race([Promise.all(all), tooLate]);
  }
}
