import { SHBattleConfig } from '#battle/sim/data/SHBattleConfig';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { App } from '#framework/App';
import { DarkSingleMapConfigLO } from '#tables/darkSingle/DarkSingleMapConfigLO';
import { createView } from '#ui/layout/bind';
import { DarkSingleNetCmd } from '../../DarkSingleNetCmd';
import type { MapEndReply } from '../../records';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';
import { type DSBattleScene, INK } from '../DSBattleScene';
import { DarkSingleDoorView } from './fieldViews';
import { playQingGone, putOnField, runTo } from './heroMoves';

const DOORS_Y = -200;
const CENTERING_MS = 500;
/** From the hero: the upper door, then the lower one. */
const DOOR = { ahead: 230, above: [128, -137] };
/** How far he runs to leave the screen, and how far beyond the door he leaps. */
const WAY_OUT = { run: 360 + 224.559, leap: 1000 };

/** Two doors, of which the player chooses one. It ends behind the ink, with the next map set. */
export class DarkSingleDoorHandler {
  constructor(private readonly room: DSBattleScene) {}

  async run({ randomMaps = [] }: MapEndReply): Promise<void> {
    const { room } = this;
    const hero = room.unitMgr.attackPlayer;
    if (!hero) {
      App.log.error('找不到玩家');
      return;
    }
    await room.lookAt(hero, CENTERING_MS);
    hero.spine?.playStand();
    const { x, y } = hero;
    const view = putOnField(room, createView(DarkSingleDoorView), { x, y: DOORS_Y });
    view.show(randomMaps);
    const index = await this.choose(randomMaps);
    DarkSingleBattleMgr.ins.mapLO = DarkSingleMapConfigLO.get(randomMaps[index] ?? 0);
    await this.leave(hero, SHBattleConfig.Y + (DOOR.above[index] ?? 0));
    hero.mover?.setPos(x, y);
    hero.spine?.playStand();
    view.node.destroy();
  }

  /** The doors can be tapped again when the server has not agreed. */
  private async choose(mapIds: readonly number[]): Promise<number> {
    const { room } = this;
    for (;;) {
      const index = await room.during(room.hud.waitForDoor());
      if (mapIds[index] === undefined) App.tips.toast('不可选择');
      else if (await room.answerOf(DarkSingleNetCmd.ins.choiceMap(index))) return index;
    }
  }

  private async leave(hero: RoundActor, y: number): Promise<void> {
    const { room } = this;
    const leapMs = playQingGone(room, hero, { x: hero.x + DOOR.ahead + WAY_OUT.leap, y });
    await (leapMs > 0 ? room.wait(leapMs / 2) : runTo(room, hero, { x: hero.x + WAY_OUT.run, y }));
    room.setCut(true);
    await room.wait(Math.max(INK.comesMs, leapMs - INK.comesMs));
  }
}
