import { byId } from '#test/byId';
import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { MartialArtsEquipMgr } from './model/MartialArtsEquipMgr';

const equipSlot = (place: number) => `MartialArtsEquipEnterItem#${place}`;
const RAISE = 'MartialArtsEquipDetailWin/sureBtn';
const qualityCost = (place: number) => `MartialArtsEquipUpQualityCostItem#${place}/qualityKImg`;

export const hints: Hints = {
  journeys: [
    journey('MARTIAL_ARTS_EQUIP', equipSlot(1), RAISE, '一键添加', 'MartialArtsEquipRefineView/sureBtn'),
    journey('MARTIAL_ARTS_EQUIP', equipSlot(1), RAISE, '熔炉', 'MartialArtsEquipDecomposeItem#1', '分解'),
    journey('MARTIAL_ARTS_EQUIP', equipSlot(1), RAISE, '升阶', 'MartialArtsEquipUpStageView/sureBtn'),
    journey(
      'MARTIAL_ARTS_EQUIP',
      equipSlot(2),
      RAISE,
      '升品',
      qualityCost(1),
      '选择#1',
      qualityCost(2),
      '选择#4',
      SURE,
      'MartialArtsEquipUpQualityView/sureBtn',
    ),
  ],
  holdings: () => ({ cardEquipment: byId(MartialArtsEquipMgr.ins['stock'].all, 'onlyId') }),
  windows: {
    MartialArtsEquipDecomposeWin: journey(
      'MARTIAL_ARTS_EQUIP',
      'MartialArtsEquipEnterItem#1',
      'sureBtn',
      'decomposeBtn',
    ),
    MartialArtsEquipDetailMasterWin: journey('MARTIAL_ARTS_EQUIP', 'masterBox'),
    MartialArtsEquipDetailWin: journey('MARTIAL_ARTS_EQUIP', 'MartialArtsEquipEnterItem#1'),
    MartialArtsEquipLevelAttrWin: journey(
      'MARTIAL_ARTS_EQUIP',
      'MartialArtsEquipEnterItem#2',
      'MartialArtsEquipDetailWin/sureBtn',
      '升品',
      'MartialArtsEquipUpQualityCostItem#1/qualityKImg',
      '选择#1',
      'MartialArtsEquipUpQualityCostItem#2/qualityKImg',
      '选择#4',
      'ConfirmWin/sureBtn',
      'MartialArtsEquipUpQualityView/sureBtn',
    ),
    MartialArtsEquipRefineMasterUpWin: journey('MARTIAL_ARTS_EQUIP', '一键强化'),
    MartialArtsEquipReplaceWin: journey('MARTIAL_ARTS_EQUIP', 'MartialArtsEquipEnterItem#1', 'replaceBtn'),
    MartialArtsEquipScene: journey('MARTIAL_ARTS_EQUIP', 'MartialArtsEquipEnterItem#1', 'sureBtn'),
    MartialArtsEquipStageExtraTips: journey(
      'MARTIAL_ARTS_EQUIP',
      'MartialArtsEquipEnterItem#1',
      'sureBtn',
      '升阶',
      'extraCostBox',
    ),
    MartialArtsEquipUpQualityEquipCostWin: journey(
      'MARTIAL_ARTS_EQUIP',
      'MartialArtsEquipEnterItem#2',
      'MartialArtsEquipDetailWin/sureBtn',
      '升品',
      'MartialArtsEquipUpQualityCostItem#1/qualityKImg',
    ),
  },
};
