import sandbox from '#sandbox/features/petDungeon';
import { journey, meanwhile, reopen } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { PetDungeonModule } from './PetDungeonModule';

const START = 'PetDungeonMainView/startBtn';
const ACTION = 'btnContentView/sureBtn';
const arrive = () => game.until(() => game.sees(ACTION), 'what the pet walks to');
const land = () => game.pass(700);

export const hints: Hints = {
  journeys: [
    journey('PET_DUNGEON', 'tabPanel/修炼', 'PetDungeonTalentItem#1'),
    journey('PET_DUNGEON petDungeonRun', START, arrive, ACTION),
    journey('PET_DUNGEON petDungeonRun petDungeonRest', START, arrive, ACTION),
    journey(
      'PET_DUNGEON petDungeonRun petDungeonBox',
      START,
      arrive,
      ACTION,
      land,
      'PetDungeonFindBoxWIn/sureBtn',
      land,
      'PetDungeonSkillChooseItem#1',
    ),
    journey(
      'PET_DUNGEON petDungeonRun',
      meanwhile(() => Object.assign(game.player.stateOf(sandbox), { curHp: 0 })),
      ...reopen('PET_DUNGEON'),
      START,
      'PetDungeonResultWin/autoBtn',
      'PetDungeonResultWin/sureBtn',
    ),
  ],
  holdings() {
    const { level, petId, attr2Lv, attrScore, drawAchieveIds, days, wearSkillId, obtainBuffIds, pack } =
      PetDungeonModule.ins.info;
    return {
      companionDungeon: { level, petId, attr2Lv, attrScore, drawAchieveIds },
      expedition: { days, wearSkillId, obtainBuffIds, pack },
    };
  },
  dots: { PetDungeonCultivateView: [1, 2, 3, 4, 5, 6].map((card) => `PetDungeonTalentItem#${card}`) },
  withoutButton: { 'the pet takes what it comes to': 'PetDungeon.FINISH_EVENT' },
};
