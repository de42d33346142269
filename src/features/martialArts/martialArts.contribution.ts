import { artLooks } from '#battle/view/hud/artLooks';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { UIHooks } from '#ui/UIHooks';
import { MartialArtsDeplaoyScene } from './deploy/view/MartialArtsDeplaoyScene';
import {
  MartialArtsDeployBackGuide,
  MartialArtsDeployGuide,
  MartialArtsDeployReplaceGuide,
  MartialArtsUpgradBackGuide,
} from './guides/guides';
import { MartialArtsNetCmd } from './MartialArtsNetCmd';
import { MartialArtsModule } from './model/MartialArtsModule';
import { MartialArtsSkinMgr } from './skin/MartialArtsSkinMgr';
import './model/rows/MartialArtsCampConfig';
import { MartialArtsConfig } from './model/rows/MartialArtsConfig';
import './view/cell/MainBossSkillItem';
import { MartialArtsEnterScene } from './view/MartialArtsEnterScene';
import { MartialArtsUpgradAttrChangeScence } from './view/MartialArtsUpgradAttrChangeScence';
import { MartialArtsUpgradStarScene } from './view/MartialArtsUpgradStarScene';
import './MartialArtsParser';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { cardConditions } from './conditions';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.MARTIAL_ARTS_ENTER, MartialArtsEnterScene);
    registry.regOpenView(UiId.MARTIAL_ARTS_HANDBOOK, MartialArtsEnterScene, undefined, 1);
    registry.regOpenView(UiId.MARTIAL_ARTS_ZHAOSHI_HANDBOOK, MartialArtsEnterScene, undefined, 2);
    registry.regOpenView(UiId.MARTIAL_ARTS_UPGRAD, MartialArtsUpgradStarScene, undefined, 0);
    registry.regOpenView(UiId.MARTIAL_ARTS_UPSTAR, MartialArtsUpgradStarScene, undefined, 1);
    registry.regOpenView(UiId.MARTIAL_ARTS_MAIN_DEPLOY, MartialArtsDeplaoyScene, undefined, 0);
    registry.regOpenView(UiId.MARTIAL_ARTS_ASSIST_DEPLOY, MartialArtsDeplaoyScene, undefined, 1);
  },
  guides(registry) {
    registry.reg({ MartialArtsDeployGuide, MartialArtsDeployReplaceGuide });
    registry.regMainOnly({ MartialArtsDeployBackGuide, MartialArtsUpgradBackGuide });
  },
};

export function register(): void {
  ConditionMgr.register(cardConditions);
  UIHooks.suspenses.add(MartialArtsUpgradAttrChangeScence.isTelling).add(() => MartialArtsNetCmd.ins.isRearming);
  AttributeMgr.ins.register(AttrSourceType.MARTIAL_ARTS, () => MartialArtsModule.ins.getAttrs());
  AttributeMgr.ins.register(AttrSourceType.MARTIAL_ARTS_ACTIVE_SKIN, () => MartialArtsSkinMgr.ins.activeAttrValues());
  artLooks.shoutURL = ({ baseId, campId, campLevel }) =>
    MartialArtsConfig.get(baseId)?.shoutURL(campId, campLevel) ?? '';
}
