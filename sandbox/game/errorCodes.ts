import { readdirSync, readFileSync } from 'node:fs';

/** The codes with which the local world refuses, and what the client says then. */
export const ErrorCode = {
  FAILED: -1,
  NOT_ENOUGH: -2,
  NOT_FOUND: -3,
  /** The local world is a stage: it lacks what this command needs. */
  NOT_HERE: -4,
  ACCOUNT_EXISTS: -12001,
  NAME_TAKEN: -12003,
  BAD_SIGNATURE: -12004,
  NO_ROLE: -12005,
  BANNED: -12009,
  BARGAIN_BOUGHT: -92004,
  BARGAIN_EXPIRED: -92005,
  BARGAIN_HELPED: -92008,
  BARGAIN_LOWEST: -92009,
  /** The cart has arrived, or was destroyed. */
  CONVOY_GONE: -122003,
} as const;

const TEXTS: Record<number, string> = {
  [ErrorCode.FAILED]: '操作失败',
  [ErrorCode.NOT_ENOUGH]: '所需物品不足',
  [ErrorCode.NOT_FOUND]: '目标不存在',
  [ErrorCode.NOT_HERE]: '本地世界不支持此操作',
  [ErrorCode.ACCOUNT_EXISTS]: '角色已存在',
  [ErrorCode.NAME_TAKEN]: '名字已被使用',
  [ErrorCode.BAD_SIGNATURE]: '登录信息已失效',
  [ErrorCode.NO_ROLE]: '角色不存在',
  [ErrorCode.BANNED]: '账号已被封禁',
  [ErrorCode.BARGAIN_BOUGHT]: '礼包已购买',
  [ErrorCode.BARGAIN_EXPIRED]: '砍价已过期',
  [ErrorCode.BARGAIN_HELPED]: '玩家已帮砍',
  [ErrorCode.BARGAIN_LOWEST]: '已经最低价',
  [ErrorCode.CONVOY_GONE]: '镖车已经不在路上',
};

const FIRST_TEXT_CODE = -900_001;
const REFUSAL = /\brefuse\(\s*'([^'\n]+)'/g;
const sandbox = new URL('../', import.meta.url);
/** These folders refuse nothing: they only draw or hold rows. */
const SILENT = /^(art|data|skeletons|tables)\b/;

let ownTexts: string[] | undefined;

/** The client fetches all texts when it starts, before any answer has run: so they are read from the sources. */
function textsOfRefusals(): string[] {
  if (!ownTexts) {
    const files = readdirSync(sandbox, { recursive: true, encoding: 'utf8' });
    const speaking = files.filter((file) => /^[^.]+\.ts$/.test(file) && !SILENT.test(file));
    const sources = speaking.map((file) => readFileSync(new URL(file, sandbox), 'utf8')).join('\n');
    ownTexts = [...new Set(Array.from(sources.matchAll(REFUSAL), ([, text = '']) => text))].sort();
  }
  return ownTexts;
}

export function codeOfText(text: string): number {
  const index = textsOfRefusals().indexOf(text);
  if (index < 0) throw new Error(`Sandbox: "${text}" has no code; write it out in a call of refuse`);
  return FIRST_TEXT_CODE - index;
}

/** The data file "errorCode": one "code:text" a line. */
export function errorCodeFile(): string {
  return [...Object.entries(TEXTS), ...textsOfRefusals().map((text) => [codeOfText(text), text])]
    .map(([code, text]) => `${code}:${text}\n`)
    .join('');
}
