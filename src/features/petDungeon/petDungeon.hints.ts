import sandbox from '#sandbox/features/petDungeon';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { journey, meanwhile, reopen } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { PetDungeonFindBoxWIn } from './choice/PetDungeonFindBoxWIn';
import { PetDungeonAttrStageUpWin } from './cultivation/view/PetDungeonAttrStageUpWin';
import { PetDungeonGetBuffWin } from './cultivation/view/PetDungeonGetBuffWin';
import { PetDungeonModule } from './PetDungeonModule';

const START = 'PetDungeonMainView/startBtn';
const ACTION = 'btnContentView/sureBtn';
const arrive = () => game.until(() => game.sees(ACTION), 'what the pet walks to');
const land = () => game.pass(1000);
const TO_CHOICE = [
  'PET_DUNGEON petDungeonRun petDungeonBox',
  START,
  arrive,
  ACTION,
  land,
  'PetDungeonFindBoxWIn/sureBtn',
] as const;

export const hints: Hints = {
  journeys: [
    journey('PET_DUNGEON', 'tabPanel/修炼', 'PetDungeonTalentItem#1'),
    journey('PET_DUNGEON', 'changeBtn', 'PetDungeonPetDeployItem#2', 'PetDungeonPetSelectWin/sureBtn'),
    journey('PET_DUNGEON petDungeonRun', START, arrive, ACTION),
    journey('PET_DUNGEON petDungeonRun petDungeonRest', START, arrive, ACTION),
    journey(...TO_CHOICE, land, 'PetDungeonSkillChooseItem#1'),
    journey(
      'PET_DUNGEON petDungeonRun',
      meanwhile(() => Object.assign(game.player.stateOf(sandbox), { curHp: 0 })),
      ...reopen('PET_DUNGEON'),
      START,
      'PetDungeonResultWin/autoBtn',
      'PetDungeonResultWin/sureBtn',
    ),
  ],
  windows: {
    PetDungeonFindBoxWIn: journey('PET_DUNGEON', () => PetDungeonFindBoxWIn.openUI(() => {})),
    PetDungeonSkillChooseWin: journey(...TO_CHOICE),
    PetDungeonGetBuffWin: journey('PET_DUNGEON', () => PetDungeonGetBuffWin.openUI(1)),
    PetDungeonAttrStageUpWin: journey('PET_DUNGEON', () => {
      const [curStageLo] = PetDungeonAttrScoreConfigLO.getAll();
      if (curStageLo)
        PetDungeonAttrStageUpWin.openUI({ preStageLo: undefined, curStageLo, preAttrs: {}, curAttrs: { HP: 5 } });
    }),
  },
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
