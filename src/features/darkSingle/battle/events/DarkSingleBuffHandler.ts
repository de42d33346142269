import { App } from '#framework/App';
import { DarkSingleBuffConfigLO } from '#tables/darkSingle/DarkSingleBuffConfigLO';
import { createView } from '#ui/layout/bind';
import type { MapEndReply } from '../../records';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';
import type { DSBattleScene } from '../DSBattleScene';
import { DarkSingleBuffUIView } from './fieldViews';
import { putOnField, runTo, takeOffField } from './heroMoves';

const STAND = { ahead: 150, above: 100 };
/** The hero stops beside the stand, which he would hide. */
const ARMS_LENGTH = 96;

/** The blessing at the end of a map: the hero goes to it, and keeps it for the attempt. */
export class DarkSingleBuffHandler {
  constructor(private readonly room: DSBattleScene) {}

  async run({ buffId = 0 }: MapEndReply): Promise<void> {
    const { room } = this;
    const hero = room.unitMgr.attackPlayer;
    if (!hero) {
      App.log.error('找不到玩家');
      return;
    }
    const place = { x: hero.x + STAND.ahead, y: hero.y + STAND.above };
    const view = putOnField(room, createView(DarkSingleBuffUIView), place);
    view.setData(buffId);
    await runTo(room, hero, { x: place.x - ARMS_LENGTH, y: place.y });
    await room.wait(view.playBuffBuildAnimation());
    const scene = DarkSingleBattleMgr.ins.getRoom();
    const buff = DarkSingleBuffConfigLO.get(buffId);
    if (buff) scene?.castBuffToMainRole(buff.effect);
    else App.tips.toast(`找不到buff配置:${buffId}`);
    takeOffField(view);
  }
}
