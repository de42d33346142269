import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import type { CardRecord } from '#features/martialArts/records';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import type { Fighter } from '../battles/heroFighter';
import { findCard, type School } from './cards';

/** Who has no footwork has no normal attack from it. */
const BARE_ATTACK = 'DAO_NORMAL';

/** Lets the player fight with the deployed cards: their skills in the order of the slots, and their attributes. */
export function armWithCards(school: School, fighter: Fighter): void {
  const [main] = fighter.units;
  const slots = [...Object.entries(school.mainSlot2Id), ...Object.entries(school.assistSlot2Id)];
  const values = { ...main.values };
  main.battleMAInfoVos = slots.flatMap(([slotId, id]) => {
    const card = findCard(school, id);
    const star = MartialArtsStarConfigLO.getMultiOne(['baseId', 'star'], [card.baseId, card.star]);
    if (!star) return [];
    for (const { type, value } of attrsOf(card)) values[type] = (values[type] ?? 0) + value;
    const art = MartialArtsConfigLO.get(card.baseId);
    const camp = school.campInfoMap[id];
    const skill = SHMonsterFighterBuilder.ins.buildBattleSkill(star, art, Number(slotId), undefined);
    return { ...skill, id, level: card.level, campId: camp?.baseId ?? -1, campLevel: camp?.level ?? -1 };
  });
  if (!main.battleMAInfoVos.some(({ skillIds }) => skillIds?.includes(BARE_ATTACK))) main.skillIds = [BARE_ATTACK];
  main.values = { ...values, HP_MAX: values.HP ?? 0 };
  main.unitModelInfo.fight = SHMonsterFighterBuilder.ins.calFight(main.unitModelInfo.level ?? 1, values);
  fighter.maDeployInfo = { mainSlot2MaId: school.mainSlot2Id, assistSlot2Id: school.assistSlot2Id };
}

function attrsOf({ baseId, star, stage, level }: CardRecord) {
  const stars = MartialArtsStarConfigLO.getMulti(['baseId'], [baseId]).filter((row) => row.star <= star);
  const stages = MartialArtsStageCostConfigLO.getAll().filter((row) => row.id <= stage);
  const features = MartialArtsFeatureConfigLO.getMulti(['baseId'], [baseId]).filter(
    (row) => row.needStar <= star && row.needStage <= stage,
  );
  const growth = (stars.at(-1)?.growthRate ?? []).map(({ type, value }) => ({ type, value: value * (level - 1) }));
  return [...[...stars, ...stages, ...features].flatMap((row) => row.fixedValues ?? []), ...growth];
}
