/** The slots of gear, in their order, with the base attributes of their pieces and a name for each quality. */
export const EQUIP_SLOTS = [
  {
    name: '兵刃',
    icon: 'broadsword',
    attrs: ['ATTACK', 'SPEED'],
    names: '铁脊剑 青钢剑 松纹古剑 秋水长剑 龙渊剑 太阿神剑',
  },
  { name: '衣袍', icon: 'robe', attrs: ['HP', 'DEFEND'], names: '粗布短打 青衫 云纹锦袍 金丝软甲 天蚕宝衣 九霄羽衣' },
  {
    name: '头冠',
    icon: 'jewel-crown',
    attrs: ['HP', 'DEFEND'],
    names: '竹斗笠 逍遥巾 束发银冠 紫金冠 七星道冠 通天冠',
  },
  { name: '鞋履', icon: 'boots', attrs: ['SPEED', 'HP'], names: '草履 皂靴 追风靴 踏雪履 凌波履 步云履' },
  { name: '腰带', icon: 'belt', attrs: ['HP', 'DEFEND'], names: '麻绳束腰 牛皮带 狮蛮带 白玉带 蟠龙带 乾坤绦' },
  { name: '指环', icon: 'ring', attrs: ['ATTACK', 'HP'], names: '黄铜戒 银丝戒 翡翠扳指 玄铁指环 七宝指环 日月同辉戒' },
  {
    name: '护腕',
    icon: 'bracer',
    attrs: ['ATTACK', 'DEFEND'],
    names: '布护腕 皮护腕 镔铁护腕 虎啸护腕 麒麟臂甲 擎天护腕',
  },
  {
    name: '玉佩',
    icon: 'gem-pendant',
    attrs: ['ATTACK', 'HP'],
    names: '平安扣 青玉佩 双鱼佩 暖玉螭纹佩 凤鸣佩 昆仑古玉',
  },
].map(({ names, ...slot }) => ({ ...slot, names: names.split(' ') }));

/** A row of `EquipConfigLO`. */
export const equipIdOf = (type: number, quality: number): number => type * 10 + quality;

/** Gear drops from this level on: a player's first minutes are left in peace. */
export const GEAR_LEVEL = 4;
