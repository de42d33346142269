import { TextFonts } from '#engine/text/TextFonts';
import { hostConsole } from '#framework/core/hostConsole';
import { MainUIMgr } from '#framework/MainUIMgr';
import { OpenUITable } from '#main/opening/OpenUITable';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { journey, type Way } from '../../crawl/journey';
import { allWindows, wayTo, writtenWayTo } from '../../crawl/ways';
import { FullFont } from '../withoutScreen';
import { enterAsHoarder } from './enterAsHoarder';
import { type VisitResult, WindowVisit } from './WindowVisit';

export interface TourOrder {
  /** Of `count` processes, the one with this index. */
  index: number;
  count: number;
  /** UI ids and windows; none for all. */
  names: string[];
}

export interface Tour {
  visits: (VisitResult & { name: string })[];
  /** Windows that could not be opened, each with the reason. */
  failures: string[];
}

/** Visits a share of all UI ids, scenes, windows and tips. */
export async function tourWindows({ index, count, names }: TourOrder): Promise<Tour> {
  // A window that is given the same rewards again and again complains that it has given them back already.
  hostConsole.warn = () => {};
  TextFonts.drawWith(() => new FullFont());
  const stops = (await allStops()).filter(({ name }) => !names.length || names.includes(name));
  const tour: Tour = { visits: [], failures: [] };
  for (const { name, view, way } of stops.filter((_, place) => place % count === index)) {
    try {
      if (!way) throw new Error('It takes arguments, and no way leads to it');
      tour.visits.push({ name, ...(await new WindowVisit(way, view).run()) });
    } catch (error) {
      tour.failures.push(`${name}: ${error}`);
    }
  }
  return tour;
}

/** Short ways first: what lies on the way to another window is no longer new to the engine's compiler. */
async function allStops(): Promise<{ name: string; view?: string; way?: Way }[]> {
  await enterAsHoarder();
  const hasView = (id: string) => OpenUITable.ins.get(id) || StorageBoxMgr.ins.getOpenBox(id).length;
  const uiIds = UiSettingLO.getAll()
    .map(({ id }) => String(id))
    .filter((id) => hasView(id) && MainUIMgr.ins.checkFun(id));
  const viewOf = (id: string) => OpenUITable.ins.get(id)?.viewCls.name;
  const withUiId = new Set(uiIds.map(viewOf));
  const others = allWindows()
    .filter((view) => !withUiId.has(view))
    .map((view) => ({ name: view, view, way: wayTo(view) }))
    .sort((a, b) => (a.way?.steps.length ?? 0) - (b.way?.steps.length ?? 0));
  return [...uiIds.map((name) => ({ name, way: writtenWayTo(viewOf(name)) ?? journey(name) })), ...others];
}
