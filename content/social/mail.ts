import type { Feature } from '#content/compiler/Feature';

/** The pigeon post. The letters themselves stand with those who send them. */
export const mail: Feature = {
  texts: {
    'mail.letter': '来信',
    'mail.things': '随信附上',
    'mail.empty': '鸽子都在打盹，眼下没有信',
    'mail.deleteAll': '一键删除',
    'confirm.delete.allmail': '删除所有信件？附件尚未领取的会留下。',
    common_week_befor: '{0}周前',
    common_day_befor: '{0}天前',
    common_hour_befor: '{0}小时前',
    common_min_befor: '{0}分钟前',
    mail_guoqi_tips1: '{0}周后过期',
    mail_guoqi_tips2: '{0}天后过期',
    mail_guoqi_tips3: '{0}小时后过期',
    mail_guoqi_tips4: '{0}分钟后过期',
  },
};
