import { createView } from '../layout/bind';
import { HEAD_PLACE } from '../layout/frame';
import { Piece } from '../layout/Piece';
import { CommonFrameContentView } from './CommonFrameContentView';

/** The head of a window without tabs, as its row of `UiSettingLO` describes it. It replaces title and close button. */
export function windowHead(uiid = ''): Piece<CommonFrameContentView> {
  const make = (name: string) => Object.assign(createView(CommonFrameContentView, name), { uiid });
  return new Piece(make, {}, { inWindow: HEAD_PLACE });
}
