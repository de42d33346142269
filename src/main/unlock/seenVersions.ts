import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { storedJson } from '#model/clientData/storedJson';

const KEY = 'FUNCTION_TEMP_VERSION';

/** The last version of each function's celebration that the player has seen, by UI id. The server keeps it. */
export type SeenVersions = Record<string, number>;

export function readSeenVersions(): SeenVersions {
  return (storedJson(KEY) as SeenVersions | undefined) ?? {};
}

/** Sends the record to the server if it has changed. */
export function writeSeenVersions(seen: SeenVersions): void {
  const text = JSON.stringify(seen);
  if (text !== ClientDataModule.ins.getValue(KEY)) ClientDataModule.ins.setValue(KEY, text);
}
