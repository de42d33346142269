interface BuffLook {
  name: string;
  desc: string;
  emblem: string;
  /** The animation that its bearer wears. */
  aura?: string;
  /** Whether the battle itself announces it when it sets in. */
  isAnnounced?: boolean;
}

/** How the sample buffs are shown, by their id. Their presentations are called `BUFF_<id>`. */
export const BUFF_LOOKS: Readonly<Record<string, BuffLook>> = {
  STUN: { name: '眩晕', desc: '无法行动。', emblem: 'knocked-out-stars', isAnnounced: true },
  FROZEN: { name: '冻结', desc: '被寒冰封住，无法行动。', emblem: 'frozen-block', aura: 'frozen' },
  SILENCE: { name: '沉默', desc: '无法施展功法。', emblem: 'silenced' },
  BREACH: { name: '破防', desc: '防御降低。', emblem: 'broken-shield' },
  FROST: { name: '受寒', desc: '叠满3层时冻结。', emblem: 'snowflake-2', aura: 'frost' },
  BURN: { name: '灼烧', desc: '火毒发作时受到伤害。', emblem: 'flame', aura: 'burn' },
  BLEED: { name: '流血', desc: '持续失去生命。', emblem: 'bleeding-wound', aura: 'bleed' },
  POISON: { name: '中毒', desc: '持续失去生命。', emblem: 'poison-gas', aura: 'poison' },
  WARCRY: { name: '战意', desc: '攻击提高。', emblem: 'crossed-swords', aura: 'warcry' },
  LIGHT_FEET: { name: '轻身', desc: '闪避提高。', emblem: 'wingfoot', aura: 'swift' },
  SWIFT: { name: '迅捷', desc: '出手速度提高。', emblem: 'whirlwind', aura: 'swift' },
  STILL_WATER: { name: '止水', desc: '护盾吸收伤害。', emblem: 'lotus', isAnnounced: true },
};
