import { RedPointMgr } from '#framework/redPoints/RedPointMgr';

/** Whether the red point of that id or UI id is on. */
export const isLit = (key: string): boolean => RedPointMgr.ins.getRedPointVod(key).checkLight();
