import { SHBattleConfig } from '#battle/sim/data/SHBattleConfig';
import { DropWin } from '#battle/view/drops/DropWin';
import type { Point } from '#engine/scene/Node';
import { createView } from '#ui/layout/bind';
import { DarkSingleDropMgr } from '../../DarkSingleDropMgr';
import type { MapEndReply } from '../../records';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';
import type { DSBattleScene } from '../DSBattleScene';
import { DarkSingleBoxUIView } from './fieldViews';
import { playQingGone, putOnField, runTo, takeOffField } from './heroMoves';

const BOX_AHEAD = 1500;
/** The hero stops before the box, not in it. */
const ARMS_LENGTH = 120;
const LOOK = { panMs: 1500, stayMs: 2000 };
const LANDING_MS = 300;
const SPILLING_MS = 1000;

/** The box of a map: shown before the waves, and opened after them when they were beaten in time. */
export class DarkSingleBoxHandler {
  private startTime = 0;

  constructor(private readonly room: DSBattleScene) {}

  isFinish(): boolean {
    return this.room.timer.currTimer - this.startTime <= 1000 * DarkSingleBattleMgr.ins.boxSeconds;
  }

  /** The time runs when the camera is back. */
  async stepOne(): Promise<void> {
    const { room } = this;
    const hero = room.unitMgr.attackPlayer;
    if (!hero) return;
    const box = this.putAhead(hero);
    await room.lookAt(box, LOOK.panMs);
    await room.wait(LOOK.stayMs);
    await room.lookAt({ x: hero.x + room.camera.horizontalOffset, y: hero.y }, LOOK.panMs);
    box.node.destroy();
    this.startTime = room.timer.currTimer;
  }

  async stepTwo({ rewardList }: MapEndReply): Promise<void> {
    const { room } = this;
    const hero = room.unitMgr.attackPlayer;
    if (!hero) return;
    const box = this.putAhead(hero);
    const before = { x: box.x - ARMS_LENGTH, y: box.y };
    room.camera.resume();
    const leapMs = playQingGone(room, hero, before);
    await (leapMs > 0 ? room.wait(leapMs + LANDING_MS) : runTo(room, hero, before));
    hero.spine?.playStand();
    room.camera.pause();
    DarkSingleBattleMgr.ins.getRoom()?.moveMainRole(hero.x, hero.y);
    box.open();
    DropWin.drop(room, box, DarkSingleDropMgr.ins.transformItemsByServer({ rewardList }).items);
    await room.wait(SPILLING_MS);
    takeOffField(box);
  }

  private putAhead(hero: Point): DarkSingleBoxUIView {
    return putOnField(this.room, createView(DarkSingleBoxUIView), { x: hero.x + BOX_AHEAD, y: SHBattleConfig.Y });
  }
}
