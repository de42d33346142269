import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { MartialArtsZhaoshiWearGuide } from './guides';
import { MartialArtsZhaoshiMgr } from './MartialArtsZhaoshiMgr';
import './MartialArtsZhaoShiParser';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.ZHAOSHI, () => MartialArtsZhaoshiMgr.ins.getAttr());
}

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({ MartialArtsZhaoshiWearGuide });
  },
};
