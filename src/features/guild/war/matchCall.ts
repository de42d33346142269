import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import type { GuildCall } from '../ActivityNoticeCardItem';
import { CorpsMatchModule } from './CorpsMatchModule';
import { CorpsMatchFortressScene } from './map/CorpsMatchFortressScene';

/** The guild gathers before one of the enemy's fortresses, whose id stands behind the flag. */
export const MATCH_CALL: GuildCall = {
  flag: '#CORPS_MATCH#',
  emblem: 'ui_emblem_crossed-swords',
  textOf(rest) {
    const row = CorpsMatchFortressConfigLO.get(Number.parseInt(rest, 10));
    return row ? `帮派挑战赛：\n速速集合，随我一起攻破敌方${row.name}据点` : '';
  },
  isOpen: () => CorpsMatchModule.ins.isOpen(),
  follow() {
    if (CorpsMatchModule.ins.checkStart(true)) CorpsMatchFortressScene.openUI(false);
  },
};
