import { BaseMainBtn } from '../buttons/BaseMainBtn';
import { FeaturesPreviewModule } from './FeaturesPreviewModule';

/** The button of the preview. It is hidden when the last gift has been drawn. */
export class FeaturesPreviewBtn extends BaseMainBtn {
  static override checkIsShow(): boolean {
    return FeaturesPreviewModule.ins.isShow();
  }
}
