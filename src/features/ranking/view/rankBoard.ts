import type { Component } from '#engine/scene/Component';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, list, view } from '#ui/layout/pieces';
import type { VList } from '#ui/list/VList';
import type { BaseRankData } from '../BaseRankData';
import type { RankEntry, SubKey } from '../records';
import type { PodiumPlace } from './PodiumPlace';
import { RankColumn } from './RankLine.h';

type ClassOf<T> = () => new () => T;
type Place = PodiumPlace & { setData(entry: RankEntry | undefined, data: BaseRankData): void };

export interface Board {
  topOne: Place;
  topTwo: Place;
  topThree: Place;
  titleOneTF: { text: string };
  titleTwoTF: { text: string };
  rankList: VList;
  selfView: Component;
}

const HEADING = { y: 0, size: TypeSize.small, color: Look.fadedInk };

export const BOARD_OPTIONS = { w: 560, h: 892, gap: 4 };

/** The pieces of a whole ranking: the podium, the headings, the list and the own bar. */
export function rankBoard<Top extends Component, Row extends Component, Bar extends Component>(
  top: ClassOf<Top>,
  row: ClassOf<Row>,
  ownBar: ClassOf<Bar>,
) {
  return {
    podiumBox: box(
      { w: 560, h: 320 },
      {
        hillsImg: image('img_phb_banner', { x: 0, y: 0, w: 560, h: 320 }),
        topTwo: view(top, { x: -184, y: -14 }),
        topThree: view(top, { x: 184, y: -14 }),
        topOne: view(top, { x: 0, y: 18 }),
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
    rankList: list(row, { gap: 4, empty: '榜上尚有空位，静候少侠' }),
    selfView: view(ownBar),
  };
}

/** Makes room for a ranking that is on its way: nothing says yet that its places are free. */
export function clearBoard(board: Board, data: BaseRankData): void {
  [board.titleOneTF.text = '', board.titleTwoTF.text = ''] = data.titles;
  showPodium(board, data, []);
  for (const place of placesOf(board)) place.nameTF.text = '';
  board.rankList.clear();
  board.selfView.visible = false;
}

/** Shows the pages that have come so far. A finger that scrolls through them is not stopped. */
export function fillBoard(board: Board, data: BaseRankData, sub?: SubKey, listedFrom = 4): void {
  showPodium(board, data, data.getTopThree(sub));
  board.rankList.array = data.getRanks(sub).filter(({ rank }) => rank >= listedFrom);
  board.selfView.visible = true;
}

function showPodium(board: Board, data: BaseRankData, best: readonly RankEntry[]): void {
  // Before a final both players share the second place, and the first one is free.
  const places = placesOf(board);
  const free = Math.min((best[0]?.rank ?? 1) - 1, places.length - best.length);
  for (const [index, place] of places.entries()) {
    const entry = best[index - free];
    place.setData(entry, data);
    place.setRank(entry?.rank ?? index + 1);
  }
}

function placesOf({ topOne, topTwo, topThree }: Board): Place[] {
  return [topOne, topTwo, topThree];
}
