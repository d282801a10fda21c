/** Simplified characters, each followed by its traditional form. Left out are those that are right in both scripts. */
const characters =
  '万萬与與专專业業东東丢丟两兩严嚴个個临臨为為举舉么麼义義乌烏乐樂习習乡鄉书書买買乱亂争爭于於亏虧云雲产產亩畝亲親' +
  '亿億仅僅从從仪儀们們价價众眾优優会會伞傘传傳伤傷体體余餘侠俠债債倾傾儿兒兑兌关關兴興养養兽獸内內册冊写寫军軍冲衝' +
  '决決况況冻凍净淨准準凉涼减減凑湊几幾凭憑凯凱凶兇击擊凿鑿则則刚剛创創删刪别別剑劍剧劇劝勸办辦务務动動励勵劲勁劳勞' +
  '势勢勋勳匀勻区區医醫华華协協单單卖賣卫衛却卻厅廳历歷厉厲压壓厨廚参參双雙发發变變叠疊台臺叶葉号號后後吓嚇吗嗎听聽' +
  '启啟员員咸鹹响響哑啞哗譁唤喚啸嘯喷噴嘘噓嘱囑噜嚕团團园園围圍国國图圖圆圓圣聖场場坏壞块塊坛壇坞塢坟墳垦墾垫墊墙牆' +
  '壮壯声聲壳殼壶壺处處备備复復够夠头頭夹夾夺奪奖獎妆妝婴嬰学學宝寶实實审審宫宮宽寬宾賓对對寻尋导導寿壽将將尔爾尘塵' +
  '尽盡层層届屆属屬岁歲岗崗岭嶺崭嶄巅巔币幣师師帐帳帜幟带帶帮幫干乾并並广廣庄莊库庫应應庙廟废廢开開弃棄张張弥彌弯彎' +
  '弹彈强強归歸当當录錄径徑怀懷态態总總恶惡悬懸惊驚愿願慑懾懒懶戏戲战戰户戶扑撲执執扩擴扫掃扰擾抡掄抢搶护護报報担擔' +
  '拐柺拟擬拢攏拥擁拦攔拨撥择擇挂掛挠撓挡擋挣掙挥揮捞撈损損捡撿换換捣搗据據掷擲掸撣掺摻揽攬搁擱搂摟携攜摆擺摇搖摊攤' +
  '撑撐攒攢敌敵数數斋齋斗鬥斩斬断斷无無旧舊时時显顯晋晉晒曬晓曉晕暈晖暉暂暫术術机機杀殺杂雜权權条條来來极極枪槍柜櫃' +
  '标標栈棧栏欄树樹样樣档檔桥橋桩樁梦夢楼樓槛檻横橫檐簷欢歡残殘毕畢气氣汉漢汤湯沟溝没沒泄洩泪淚泼潑泽澤洒灑浅淺浆漿' +
  '浇澆浑渾浓濃涂塗润潤涨漲渊淵渍漬渐漸渔漁温溫湾灣湿溼滚滾满滿滩灘潜潛灭滅灯燈灵靈灾災炉爐炖燉点點炼煉烂爛烛燭烟煙' +
  '烦煩烧燒烫燙热熱爱愛爷爺牵牽状狀独獨狮獅猎獵猫貓献獻环環现現电電画畫疗療疮瘡瘾癮盏盞盐鹽盖蓋盗盜盘盤着著睁睜矿礦' +
  '码碼砖磚砚硯砺礪础礎确確碍礙礼禮禄祿禅禪离離种種积積称稱稳穩窍竅窑窯窝窩窥窺竖豎竞競笃篤笋筍笔筆笺箋笼籠筑築筛篩' +
  '筹籌签籤简簡类類粮糧紧緊纠糾红紅约約级級纪紀纳納纶綸纷紛纸紙纹紋线線练練组組细細终終经經绑綁结結绕繞绘繪给給络絡' +
  '绝絕统統绣繡继繼绩績续續绳繩维維绵綿绷繃绿綠缕縷编編缘緣缝縫缠纏缩縮缮繕网網罗羅罚罰职職联聯胆膽胜勝脉脈脑腦脚腳' +
  '脱脫脸臉腊臘腾騰舆輿艺藝节節芦蘆苍蒼苏蘇荆荊荐薦荞蕎荡蕩荣榮药藥莲蓮获獲萝蘿营營萧蕭萨薩虑慮虚虛蚀蝕蛊蠱蛮蠻蜡蠟' +
  '蝉蟬补補袭襲装裝见見观觀规規览覽觉覺觑覷触觸誉譽计計订訂认認讨討让讓训訓议議记記讲講许許论論讽諷设設访訪诀訣证證' +
  '评評识識诈詐词詞试試诚誠诛誅话話该該详詳语語误誤说說诵誦请請诸諸诺諾读讀课課谁誰调調谈談谊誼谜謎谢謝谣謠谱譜谶讖' +
  '负負贡貢财財贤賢败敗账賬货貨质質贪貪购購贯貫贴貼贵貴费費贺賀贼賊资資赊賒赋賦赏賞赔賠赚賺赛賽赞贊赠贈赢贏赶趕跃躍' +
  '踪蹤车車轩軒转轉轮輪软軟轴軸轻輕载載轿轎较較辅輔辈輩辑輯输輸辕轅辞辭辩辯边邊达達过過运運还還这這进進远遠连連迟遲' +
  '迹跡适適选選递遞遗遺遥遙邻鄰释釋里裡针針钉釘钓釣钟鐘钥鑰钧鈞钱錢钻鑽铁鐵铃鈴铜銅铠鎧银銀铸鑄铺鋪链鏈销銷锁鎖锄鋤' +
  '锅鍋锈鏽锋鋒锏鐧锐銳错錯锤錘锦錦键鍵锻鍛镇鎮镖鏢镜鏡长長门門闪閃闭閉问問闯闖闲閒间間闹鬧闻聞阁閣队隊阳陽阴陰阵陣' +
  '阶階陆陸险險随隨隐隱难難雇僱雾霧霉黴静靜页頁顶頂项項顺順须須顾顧顿頓预預领領频頻颗顆题題颜顏额額颠顛风風飘飄飞飛' +
  '饭飯饮飲饱飽饷餉饼餅饿餓馆館馒饅马馬驮馱驱驅驳駁驴驢驻駐驼駝驾駕驿驛骂罵骆駱验驗骑騎骗騙骡騾鱼魚鲸鯨鸟鳥鸡雞鸢鳶' +
  '鸣鳴鸭鴨鸽鴿鸾鸞鸿鴻鹅鵝鹤鶴麦麥黄黃鼋黿齐齊龇齜龙龍';

/** Where a character has another form than usual. */
const words =
  '签到簽到 舍不得捨不得 干什么幹什麼 划去劃去 萝卜蘿蔔 回音迴音 面摊麵攤 里路里路 一只一隻 那只那隻 是只是隻 ' +
  '本周本週 上周上週 下周下週 每周每週 注明註明 批准批准 不准不准 注销註銷';

/** Traditional characters, too, of other words: 皇后, 干戈. A text that is in traditional script already keeps them. */
const inBothScripts = '于云余准凶几台后咸干斗里涂着雇霉';
/** Traditional forms that simplified texts know as well: 著名, 乾坤. */
const saysNothing = '著乾';

const forms = new Map(words.split(' ').map(pair => [pair.slice(0, pair.length / 2), pair.slice(pair.length / 2)]));
/** Always one, where a simplified character may have several traditional forms. */
const simplified = new Map<string, string>();
for (const [from, to] of forms) for (const [index, sign] of [...to].entries()) simplified.set(sign, from[index]);
for (let index = 0; index < characters.length; index += 2) {
  forms.set(characters[index], characters[index + 1]);
  simplified.set(characters[index + 1], characters[index]);
}

const known = new RegExp(`${[...forms.keys()].filter(key => key.length > 1).join('|')}|[\u4e00-\u9fff]`, 'g');
const telling = [...forms.values()].filter(form => form.length === 1 && !saysNothing.includes(form));
const onlyTraditional = new RegExp(`[${telling.join('')}]`);
const changed = [...forms.keys()].filter(key => key.length === 1 && !inBothScripts.includes(key));
const onlySimplified = new RegExp(`[${changed.join('')}]`);

/** A text in traditional script, as well as a small table can tell. The world's texts are converted by the build. */
export function inTraditional(text: string): string {
  const kept = onlyTraditional.test(text) ? inBothScripts : '';
  return text.replace(known, sign => (kept.includes(sign) ? sign : (forms.get(sign) ?? sign)));
}

/** Whether a text holds characters that nobody writes in traditional script. */
export const isInSimplified = (text: string): boolean => onlySimplified.test(text);

const inSimplified = (text: string) => text.replace(/[\u4e00-\u9fff]/g, sign => simplified.get(sign) ?? sign);

/** Whether a text holds another, whichever script either is written in. */
export const isPartOf = (text: string, part: string): boolean => inSimplified(text).includes(inSimplified(part));
