import { CBaseGameUI } from './CBaseGameUI';

/** Base of items and of views inside other views. */
export class CBaseView extends CBaseGameUI {
  static NX_FLAG = 'CBaseView';
  readonly NX_FLAG = CBaseView.NX_FLAG;
}
