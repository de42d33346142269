import { startFirefox } from './startFirefox';
import { startWebKit } from './startWebKit';

/** How each browser is started, by the name that the commands take. */
export const OTHER_BROWSERS = { firefox: startFirefox, webkit: startWebKit };
export type OtherBrowserName = keyof typeof OTHER_BROWSERS;

export function isOtherBrowser(name = ''): name is OtherBrowserName {
  return name in OTHER_BROWSERS;
}
