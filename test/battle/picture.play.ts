import { expect, test } from 'vitest';
import { SHBattleRoomMgr } from '#battle/sim/rooms/SHBattleRoomMgr';
import type { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import type { SHUnit } from '#battle/sim/unit/SHUnit';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { game } from '#test/driver/GameDriver';
import { duel, melee } from './duel';
import { RoomProbe } from './RoomProbe';

/** The screen's clock runs in frames, and the simulation's in steps. */
const TOLERANCE_MS = 300;
const LONGEST_MS = 30_000;

function marksOf({ buffs, battleScene }: SHUnit): Record<string, number> {
  const marks: Record<string, number> = {};
  for (const { configLO, layer = 1, endTime } of buffs.buffStateMap.values()) {
    // Fire that has burnt out stays on the unit, but isn't shown.
    const isOver = configLO.effectType === 'BURN' && endTime <= battleScene.execTime;
    if (configLO.effectId && !isOver) marks[configLO.effectId] = (marks[configLO.effectId] ?? 0) + layer;
  }
  return marks;
}

/** The martial arts whose cards don't show when they are ready. Only one fighter has cards. */
function wrongCards(unit: SHUnit, actor: RoundActor): string[] {
  const { timer, execTime } = unit.battleScene;
  // Then the battle's clock stands still: during the entrance of a companion, and at the end.
  if (actor !== actor.room.unitMgr.attackPlayer || timer.timePause || unit.battleScene.isEnd()) return [];
  const arts = unit.skills.getSkills().filter(({ maSkillInfo }) => maSkillInfo);
  return arts.flatMap(({ skillId, playTime }) => {
    const left = Math.max(0, playTime - execTime);
    const shown = Math.max(0, actor.getSkill(skillId).nextPlayTime - actor.timer.currTimer);
    return Math.abs(left - shown) > TOLERANCE_MS ? `${skillId}: ${left} ms, shown ${shown}` : [];
  });
}

const real = (unit: SHUnit) => ({
  hp: Math.max(0, unit.attrs.hp),
  mp: unit.attrs.mp,
  anger: unit.attrs.anger,
  shield: [...unit.buffs.buff2Shield.values()].reduce((sum, each) => sum + each, 0),
  marks: marksOf(unit),
  wrongCards: [],
});

const shown = (unit: SHUnit, actor: RoundActor) => ({
  hp: actor.data.currentHP,
  mp: actor.data.currentMP,
  anger: actor.data.anger,
  shield: actor.data.shield,
  marks: Object.fromEntries(actor.data.cornerMark),
  wrongCards: wrongCards(unit, actor),
});

test.each([
  ['a duel', () => duel('TOWER', 60)],
  ['a battle of five a side', melee],
])('each frame of %s shows all fighters as they are', async (_, create) => {
  const probe = await RoomProbe.start();
  const info = create();
  for (const { values } of info.attackerVo.units ?? []) Object.assign(values ?? {}, { CD_REDUCE: 0.3 });
  await probe.enter(info);
  const scene = SHBattleRoomMgr.ins.getRoom(info.type) as SHBattleScene;
  await game.until(() => {
    for (const unit of scene.unitMgr.unitinfos) {
      const actor = probe.room.unitMgr.getActorById(unit.id);
      if (!actor || unit.data.type !== 'PLAYER') continue;
      expect(shown(unit, actor), `${unit.id} after ${scene.execTime} ms`).toEqual(real(unit));
    }
    return probe.results.length > 0 || scene.execTime > LONGEST_MS;
  }, 'the end');
});
