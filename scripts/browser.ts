import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Browser } from 'playwright-core';

export interface BrowserProgram {
  path: string;
  /** Variables that the browser needs in its environment besides ours. */
  env?: Record<string, string>;
}

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'microsoft-edge'];
/** Windows and macOS keep their browsers outside PATH. */
const PROGRAMS = [
  'Google/Chrome/Application/chrome.exe',
  'Chromium/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Chromium.app/Contents/MacOS/Chromium',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
];
const PACKED_CHROMIUM = '@sparticuz/chromium@147.0.0';

export function installedBrowser(): string | null {
  const { ProgramFiles = '', 'ProgramFiles(x86)': ProgramFiles32 = '', LOCALAPPDATA = '' } = process.env;
  const folders = [ProgramFiles, ProgramFiles32, LOCALAPPDATA, '/Applications'];
  const programs = PROGRAMS.flatMap((program) => folders.map((folder) => join(folder, program)));
  return onPath(...NAMES) ?? programs.find(existsSync) ?? null;
}

/** Finds an installed browser, or on Linux fetches one. Throws with what to do when neither is possible. */
export async function findBrowser(): Promise<BrowserProgram> {
  const found = installedBrowser();
  if (found) {
    installWithApt([], hasChineseFont() ? [] : ['fonts-noto-cjk']);
    return { path: found };
  }
  if (process.platform !== 'linux') throw new Error('No browser: install Chrome, Edge or Chromium.');
  installWithApt(['chromium'], ['fonts-noto-cjk']);
  const installed = onPath('chromium');
  if (installed) return { path: installed };
  try {
    return await unpackChromium();
  } catch (error) {
    throw new Error(
      `No browser: put Chromium or Chrome on PATH (Debian: apt-get install chromium fonts-noto-cjk). ` +
        `Fetching ${PACKED_CHROMIUM} with npm failed as well: ${error instanceof Error ? error.message : error}`,
    );
  }
}

/** A browser without a window, for pictures and tests. */
export async function launchBrowser(): Promise<Browser> {
  const [{ path, env }, { chromium }] = await Promise.all([findBrowser(), import('playwright-core')]);
  const args = [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--use-angle=swiftshader',
    '--enable-unsafe-swiftshader',
    '--ignore-gpu-blocklist',
    // Only the game itself needs the software that stands in for a graphics card; the rest is quicker without it.
    '--disable-accelerated-2d-canvas',
    '--disable-gpu-rasterization',
    '--autoplay-policy=no-user-gesture-required',
  ];
  // Chromium doesn't start with its own sandbox when root runs it.
  const chromiumSandbox = process.getuid?.() !== 0 && !env;
  try {
    return await chromium.launch({ executablePath: path, args, chromiumSandbox, env: { ...process.env, ...env } });
  } catch (error) {
    throw new Error(`${path} does not start: ${error instanceof Error ? error.message : error}`);
  }
}

/** Installs missing programs where that can be done without asking. `packages` names Debian's package for each. */
export function installPrograms(packages: Readonly<Record<string, string>>): void {
  const missing = () => Object.keys(packages).filter((program) => !onPath(program));
  const wanted = missing().map((program) => packages[program]);
  installWithApt(wanted, hasChineseFont() ? [] : ['fonts-noto-cjk']);
  if (missing().length)
    throw new Error(`${missing().join(' and ')} missing. Debian: apt-get install ${wanted.join(' ')}`);
}

function onPath(...names: string[]): string | null {
  for (const name of names) {
    for (const folder of (process.env.PATH ?? '').split(delimiter)) {
      const path = join(folder, process.platform === 'win32' ? `${name}.exe` : name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {
        // The program isn't in this folder.
      }
    }
  }
  return null;
}

/** The game speaks Chinese: without such a font every text is a row of boxes. */
function hasChineseFont(): boolean {
  const list = spawnSync('fc-list', [':lang=zh-cn', 'family'], { encoding: 'utf8' });
  return list.error !== undefined || list.stdout.trim() !== '';
}

/** Installs what is missing where that can be done without asking; says what is missing elsewhere. */
function installWithApt(programs: string[], fonts: string[]): void {
  const packages = [...programs, ...fonts];
  if (packages.length === 0) return;
  if (process.getuid?.() !== 0 || !onPath('apt-get')) {
    if (fonts.length && !hasChineseFont())
      console.warn('No Chinese font was found: texts may show as boxes. Install Noto Sans CJK.');
    return;
  }
  console.log(`Installing ${packages.join(' and ')} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  for (const args of [['update'], ['install', '-y', '--no-install-recommends', ...packages]]) {
    const { status, stderr } = spawnSync('apt-get', ['-qq', ...args], { env, encoding: 'utf8' });
    if (status !== 0) {
      console.warn(`apt-get ${args[0]} failed: ${stderr.trim()}`);
      return;
    }
  }
}

/** Chromium as an npm package, for machines where nothing may be installed. It can open no window. */
async function unpackChromium(): Promise<BrowserProgram> {
  const folder = resolve('node_modules/.cache/chromium');
  mkdirSync(folder, { recursive: true });
  const require = createRequire(join(folder, 'package.json'));
  const name = PACKED_CHROMIUM.slice(0, PACKED_CHROMIUM.lastIndexOf('@'));
  if (!existsSync(join(folder, 'node_modules', name))) {
    console.log(`Fetching ${PACKED_CHROMIUM} …`);
    const args = ['install', '--prefix', folder, '--no-package-lock', '--no-audit', '--no-fund', PACKED_CHROMIUM];
    execFileSync('npm', args, { stdio: 'pipe' });
  }
  // The package unpacks into the temporary folder, and adds the system's libraries only if told that they are missing.
  const { TMPDIR, LD_LIBRARY_PATH, FONTCONFIG_PATH, AWS_LAMBDA_JS_RUNTIME } = process.env;
  Object.assign(process.env, { TMPDIR: folder, AWS_LAMBDA_JS_RUNTIME: 'nodejs20.x' });
  try {
    const packed = await import(pathToFileURL(require.resolve(name)).href);
    const path: string = await packed.default.executablePath();
    return { path, env: { LD_LIBRARY_PATH: join(folder, 'al2023', 'lib') } };
  } finally {
    const before = { TMPDIR, LD_LIBRARY_PATH, FONTCONFIG_PATH, AWS_LAMBDA_JS_RUNTIME };
    for (const [key, value] of Object.entries(before)) {
      if (value === undefined) delete process.env[key];
      else process.env[key] = value;
    }
  }
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) console.log((await findBrowser()).path);
