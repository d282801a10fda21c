/** Simplified characters that the pictures are written with, each followed by its traditional form. */
const pairs =
  '万萬与與专專临臨义義书書买買争爭云雲亿億众眾传傳伤傷体體军軍净淨减減击擊剑劍务務动動勋勳单單历歷双雙台臺后後听聽启啟员員啸嘯圣聖备備复復奖獎婴嬰宝寶寿壽尽盡层層' +
  '属屬师師开開强強归歸录錄态態总總愿願战戰护護报報揽攬数數斩斬无無时時杀殺来來气氣满滿灯燈灵靈炼煉状狀疗療盖蓋礼禮禄祿禅禪积積竞競签籤红紅级級练練组組经經缘緣联聯' +
  '胜勝苍蒼荐薦荣榮莲蓮虚虛装裝观觀觉覺誉譽论論访訪诀訣试試读讀贡貢败敗购購资資赏賞赛賽赠贈转轉载載输輸运運进進遥遙钻鑽铜銅银銀铸鑄锁鎖长長门門闪閃问問阵陣阶階预預' +
  '领領飞飛驱驅鸾鸞鸿鴻黄黃龙龍柜櫃请請';

const traditional = new Map<string, string>();
for (let index = 0; index < pairs.length; index += 2) traditional.set(pairs[index], pairs[index + 1]);

export const inTraditional = (text: string): string =>
  text.replace(/[\u4e00-\u9fff]/g, sign => traditional.get(sign) ?? sign);
