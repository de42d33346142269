import { byId } from '#test/byId';
import { journey, SURE, some } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { SuperPetIncubateMgr } from './den/SuperPetIncubateMgr';
import { SuperPetLearnMgr } from './develop/SuperPetLearnMgr';
import { SuperPetModule } from './model/SuperPetModule';

const DEN = 'SuperPetIncubateDenItem#5';
const choosePet = (name: string) => [`SuperPetSurveySelectPetWin/${name}`, 'SuperPetSurveySelectPetWin/sureBtn'];
const CHANGE = 'SuperPetDevelopSkillChangeScene';

export const hints: Hints = {
  journeys: [
    journey('SUPER_PET', '图鉴', 'SuperPetHandBookItem#6/badge'),
    journey(
      'SUPER_PET',
      '孵化',
      `${DEN}/maskBox`,
      'unLockBtn',
      `${DEN}/addImg`,
      '紫霞灵蛋',
      'startBtn',
      `${DEN}/timeBox`,
      'SpeedUpItem#1/useBtn',
    ),
    journey(
      'SUPER_PET',
      'changeBtn',
      ...choosePet('墨竹熊'),
      'SuperPetSurveyView/SuperPetSurveyPassiveSkillItem#5',
      SURE,
    ),
    journey(
      'SUPER_PET',
      'inheritBtn',
      'selectItem',
      'SuperPetSurveySelectPetItem#1',
      'targetItem',
      'SuperPetSurveySelectPetItem#1',
      'SuperPetSurveyExtendWin/sureBtn',
    ),
    journey(
      'SUPER_PET',
      'cultivateBtn',
      'preBox',
      ...choosePet('金睛虎'),
      'passiveSkillBox/SuperPetDevelopPassiveSkillItem#2',
      'devourBtn',
      `${CHANGE}/slotBox/SuperPetSurveyPassiveSkillItem#2`,
      `${CHANGE}/sureBtn`,
    ),
    journey('SUPER_PET', 'cultivateBtn', '学习', '2级厚皮', 'learnBtn'),
    journey(
      'SUPER_PET',
      'cultivateBtn',
      '封印',
      'SuperPetSealView/玄猫',
      'SuperPetSealView/SuperPetDevelopPassiveSkillItem',
      'SuperPetSealView/sureBtn',
    ),
  ],
  holdings: () => ({
    spiritPets: byId(SuperPetModule.ins.getAllPets(), 'id'),
    dens: SuperPetIncubateMgr.ins.getIncubateVos().map(({ baseId, endTime }) => ({ baseId, endTime })),
    skillBooks: SuperPetLearnMgr.ins['_skillBookMap'],
  }),
  dots: {
    SuperPetIncubateView: [...some('eggBox', 4), 'SuperPetIncubateDenItem/addImg', 'maskBox'],
    SuperPetIncubateSelectDenWin: ['SuperPetIncubateSelectDenItem#1', 'startBtn'],
    SuperPetLearnView: ['SuperPetLearnBookItem#1', 'learnBtn'],
  },
  windows: {
    SuperPetDetialWin: journey('SUPER_PET_INCUBATE', '图鉴', 'SuperPetHandBookItem#1'),
    SuperPetDevelopSkillChangeScene: journey(
      'SUPER_PET',
      'cultivateBtn',
      'preBox',
      'SuperPetSurveySelectPetWin/金睛虎',
      'SuperPetSurveySelectPetWin/sureBtn',
      'passiveSkillBox/SuperPetDevelopPassiveSkillItem#2',
      'devourBtn',
    ),
    SuperPetDevelopWin: journey('SUPER_PET', 'cultivateBtn'),
    SuperPetGalleryView: journey('SUPER_PET_INCUBATE', '图鉴', 'handbookRewBtn'),
    SuperPetIncubateSelectDenWin: journey('SUPER_PET_INCUBATE', 'SuperPetIncubateDenItem/addImg'),
    SuperPetIncubateSpeedUpWin: journey('SUPER_PET_INCUBATE', 'timeBox#2'),
    SuperPetSkillPreviewWin: journey('SUPER_PET', 'activeItem', 'allBtn'),
    SuperPetSuccessGetSkillScene: journey('SUPER_PET', 'cultivateBtn', '学习', '2级厚皮', 'learnBtn'),
    SuperPetSuccessScene: journey(
      'SUPER_PET',
      'inheritBtn',
      'selectItem',
      'SuperPetSurveySelectPetItem#1',
      'targetItem',
      'SuperPetSurveySelectPetItem#1',
      'SuperPetSurveyExtendWin/sureBtn',
    ),
    SuperPetSurveyExtendWin: journey('SUPER_PET', 'inheritBtn'),
    SuperPetSurveyNextSkillPreWin: journey('SUPER_PET', 'activeItem'),
    SuperPetSurveySelectPetWin: journey('SUPER_PET', 'changeBtn'),
    SuperPetUnlockWin: journey('SUPER_PET_INCUBATE', 'maskBox#1'),
  },
};
