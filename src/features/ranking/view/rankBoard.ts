import type { Component } from '#engine/scene/Component';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, list, view } from '#ui/layout/pieces';
import { RankColumn } from './RankLine.h';

type ClassOf<T> = () => new () => T;

const HEADING = { y: 0, size: TypeSize.small, color: Look.fadedInk };

export const BOARD_OPTIONS = { w: 560, h: 892, gap: 4 };

/** The pieces of a whole ranking: the podium, the headings, the list and the own bar. */
export function rankBoard<Top extends Component, Bar extends Component>(
  top: ClassOf<Top>,
  row: ClassOf<Component>,
  ownBar: ClassOf<Bar>,
) {
  return {
    podiumBox: box(
      { w: 560, h: 320 },
      {
        hillsImg: image('img_phb_banner', { x: 0, y: 0, w: 560, h: 320 }),
        topTwo: view(top, { x: -184, y: -24 }),
        topThree: view(top, { x: 184, y: -24 }),
        topOne: view(top, { x: 0, y: 8 }),
      },
    ),
    headingBox: box(
      { w: 560, h: 32 },
      {
        rankHeadingTF: label('名次', { ...HEADING, x: RankColumn.rank }),
        titleOneTF: label('', { ...HEADING, x: RankColumn.name, align: 'left' }),
        titleTwoTF: label('', { ...HEADING, x: RankColumn.value, align: 'right' }),
      },
    ),
    rankList: list(row, { gap: 4, empty: '榜上尚有空位，静候大侠' }),
    selfView: view(ownBar),
  };
}
