import type { CellRect } from './CellRect';
import { VirtualListLayoutType } from './VirtualListLayoutType';

export interface CellFlow {
  layoutType: VirtualListLayoutType;
  paddingTop: number;
  paddingBottom: number;
  paddingLeft: number;
  paddingRight: number;
  spacingX: number;
  spacingY: number;
}

export interface Size {
  width: number;
  height: number;
}

/** Places every cell in a view of this size, and returns the size of the whole content. */
export function placeCells(cells: readonly CellRect[], flow: CellFlow, view: Size): Size {
  switch (flow.layoutType) {
    case VirtualListLayoutType.ListVertical:
      return placeColumn(cells, flow, view);
    case VirtualListLayoutType.ListHorizontal:
      return placeRow(cells, flow, view);
    case VirtualListLayoutType.GridVertical:
      return placeRows(cells, flow, view);
    case VirtualListLayoutType.GridHorizontal:
      return placeColumns(cells, flow, view);
    default:
      return shiftCells(cells);
  }
}

function placeColumn(cells: readonly CellRect[], flow: CellFlow, view: Size): Size {
  let at = flow.paddingTop;
  for (const cell of cells) {
    cell.x = (view.width - cell.width) / 2 + cell.offsetX;
    cell.y = at + cell.offsetY;
    at = cell.y + cell.height + flow.spacingY;
  }
  return { width: view.width, height: bottomOf(cells.at(-1)) + flow.paddingBottom };
}

function placeRow(cells: readonly CellRect[], flow: CellFlow, view: Size): Size {
  let at = flow.paddingLeft;
  for (const cell of cells) {
    cell.x = at + cell.offsetX;
    cell.y = (view.height - cell.height) / 2 + cell.offsetY;
    at = cell.x + cell.width + flow.spacingX;
  }
  return { width: rightOf(cells.at(-1)) + flow.paddingRight, height: view.height };
}

/** Places rows from left to right. The height of each row is that of the first cell in the next one. */
function placeRows(cells: readonly CellRect[], flow: CellFlow, view: Size): Size {
  let x = flow.paddingLeft;
  let y = flow.paddingTop;
  for (const cell of cells) {
    if (x !== flow.paddingLeft && x + cell.width > view.width) {
      x = flow.paddingLeft;
      y += cell.height + flow.spacingY;
    }
    cell.x = x;
    cell.y = y;
    x += cell.width + flow.spacingX;
  }
  return { width: view.width, height: bottomOf(cells.at(-1)) + flow.paddingBottom };
}

/** Places columns from top to bottom. The width of each column is that of the first cell in the next one. */
function placeColumns(cells: readonly CellRect[], flow: CellFlow, view: Size): Size {
  let x = flow.paddingLeft;
  let y = flow.paddingTop;
  for (const cell of cells) {
    if (y !== flow.paddingTop && y + cell.height > view.height) {
      y = flow.paddingTop;
      x += cell.width + flow.spacingX;
    }
    cell.x = x;
    cell.y = y;
    y += cell.height + flow.spacingY;
  }
  return { width: rightOf(cells.at(-1)) + flow.paddingRight, height: view.height };
}

function shiftCells(cells: readonly CellRect[]): Size {
  const content = { width: 0, height: 0 };
  for (const cell of cells) {
    cell.x += cell.offsetX;
    cell.y += cell.offsetY;
    content.width = Math.max(content.width, rightOf(cell));
    content.height = Math.max(content.height, bottomOf(cell));
  }
  return content;
}

function rightOf(cell: CellRect | undefined): number {
  return cell ? cell.x + cell.width : 0;
}

function bottomOf(cell: CellRect | undefined): number {
  return cell ? cell.y + cell.height : 0;
}
