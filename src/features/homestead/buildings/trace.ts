import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';

/** What the server says of the buildings, on the console of a debug build: a copy, as records change. The label is given. */
export function trace(text: string, data: unknown): void {
  if (PlatformInfo.isDebug) App.log.warn(`11111模拟经营${text}`, JSON.parse(JSON.stringify(data ?? null)));
}
