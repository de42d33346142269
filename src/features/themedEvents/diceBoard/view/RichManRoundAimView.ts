import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { PooledIcon } from '#model/cell/PooledIcon';
import { type Claimable, ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import type { Milestone } from '#model/claim/MilestoneMarker';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, label, scroll, view } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';
import { RichManNetCmd } from '../RichManNetCmd';
import type { RichManParser } from '../RichManParser';

export const COIN_MS = 1000;
/** So many boxes stay in sight before the first that was opened. */
const BOXES_BEFORE = 2;

const RichManRoundAimViewH = bind(
  CBaseView,
  {
    stepPlate: view(() => ScorePlate),
    panel: scroll({ horizontal: true, w: 376, h: 152, fill: false }, { boxBar: milestoneBar({ w: 376, fill: false }) }),
    bigBox: column(
      { w: 120, h: 152, gap: 4 },
      { bigRewardBox: view(() => ClaimableCell), countTF: label('', { size: TypeSize.small, color: Look.cinnabar }) },
    ),
  },
  { flow: 'row', gap: 8, w: 640, h: 152 },
);

/** All steps so far, and the boxes that they open. The last box stands apart. */
@component('RichManRoundAimView')
export class RichManRoundAimView extends RichManRoundAimViewH {
  private readonly coins = new Set<NXImage>();
  private counted = 0;

  upView(parser: RichManParser): void {
    this.dropCoins();
    const { boxes, round } = parser;
    const milestones = boxes.rows.map((row): Milestone & { prize: Claimable } => ({
      threshold: row.id,
      prize: {
        reward: row.rewards?.item1st ?? '',
        state: boxes.stateOf(row),
        onClaim: () => RichManNetCmd.ins.draw(parser),
      },
    }));
    const last = milestones.pop();
    this.visible = !!last;
    this.boxBar.show(round, milestones);
    if (last) this.bigRewardBox.setData(last.prize);
    this.countTF.text = last ? `${last.threshold}` : '';
    this.count(round);
  }

  scrollToBoxes({ boxes }: RichManParser): void {
    const states = boxes.rows.map((row) => boxes.stateOf(row));
    const firstOpened = states.indexOf(ClaimState.CLAIMED);
    const place = firstOpened < 0 ? states.lastIndexOf(ClaimState.CLAIMABLE) : firstOpened - BOXES_BEFORE;
    const marker = this.boxBar.markerAt(place);
    if (place > 0 && marker) this.panel.centreOn(marker);
    else this.panel.scrollToLeft();
  }

  /** For each step of a throw a coin flies from the figure to the number, and raises it. */
  flyCoin(figure: Node): void {
    const coin = PooledIcon.Get('img_zjzty_jinbi');
    this.coins.add(coin);
    coin.scaleXY(0.45, 0.45);
    this.addChildLast(coin);
    const from = this.node.worldToLocal(figure.localToWorld({ x: 0, y: 60 }));
    coin.pos(from.x, from.y);
    const { x, y } = this.stepPlate;
    App.Tween.to(coin.node, { x, y }, COIN_MS, 'strongInOut', () => {
      this.drop(coin);
      this.count(this.counted + 1);
    });
  }

  dropCoins(): void {
    for (const coin of this.coins) this.drop(coin);
  }

  private drop(coin: NXImage): void {
    App.Tween.clearAll(coin.node);
    this.coins.delete(coin);
    coin.release();
  }

  private count(steps: number): void {
    this.counted = steps;
    this.stepPlate.show(steps, '步数');
    this.boxBar.fillTo(steps);
  }
}
