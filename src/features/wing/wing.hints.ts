import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { WingModule } from './WingModule';

export const hints: Hints = {
  journeys: [
    journey('WING', 'oneKeyUpgradeBtn', 'oneKeyUpgradeBtn', '升阶'),
    journey('WING wingLastStage', 'changeBtn', 'WingSkinStarItem#5', 'sureBtn', 'wearBtn', 'WingSkinWin/upgradeBtn'),
  ],
  holdings: () => ({ wings: { ...WingModule.ins['lvVo'], worn: WingModule.ins.skinId, skins: WingModule.ins.skins } }),
  dots: { WingSkinWin: ['sureBtn', 'upgradeBtn'] },
  windows: {
    WingSkinSkillList: journey('WING', 'previewSkillBtn'),
    WingSkinWin: journey('WING', 'changeBtn'),
  },
};
