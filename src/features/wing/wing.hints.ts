import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { WingSkinPreviewWin } from './skins/WingSkinPreviewWin';
import { WingModule } from './WingModule';

export const hints: Hints = {
  journeys: [
    journey('WING', 'oneKeyUpgradeBtn', 'oneKeyUpgradeBtn', '升阶'),
    journey('WING wingLastStage', 'changeBtn', 'WingSkinStarItem#5', 'sureBtn', 'wearBtn', 'WingSkinWin/upgradeBtn'),
  ],
  holdings: () => ({ wings: { ...WingModule.ins['lvVo'], worn: WingModule.ins.skinId, skins: WingModule.ins.skins } }),
  dots: { WingSkinWin: ['sureBtn', 'upgradeBtn'] },
  windows: {
    WingSkinPreviewWin: journey('main', () => WingSkinPreviewWin.openUI(WingSkinConfigLO.getAll()[0]?.id ?? 0)),
    WingSkinSkillList: journey('WING', 'previewSkillBtn'),
    WingSkinWin: journey('WING', 'changeBtn'),
  },
};
