import { numbered, type TaskPlan } from '../tasks/plans';
import { guideTo, HALL, HomeGuide, HomeItem } from './buildings';

const FIRST_EVENT = 62_001;

/** The homestead's own tasks, one after the other. Heights are told by the buildings. */
export const HOMESTEAD_TASKS = numbered<TaskPlan>(
  [
    { text: '建造议事厅', go: `${HomeGuide.BUILD}`, counts: 'HOUSE_1', rewards: '0_0_20000' },
    { text: '建造2座建筑', go: `${HomeGuide.BUILD}`, counts: 'HOUSES', complete: 2, rewards: `2_${HomeItem.ORE}_30` },
    { text: '升级3次家具', go: `${guideTo(HALL)}`, counts: 'FURNITURE_UP', complete: 3, rewards: '2_1701_3' },
    { text: '议事厅升到2级', go: `${HomeGuide.RAISE_HALL}`, counts: 'HOUSE_1', complete: 2, rewards: '0_0_50000' },
    { text: '收取1次产出', go: `${HomeGuide.HARVEST}`, counts: 'HOUSE_HARVEST', rewards: `2_${HomeItem.TEA}_20` },
    { text: '派遣1名侠客入驻', go: `${HomeGuide.STATION}`, counts: 'HOUSE_STAFF', rewards: '2_1701_5' },
    { text: '建造5座建筑', go: `${HomeGuide.BUILD}`, counts: 'HOUSES', complete: 5, rewards: '0_1_100' },
    { text: '议事厅升到5级', go: `${HomeGuide.RAISE_HALL}`, counts: 'HOUSE_1', complete: 5, rewards: '2_1702_2' },
    { text: '建造9座建筑', go: `${HomeGuide.BUILD}`, counts: 'HOUSES', complete: 9, rewards: '0_1_200' },
    { text: '议事厅升到10级', go: `${HomeGuide.RAISE_HALL}`, counts: 'HOUSE_1', complete: 10, rewards: '0_1_500' },
  ],
  FIRST_EVENT,
);
