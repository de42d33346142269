import { ActivityModule } from '#features/activity/ActivityModule';
import { LimitedParser } from '#features/gifts/limit/LimitedParser';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import type { Banner } from '#model/cell/ActivityBanner';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ChargeTabType } from './ChargeTabType';

export interface ChargeTab {
  type: ChargeTabType;
  uiid: string;
  icon: string;
  banner: Banner;
  /** For a tab that an activity fills: how the pictures of its packages begin. */
  packageIcon?: string;
}

export const DIAMOND_TAB: ChargeTab = {
  type: ChargeTabType.DIAMOND,
  uiid: UiId.CHARGE_DIAMOND,
  icon: 'img_cz_yeqianicon_yuanbao',
  banner: { title: '四海钱庄', slogan: '每档首充，元宝翻倍', color: 'gold', emblem: 'gold-stack' },
};

const TABS: readonly ChargeTab[] = [
  DIAMOND_TAB,
  {
    type: ChargeTabType.VOUCHER,
    uiid: UiId.CHARGE_VOUCHER,
    icon: 'img_cz_yeqianicon_daijinquan',
    banner: { title: '通宝金券', slogan: '一券抵一元，礼包通用', color: 'red', emblem: 'ticket' },
  },
  {
    type: ChargeTabType.ONE,
    uiid: UiId.LIMIT_PACKAGE,
    icon: 'img_cz_icon_zhenzhu01',
    banner: { title: '南海明珠', slogan: '明珠在手，珍宝任选', color: 'teal', emblem: 'oyster-pearl' },
    packageIcon: 'img_cz_icon_zhenzhu0',
  },
  {
    type: ChargeTabType.WHEEL,
    uiid: UiId.SUPER_WHEEL_CHARGE,
    icon: 'img_cz_icon_feicui01',
    banner: { title: '昆山翡翠', slogan: '以玉问运，转出乾坤', color: 'green', emblem: 'emerald' },
    packageIcon: 'img_cz_icon_feicui0',
  },
];

/** The open activity that fills a tab. */
export function sellerOf({ uiid }: ChargeTab): LimitedParser | undefined {
  const parser = ActivityModule.ins.getActivityByUiId(uiid);
  return parser instanceof LimitedParser && parser.isOpen() ? parser : undefined;
}

export function isOnSale(tab: ChargeTab): boolean {
  return !tab.packageIcon || (ConditionMgr.checkConditionByUiId(tab.uiid) && !!sellerOf(tab));
}

/** A build that is under review sells gold only. */
export function chargeTabs(): ChargeTab[] {
  return SdkFacade.checkFlag(ChannelFlag.SH_ON) ? [DIAMOND_TAB] : TABS.filter(isOnSale);
}
