import { tableArchive } from '#sandbox/tableArchive';
import { LOMgr } from '#tables/core/LOMgr';
import { packTables, type TableSample } from '#tables/core/TableWriter';

/** For one test: the config tables hold these rows and nothing else. */
export function useTables(...samples: TableSample[]): void {
  LOMgr.reset();
  LOMgr.ins.init(packTables(samples));
}

/** For one test: the config tables hold the sample rows of the local world. */
export async function useSampleTables(): Promise<void> {
  const archive = await tableArchive();
  LOMgr.reset();
  LOMgr.ins.init(archive);
}
