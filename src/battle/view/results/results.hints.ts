import { duel } from '#test/battle/duel';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
import { unpackReport } from '../room/BattleReport';
import { CommonResultConfig } from './CommonResultConfig';
import { BattleDamageWin } from './statistics/BattleDamageWin';
import { BattleFailScene } from './view/BattleFailScene';
import { BattleSpineResultWin } from './view/BattleSpineResultWin';

function result(battleResult: 'ATTACK' | 'DEFEND'): CommonResultConfig {
  const config = new CommonResultConfig();
  config.init(unpackReport({ battleInitInfo: duel('TOWER'), battleResult }), { rews: [] });
  return config;
}

export const hints: Hints = {
  windows: {
    BattleDamageWin: journey('main', () =>
      BattleDamageWin.openUI(unpackReport({ ...SHBattleRoomMgr.ins.quickBattle(duel()), battleInitInfo: duel() })),
    ),
    BattleFailScene: journey('main', () => BattleFailScene.openUI(result('DEFEND'))),
    BattleSpineResultWin: journey('main', () => BattleSpineResultWin.openUI(result('ATTACK'))),
  },
};
