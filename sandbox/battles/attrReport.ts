import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import playerFeature from '../features/player';
import type { Player } from '../game/Player';

function add(sums: AttrSums, attrs: readonly AttrValue[]): void {
  for (const { type, value } of attrs) sums[type] = (sums[type] ?? 0) + value;
}

/** What the server counts for a player, under the names of the client, who compares it with its own sums. */
export function attrReport(player: Player) {
  const { level } = player.stateOf(playerFeature).playerVo;
  const row = LevelSettingLO.get(level);
  const ofPlayer: AttrSums = {};
  const sources: Record<string, AttrSums> = { PLAYER: ofPlayer };
  add(ofPlayer, row?.fixedValues ?? []);
  row?.fightRation?.forEach((type, value) => {
    ofPlayer[type] = value;
  });
  for (const feature of player.world.features.all) {
    if (!feature.attrs || !feature.attrSource) continue;
    const sums = sources[feature.attrSource] ?? {};
    sources[feature.attrSource] = sums;
    add(sums, feature.attrs(player.stateOf(feature), player));
  }
  const fightAttr: AttrSums = {};
  for (const sums of Object.values(sources)) {
    add(
      fightAttr,
      Object.entries(sums).map(([type, value]) => ({ type, value })),
    );
  }
  // This leaves the scores among the sums, as it does in the client.
  const fight = SHMonsterFighterBuilder.ins.calFight(level, fightAttr);
  return { unitCompareMap: { 主角: sources }, fightAttr, fight };
}
