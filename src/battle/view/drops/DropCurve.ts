import { Component } from '#engine/scene/Component';
import type { EaseName } from '#framework/core/Ease';
import { hostSources } from '#framework/core/hostSources';
import { randomInt } from '#framework/core/numbers';
import { STween } from '#framework/core/STween';
import { BattleMath } from '../base/BattleMath';

const THROW_MS = 500;
const BOUNCE_HEIGHT = 50;

/** Throws its node in an arc to one side. It lands at its starting height and bounces once. */
export class DropCurve extends Component {
  async drop(): Promise<void> {
    this.visible = true;
    await this.throw();
    await this.bounce();
  }

  private throw(): Promise<void> {
    const { x, y } = this;
    let lean = randomInt(-150, 150);
    let reach = randomInt(-200, 200);
    // Both values need the same sign, or the arc would turn back.
    if (lean * reach < 0) {
      if (hostSources.random() < 0.5) lean = -lean;
      else reach = -reach;
    }
    const height = randomInt(300, 450);
    const way = { share: 0 };
    const update = () =>
      this.pos(BattleMath.bezier(x, x - lean, x - reach, way.share), BattleMath.bezier(y, y + height, y, way.share));
    return new Promise((resolve) => STween.to(way, { share: 1, update }, THROW_MS, 'quadOut', resolve));
  }

  private async bounce(): Promise<void> {
    const { x, y } = this;
    await this.move(x, y + BOUNCE_HEIGHT, 100, 'sineOut');
    await this.move(x + hostSources.random() * 20 - 10, y, 200, 'sineIn');
  }

  private move(x: number, y: number, ms: number, ease: EaseName): Promise<void> {
    return new Promise((resolve) => STween.to(this.node, { x, y }, ms, ease, resolve));
  }
}
