import { MallSettingLO } from '#tables/shop/MallSettingLO';
import type { TabView } from '#ui/frames/TabContent';
import { TabData } from '#ui/frames/TabData';
import { InstallationType } from '../buildings/InstallationType';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { InsBuildSystemMainView } from './view/InsBuildSystemMainView';
import { InsBuildSystemManageView } from './view/InsBuildSystemManageView';
import { InsBuildSystemShopView } from './view/InsBuildSystemShopView';

/** A tab of a building's window: it belongs to no function of the game. */
export class BuildingTab extends TabData {
  constructor(
    private readonly text: string,
    viewCls: new () => TabView,
    private readonly lockKey?: string,
  ) {
    super('', viewCls);
  }

  override get tabName(): string {
    return this.text;
  }

  override get conditionId(): string | undefined {
    return this.lockKey;
  }
}

/** The building itself comes first. */
export function getTemplates({ baseLo }: InstallationVoData): BuildingTab[] {
  // The field has its tradesman instead.
  const mall = baseLo.clientType === InstallationType.PLANT ? undefined : MallSettingLO.get(baseLo.mallId);
  return [
    new BuildingTab('建筑', InsBuildSystemMainView),
    ...(mall ? [new BuildingTab(mall.tabName, InsBuildSystemShopView, mall.lockKey)] : []),
    ...(baseLo.clientType === InstallationType.YI_SHI_TING ? [new BuildingTab('管理', InsBuildSystemManageView)] : []),
  ];
}
