import { BaseMainBtn } from '../buttons/BaseMainBtn';
import { FeaturesPreviewModule } from './FeaturesPreviewModule';

/** Leaves the main screen when the last gift is drawn. */
export class FeaturesPreviewBtn extends BaseMainBtn {
  static override checkIsShow(): boolean {
    return FeaturesPreviewModule.ins.isShow();
  }
}
