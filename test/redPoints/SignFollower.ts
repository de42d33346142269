import { InstallationUIMgr } from '#features/homestead/map/InstallationUIMgr';
import { game } from '../driver/GameDriver';
import type { DotFollower } from './DotFollower';

const HOME = ['MainScene', 'MainBottomAreaScene', 'TopClickScene', 'InstallationMainScene'];
/** What a player does in the windows behind the signs, without waiting for workers. */
const DEEDS = ['InstallationUnlockWin/动工', 'upgradView/立即完成'];
const MOST_CARDS = 12;
/** A house has been unveiled by then. */
const AFTER_DEED_MS = 2500;

/** Goes from sign to sign over the homestead's map and does what each of them asks for. */
export class SignFollower {
  readonly trail: string[] = [];
  /** The signs that have been tapped since the last deed. */
  private readonly tried = new Set<string>();

  constructor(private readonly player: DotFollower) {}

  /** False when no sign is left that leads to anything. */
  async next(): Promise<boolean> {
    const map = InstallationUIMgr.ins.getMapView();
    const isNew = ({ name }: { name: string }) => !this.tried.has(name);
    const house = map.mapBtns.find(
      ({ node, stateItem }) => stateItem.signBox.visible && stateItem.marker.visible && isNew(node),
    );
    if (!house?.slot) return false;
    const { name } = house.node;
    const deeds = this.deeds;
    this.tried.add(name);
    map.locate(house.slot);
    game.frames(3);
    game.tap(`${name.replace('house', 'sign')}/marker`);
    await this.player.settle(400);
    await this.doDeed();
    await this.player.closeAllBut(HOME);
    const isDone = this.deeds > deeds;
    this.trail.push(`${name} ${house.slot.level}${isDone ? ' ✓' : ''}`);
    if (isDone) {
      this.tried.clear();
      await this.player.settle(AFTER_DEED_MS);
    }
    return true;
  }

  private get deeds(): number {
    return this.player.wire.sent.length;
  }

  private async doDeed(): Promise<void> {
    const deed = DEEDS.find((path) => game.sees(path));
    if (deed) game.tap(deed);
    const deeds = this.deeds;
    for (let card = 1; card <= MOST_CARDS && deeds === this.deeds; card++) {
      const path = `settledView/InstallationSettledSelectItem#${card}`;
      if (game.sees(path) && !game.sees(`${path}/selectImg`) && !game.sees(`${path}/coverImg`)) game.tap(path);
    }
    await this.player.settle(600);
  }
}
