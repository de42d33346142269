import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { POP_VIEWS } from '#battle/view/pops/UnitPopComp';
import { EquipAutoOperateMgr } from '#features/equip/EquipAutoOperateMgr';
import { EquipWearReplaceScene } from '#features/equip/view/EquipWearReplaceScene';
import { PowerSavingMgr } from '#features/powerSaving/PowerSavingMgr';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { PopMsg } from '#ui/toast/PopMsg';
import { leftAfterFighting } from '../../battle/leftAfterFighting';
import { figureOnce, shared } from '../figure';
import { heapKb } from '../heapKb';
import { countAll, growth } from './census';
import { enterAsHoarder } from './enterAsHoarder';

/** By then every effect has been seen. */
const WARM_UP_MINUTES = 10;

const hour = shared(async () => {
  await enterAsHoarder({ idleBattle: true });
  // Otherwise the game would go into power saving and show nothing.
  PowerSavingMgr.setLock(true);
  // New gear would stay, below a window that offers it, until the player decides: here it is decomposed at once.
  EquipWearReplaceScene.openUI = (id) => void EquipAutoOperateMgr.ins['decompose'](id);
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  const take = async (minutes: number) => {
    const inRoom = await leftAfterFighting(minutes);
    emptyPools();
    const counts = countAll().set('node or timer of the room', inRoom);
    // Taken after the count, which lets go of what is gone.
    return { counts, kb: heapKb() };
  };
  const [before, after] = [await take(WARM_UP_MINUTES), await take(60)];
  return { more: [...growth(before.counts, after.counts)], kb: after.kb - before.kb };
});

/**
 * Pools hold as many things as were once in use together, and every few hours a volley is larger than all before. What
 * was never given back is in no pool, and stays in the count.
 */
function emptyPools(): void {
  const pool = HangBattleMgr.ins.clientBattle?.poolMgr;
  pool?.clearAll();
  pool?.init(POP_VIEWS);
  App.pool._globalPool.clearAll();
  for (const player of App.audio['effects'].pool.splice(0)) player.node.destroy();
  for (const message of PopMsg._resAsset?.['pool'].splice(0) ?? []) message.destroy();
}

figureOnce('an hour of idle battle: nodes, listeners and timers', { budget: 0, unit: 'more' }, async () => {
  const { more } = await hour();
  return { value: more.reduce((sum, [, count]) => sum + count, 0), notes: more.map((each) => each.join(': ')) };
});

figureOnce('an hour of idle battle: memory', { budget: 5, unit: 'MB more' }, async () => ({
  value: (await hour()).kb / 1024,
}));
