import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { MartialArtsHandbookGuide } from './guides';
import { MartialArtsHandBookMgr } from './MartialArtsHandBookMgr';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.MARTIAL_ARTS_HANDBOOk, () => MartialArtsHandBookMgr.ins.handbookAttrs());
}

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({ MartialArtsHandbookGuide });
  },
};
