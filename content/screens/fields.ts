/**
 * The fields by which the game's code reaches into each scene, by kind. "any" may be of any kind.
 * Scenes without fields are only shown as they are.
 */
export type FieldKind =
  'any' | 'button' | 'label' | 'html' | 'image' | 'list' | 'tab' | 'check' | 'input' | 'view' | 'animation';

/**
 * Keys are scene paths, mostly group and scene joined by a slash. Each value holds names separated
 * by spaces, so 'coinTxt diamondTxt' stands for two labels. Names are case-sensitive and belong to
 * their scene: 'tips' is a label in common/ToastItem but a box, listed under "any", in
 * common/LoadingView. The entries mirror the var names in the scene files, as BuyBtn of
 * WeaponShop/WeaponItem does, so rename both together. The compiler rejects an unknown kind, but
 * as keys and values are plain strings it can't notice a misspelt path or name.
 */
export const neededFields: Record<string, Partial<Record<FieldKind, string>>> = {
  'Battle/ArrowItem': {
    image: 'Arrow Icon',
  },
  'Battle/BattleView': {
    any: 'Handler Joystick JoystickRight SkillBtn_0 SkillBtn_1 SkillBtn_2 SkillBtn_3 SkillBtn_4 Background drogonBox ExpPro frame1 HelpBack image_MessageBg Joy_skill kill_remain Lv_Exp mask_0 mask_1 mask_2 mask_3 mask_4 maskSprite_0 maskSprite_1 maskSprite_2 maskSprite_3 maskSprite_4 skill0_name skill1_name skill2_name skill3_name skill4_name SkillChoose adapter',
    button: 'BtnAd BtnHelp',
    label: 'Exp HelpTxt Kill Level Remain SkillName_1 SkillName_2 SkillName_3',
    image: 'SkillIcon_1 SkillIcon_2 SkillIcon_3',
    list: 'list_kilMessage list_task',
  },
  'Battle/BoxHp': {
    any: 'HpMask',
    image: 'hp',
  },
  'Battle/DropItemName': {
    html: 'html_name',
  },
  'Battle/HeroHp': {
    any: 'HpMask mvp',
    label: 'HeroName Hp Level',
    image: 'hp',
  },
  'Battle/killMesageItem': {
    html: 'html_killMes',
  },
  'Battle/TaskItem': {
    label: 'text_name text_progress',
    image: 'image_bg',
  },
  'BattleADBox/BattleADBox': {},
  'BattleModel/BattleModel': {
    any: 'item0 item1 adapter',
    button: 'btn_career btn_close btn_dan',
    list: 'CareerList LevelList',
    tab: 'tab',
    animation: 'ani1 ani2',
  },
  'BattleModel/CareerItem': {
    button: 'btn',
  },
  'BattleModel/LevelItem': {
    any: 'lock',
    button: 'btn',
    label: 'text_num',
    html: 'html_tips',
  },
  'BattleResult/BattleRslt': {
    any: 'adNormal adSpecial danRes_box expPro_img expRate_txt mvpIcon_img normalRes_box roleView_img adapter',
    button: 'double_btn normal_btn',
    label: 'danRequire_txt expBarNum_txt expNum_txt lvNum_txt',
    image: 'rank_img resTitle_img',
    view: 'boxView danView',
  },
  'BattleResult/BattleRsltBox': {
    any: 'chestEff_img chestPro_img',
    image: 'chestIcon_btn',
  },
  'BattleResult/BattleRsltDan': {
    any: 'danstar_box',
    html: 'dan_txt',
    image: 'danIcon_img',
  },
  'BattleResult/BattleRsltDanStar': {
    any: 'danStar_img',
    animation: 'addAni',
  },
  'BattleResult/BattleRsltItem': {
    label: 'career_txt itemNum_txt text_level',
    image: 'itemBG_img itemIcon_img',
  },
  'BattleResult/BattleRsltRank': {
    any: 'btnGroup adapter',
    button: 'BtnReward double_btn',
    label: 'none_txt',
    list: 'list rewardList',
  },
  'BattleResult/BattleRsltRankItem': {
    label: 'kill_txt name_txt rankTxt',
    image: 'bg rankIcon',
  },
  'BattleResult/BattleRsltRebirth': {
    any: 'expPro_img expRate_txt mvpIcon_img roleView_img adapter',
    button: 'btn_addFighting btn_again btn_continue btn_toLobby',
    label: 'expBarNum_txt lvNum_txt text_addFighting text_again text_continue text_toLobby',
    image: 'rank_img resTitle_img',
  },
  'BattleResult/DanChange': {
    any: 'box',
    image: 'danIcon_img',
  },
  'BattleResult/PlunderView': {},
  'Boss/BossResult': {
    any: 'adapter',
    button: 'BtnReward',
    label: 'none_txt',
    list: 'list rewardList',
  },
  'Boss/bossResultItem': {
    label: 'dmg_txt name_txt rankTxt',
    image: 'bg rankIcon',
  },
  'Boss/BossUI': {
    any: 'image_hp image_hpMask adapter',
    label:
      'text_bossHp text_boxCD text_damage_0 text_damage_1 text_damage_2 text_damage_3 text_damage_4 text_damage_5 text_damageMe text_name_0 text_name_1 text_name_2 text_name_3 text_name_4 text_name_5 text_nameMe text_title',
    image: 'image_bossIcon',
  },
  'Boss/KillBossTip': {
    label: 'text_killName text_killTip',
  },
  'BossChallenge/BossChallenge': {},
  'BossChallenge/BossChallengeEquip': {},
  'BossTicket/BossTicket': {
    any: 'adNormal adSpecial',
    button: 'btn_ad btn_close',
    label: 'text_tip',
  },
  'BuyCurrency/BuyCoin': {
    any: 'adNormal adSpecial Icon',
    button: 'ad_Btn close_btn',
    label: 'diamond_txt',
  },
  'BuyCurrency/BuyDiamond': {
    any: 'adNormal adSpecial Icon',
    button: 'ad_Btn close_btn',
    label: 'diamond_txt',
  },
  'Chat/Chat': {
    any: 'image_listBg adapter',
    button: 'btn_chat',
    list: 'list_chat',
  },
  'Chat/ChatItem': {
    button: 'btn_chat',
    label: 'text_chat',
  },
  'common/AlertView': {
    button: 'btnClose btnConfirm',
    label: 'content',
  },
  'common/BackTips': {
    button: 'btn_no btn_yes',
    label: 'text_no text_tips text_yes',
  },
  'common/BattleLoading': {
    animation: 'ani1',
  },
  'common/CurrencyView': {
    any: 'buyCoin buyDiamond',
    label: 'coinTxt diamondTxt',
  },
  'common/LoadingView': {
    any: 'pro sprite_pro tips title_img',
    label: 'text_tipsTitle',
    html: 'tipsTxt',
  },
  'common/ToastItem': {
    any: 'back',
    label: 'tips',
  },
  'Dan/DanItem': {
    any: 'adIcon_img current_dan Finished HightLight Img_lineBlack Img_lineLight lockedMask Redpoint starBox text_light',
    button: 'BtnReward',
    label: 'RewardName',
    html: 'DanName',
    image: 'DanIcon RewardIcon Text_bg',
    view: 'roleFrame_img',
  },
  'Dan/DanReward': {
    any: 'adapter',
    button: 'allGet_btn BtnClose',
    label: 'tip',
    list: 'list',
  },
  'Dan/DanRole': {
    image: 'Icon RoleBg',
  },
  'Dial/Dial': {
    any: 'arrows red adapter',
    button: 'btn_ad btn_close btn_free btn_jackpot btn_reset btn_select btn_ticket',
    label: 'text_tickCount timeCD_txt',
    view: 'reward_1 reward_2 reward_3 reward_4 reward_5 reward_6',
    animation: 'ani1 ani2',
  },
  'Dial/Jackpot': {
    button: 'btn_close',
    html: 'selectText_1 selectText_2 selectText_3',
    list: 'list',
    tab: 'tab',
  },
  'Dial/RewardItem': {
    any: 'box btn haveGot image_fragment image_mask light Lock selected',
    label: 'text_count text_name',
    image: 'bg icon',
  },
  'DiscountsBox/DiscountsBox': {
    button: 'btn_buy btn_close',
    label: 'text_buy text_num_1 text_num_2 text_num_3',
    image: 'image_bg_1 image_bg_2 image_bg_3 image_icon_1 image_icon_2 image_icon_3',
    animation: 'ani1',
  },
  'EquipSuit/EquipItem': {
    any: 'image_mask',
    label: 'lv_txt',
    image: 'image_bg image_icon',
  },
  'EquipSuit/EquipSuit': {
    any: 'tab_0 tab_1 tab_2 tab_3 adapter',
    button: 'btn_close',
    label: 'totalAttr_txt',
    list: 'AttributeList List',
    tab: 'tab',
  },
  'EquipSuit/SuitItem': {
    any: 'unlock',
    button: 'btn_canUnlock btn_way',
    label: 'text_atrrTip text_name',
    image: 'deco_img',
    list: 'list_Atrr list_equip',
  },
  'FirstPack/FirstPack': {
    any: 'image_icon_1_1 image_icon_2_1 image_icon_3_1 image_icon_1_2 image_icon_2_2 image_icon_3_2 box_unlock btn_getted image_mask_1_1 image_mask_2_1 image_mask_3_1 image_mask_1_2 image_mask_2_2 image_mask_3_2',
    button: 'btn_buy btn_close btn_get',
    label: 'text_buy text_day_1 text_day_2 text_day_3 text_get text_getted text_tip_1 text_tip_2 text_tip_3',
    image: 'image_bg_1_1 image_bg_2_1 image_bg_3_1 image_bg_1_2 image_bg_2_2 image_bg_3_2',
  },
  'FlyBox/FlyBox': {},
  'FlyBox/FlyBoxItem': {},
  'FlyBox/FlyBoxView': {},
  'Ghost/BackLook': {
    any: 'adapter',
    button: 'btn_backLook',
  },
  'Ghost/GhostMiniItem': {
    any: 'image_alive image_chat image_die self_img',
    label: 'text_alive text_chat text_die',
    image: 'image_bg',
  },
  'Ghost/GhostMiniList': {
    any: 'adapter',
    list: 'list_ghostMini',
  },
  'Ghost/GhostRslt': {
    any: 'exp_mask roleView_img adapter',
    button: 'btn_lose btn_win double_btn',
    label: 'expBarNum_txt expNum_txt lvNum_txt text_btnLose text_btnWin',
    image: 'resTitle_img',
    list: 'rewardList',
  },
  'Ghost/GhostTime': {
    any: 'dBox mBox adapter',
    label: 'text_title',
    image: 'd10 d1 m10 m1 s10 s1',
    animation: 'ani1',
  },
  'Ghost/GhostTip': {
    any: 'kill_tip adapter',
    label: 'text_name_1 text_name_2',
    image: 'image_tip',
    animation: 'ani1',
  },
  'Ghost/GhostUI': {},
  'Ghost/RewardItem': {
    label: 'career_txt lv_txt num_txt',
    image: 'frag_img itemIcon quality_bg',
  },
  'GhostRandom/GhostRandom': {
    any: 'btn_group hand image_selectGhostKing image_selectGhostMini qian_box xuanwoEff_bg xuanwoEff_bgbg xuanwoEff_img adapter',
    button: 'ad_btn again_btn btn_qian rd_btn xuanwo_btn',
    label: 'ad_txt count_txt rd_txt result text_again',
    image: 'image_ghostKing_name image_ghostMini_name',
    animation: 'ani1 ani2 ani3',
  },
  'GM/BossSkillTest': {
    any: 'boss_skill_0 boss_skill_1 boss_skill_2 boss_skill_3',
    button: 'btn_close btn_noCd',
    input: 'roleIndex',
  },
  'GM/GMView': {
    any: 'plane',
    button:
      'btn_allWeapon btn_UIVisible BtnAICareer BtnAICount btnBossSkillTest BtnClearData BtnDan BtnDiamond BtnEquip BtnExp BtnGM BtnGold BtnKill BtnLanguage BtnLevel btnRank BtnReduceHp BtnRole BtnSkill BtnStopAI BtnUnlockSuit BtnWeaponSkin shaderCompile viewTest_btn',
    input: 'input_rank inputAICount inputEquip inputGold inputSkill inputView languageInput suitInput',
  },
  GuideView: {},
  'LevelReward/LevelReward': {
    any: 'adapter',
    button: 'close_btn',
    label: 'tip',
    list: 'levelRewardList',
  },
  'LevelReward/LevelRewardItem': {
    any: 'ad_cover_img ad_finish_img ad_lockIcon ad_redPoint ad_videoIcon adNormal adSpecial circleLight_img cover_img finish_img lineBgF lockIcon redPoint',
    button: 'ad_btn allGet_btn normal_btn',
    label: 'ad_unlock_txt adNum_txt levelNode_txt num_txt unlock_txt',
    image: 'ad_chest ad_propItem chest circle propItem',
    view: 'ad_roleItem roleItem',
    animation: 'shake1 shake2',
  },
  'LevelReward/LevelRewardProp': {},
  'LevelReward/LevelRewardRole': {
    image: 'Icon',
  },
  'Lobby/LobbyView': {
    any: 'levelReward roleImg box_firstPack buyIcon charge_eff dial_eff dial_red entryLocked_tip entryUnlock_box entryUnlock_light equip_red expBar image_guide lv_red newbie_eff newbieLight particle1 particle2 red_firstPack shop_red sign2_eff sign_red signTips suit_eff suitLight task_red adapter',
    button:
      'AdBuyBtn addCoin addDiamond btn_firstPack btn_rebirth btnSet buyBtn deleteBtn dial equip hero IAPShop newbie shop shopBtn sign2 sign suit task weaponSkin',
    label: 'coinTxt delTip_txt diamondTxt lvTxt price signTipsTxt text_free TotalIncome',
    image: 'entryUnlock_eff WeaponSkinIcon',
    view: 'MergeEffect Slot_0 Slot_1 Slot_2 Slot_3 Slot_4 Slot_5 Slot_6 Slot_7 Slot_8 Slot_9 Slot_10 Slot_11',
    animation: 'ani1 ani2 ani3 entryAni fstAni',
  },
  'Lobby/MergeEffect': {
    image: 'equip_1 equip_2',
    animation: 'ani1',
  },
  'Lobby/SlotItem': {
    any: 'Icon bg image_ad plus_bg',
    label: 'itemLv_txt moneyText text',
    animation: 'ani1 ani2',
  },
  'Matching/MatchingGhostKing': {
    label: 'text_GhostKing_name',
    image: 'image_GhostKingIcon image_title',
    list: 'list_role',
    animation: 'ani1',
  },
  'Matching/MatchingGhostMini': {
    label: 'text_GhostKing_name',
    image: 'image_GhostKingIcon image_title',
    list: 'list_role',
    animation: 'ani1',
  },
  'Matching/MatchingItem': {
    any: 'nameBg_img',
    label: 'text_name',
    image: 'image_icon',
  },
  'Matching/MatchingPVP': {
    image: 'image_title',
    list: 'list_role',
    animation: 'ani1',
  },
  'MiJing/MiJing': {
    any: 'roleImg image_rankBg adapter',
    button:
      'btn_close btn_startAd btn_startFree btn_startTick btn_sweepingAd btn_sweepingFree btn_sweepingTick',
    label:
      'text_count text_rank text_startAd text_startFree text_startTick text_sweepingAd text_sweepingFree text_sweepingTick text_title',
    list: 'rewardList',
  },
  'MiJing/MiJingItem': {
    label: 'career_txt text_lv',
    image: 'bg icon',
  },
  'NewbieEquip/EquipItem': {
    any: 'light_img',
    label: 'career_txt',
    image: 'itemIcon quality_bg',
  },
  'NewbieEquip/NewbieEquip': {
    any: 'equip_box',
    button: 'close_btn get_btn',
    image: 'desc_img',
  },
  'OfflineEarning/OfflineEarning': {
    any: 'CoinItem coinLight_img DiamondItem gemLight_img',
    button: 'ad_Btn close_Btn off_btn',
    label: 'diamond_txt gold_txt',
    image: 'timer_img',
  },
  'Rank/RankItem': {},
  'Rank/RankView': {},
  'Rebirth/Chapter': {
    any: 'lineBox',
    view: 'levelItem_1 levelItem_2 levelItem_3 levelItem_4 levelItem_5 levelItem_6 levelItem_7 levelItem_8 levelItem_9 levelItem_10 levelItem_11 levelItem_12 levelItem_13 levelItem_14 levelItem_15 levelItem_16 MiJing_1 MiJing_2 MiJing_3 MiJing_4',
  },
  'Rebirth/LevelItem': {
    any: 'finish_dan finish_flowers image_current image_hander image_light image_nameBg',
    button: 'btn_dan btn_flowers',
    label: 'text_shilian',
    html: 'html_name',
  },
  'Rebirth/MiJingItem': {
    any: 'btn_mijing',
    label: 'text_freeCount text_name',
  },
  'Rebirth/Rebirth': {
    any: 'particle1 particle2 particle3 adapter',
    button: 'btn_close',
    list: 'List',
  },
  'Rebirth/RewardItem': {
    label: 'career_txt text_lv',
    image: 'bg icon',
  },
  'Rebirth/StoryDialog': {
    button: 'btn_close start_btn',
    label:
      'start_txt text_docs text_docsTitle text_name text_nameTitle text_target text_targetTitle text_tips text_tipsTitle title_txt',
    image: 'image_star_1 image_star_2 image_star_3 image_star_4 image_star_5',
    list: 'rewardList',
  },
  'Revive/BossRevive': {
    button: 'btn_ad btn_diamend btn_screenViderAd',
    label: 'text_diamend text_time text_tip',
  },
  'Revive/GhostKingAddTime': {
    button: 'btn_ad btn_continue',
    label: 'text_btn text_skillName text_tips',
  },
  'Revive/GhostMiniRevive': {
    button: 'btn_ad btn_continue',
    label: 'text_btn text_skillName text_tips',
  },
  'Revive/Revive': {
    button: 'btn_ad btn_continue',
    label: 'text_kill text_time text_tip2 text_tip',
  },
  'Reward/CompoundUpGrade': {
    any: 'light',
    button: 'btnContinue btnUp',
    label: 'weaponName_1 weaponName_2 weaponName_3',
    html: 'DecText',
    image: 'ImgWeapon_1 ImgWeapon_2 ImgWeapon_3',
    animation: 'ani1',
  },
  'Reward/NewWeaponReward': {
    any: 'ImgWeapon light result adapter',
    button: 'btnContinue btnDouble',
    label: 'career_txt PropName RewardNum zhandouli_num zhandouli',
    image: 'equip_1 equip_2 rate_img',
    list: 'list',
    animation: 'ani1',
  },
  'Reward/RewardItem': {
    any: 'frag_img lock_img',
    label: 'career_txt lv_txt num_txt',
    image: 'image_quality itemIcon quality_bg',
  },
  'Reward/RewardUI': {
    any: 'AdBtnGroup aniBox effect model_img adapter',
    button: 'continue_btn double_btn normal_btn',
    image: 'box_icon box_mask',
    list: 'rewardList',
    animation: 'ani1',
  },
  'Reward/VideoBoxView': {
    any: 'ImgWeapon light',
    button: 'btnClose btnGetReward',
    label: 'weaponName',
    html: 'DecText',
    image: 'weaponBg',
    animation: 'ani1',
  },
  'RoleAndEquip/EquipItem': {
    any: 'btn red',
    label: 'career_txt text_lv use',
    image: 'bg icon',
  },
  'RoleAndEquip/RoleAndEquipView': {
    any: 'blockMask skillItem_1 skillItem_2 skillItem_3 roleUI_touchArea AttributePanel equipAttributePanel_img EquipPanel equipSuitPre_bg equipSuitPre image_equipSuitRed locked Plane PowerTips red1 red2 red3 red4 red5 red6 role_roleImg RolePanel RoleVBox RunePanel runeTab skillDesc_bg unlocked adapter',
    button:
      'btn_suit BtnAd BtnAttribute1 BtnAttribute2 btnClose BtnEquipLeft BtnEquipRight BtnLeft BtnRight btnSale BtnWay jump2Level_btn saleRune_btn',
    label:
      'AttackCount AttackCountTip equipTab_txt PowerDiffTxt PowerTxt roleTab_txt rune_tab_name1 rune_tab_name2 rune_tab_name3 rune_tab_name4 rune_tab_name5 rune_tab_name6 runeTab_txt SkillName_1 SkillName_2 SkillName_3 tab_name_1 tab_name_2 tab_name_3 tab_name_4 tab_name_5 tab_name_6 text_equipSuitPre Text_lockDesc Txt_Desc Txt_Nick',
    html: 'skillDesc1_txt skillDesc2_txt skillDesc3_txt',
    image: 'career powerArrow_img quality',
    list: 'AttributeList equipList runeList',
    tab: 'tab TabEquip TabRune',
    view: 'CurrencyView equip_1 equip_2 equip_3 equip_4 equip_5 equip_6 rune1 rune2 rune3 rune4 rune5 rune6',
  },
  'RoleAndEquip/RoleItem': {
    any: 'RoleBg ImgMask Lock',
    label: 'State',
    image: 'career Icon state_bg',
  },
  'RoleAndEquip/RuneItem': {
    any: 'btn',
    label: 'text_lv use',
    image: 'bg icon',
  },
  'RoleAndEquip/SaleEquipItem': {
    any: 'selected_frame selected',
    button: 'btn',
    label: 'text_lv',
    image: 'icon',
  },
  'RoleAndEquip/saleSelectItem': {
    any: 'image_select',
    button: 'btn',
    html: 'html_text',
  },
  'RoleAndEquip/SkinItem': {},
  'RoleAndEquip/WearEquipItem': {
    any: 'btn light red',
    label: 'text_lv',
    image: 'bg icon',
  },
  'RoleAndEquip/WearRuneItem': {
    any: 'btn lock_txt ad_btn light red',
    label: 'text_lv',
    image: 'bg icon',
  },
  'RoleAndEquip/WinBulkSale': {
    any: 'blockMask btn_level btn_quality bg_level bg_quality',
    button: 'BtnClose BtnSell',
    label: 'DiamondsNum tip',
    html: 'html_level html_quality',
    list: 'list_level list_quality list',
  },
  'RoleAndEquip/WinEquipDes': {
    any: 'suitBox',
    button: 'btnClose btnDown btnUse',
    label: 'career_txt equipName lvTxt quality_txt suitAttr_txt suitAttrValue_txt zhandouli_num zhandouli',
    image: 'icon ItemBg',
    list: 'list suitList',
  },
  'RoleAndEquip/WinRuneDes': {
    button: 'btnClose btnDown btnUse',
    label: 'equipName lvTxt zhandouli_num zhandouli',
    image: 'icon ItemBg',
    list: 'list',
  },
  'SelectSkill/AdSelectSkill': {
    any: 'frame_0 frame_1 frame_2',
    button: 'btn_0 btn_1 btn_2',
    label: 'text_name_0 text_name_1 text_name_2',
    image: 'skill_icon_0 skill_icon_1 skill_icon_2',
    animation: 'ani1',
  },
  'SelectSkill/AdvanceSkill': {},
  'SelectSkill/SelectSkill': {
    any: 'skill_icon_0 skill_icon_1 skill_icon_2 hand recIcon',
    button: 'btn_ad btn_free btn_tick',
    label: 'desc_0 desc_1 desc_2 text_name_0 text_name_1 text_name_2 tip_txt',
    image: 'recommand',
    animation: 'ani1 tips',
  },
  'Setting/Service': {
    button: 'btn_close btn_copy btn_privacy',
    label: 'text_email text_tip',
  },
  'Setting/Setting': {
    any: 'box_exchange',
    button: 'btn_close btn_exchange btn_privacy btn_service',
    label: 'text_deviceID text_music text_shake text_sound',
    check: 'check_music check_shake check_sound',
    input: 'Input_code',
  },
  'Sign/Sign': {
    any: 'Light_1 Light_2 Light_3 Light_4 Light_5 Light_6 Light_7 mask_1 mask_2 mask_3 mask_4 mask_5 mask_6 mask_7 adapter',
    button: 'btnClose btnSign',
    label: 'count_1 count_2 count_3 count_4 count_5 count_6',
    image: 'item_1 item_2 item_3 item_4 item_5 item_6',
  },
  'Strengthen/Strengthen': {},
  'SupportBox/SupportBox': {},
  'Task/ActiveItem': {
    any: 'itemIcon_btn cover_img finish_img redpoint_img rotate_ani',
    label: 'count_txt progress_txt',
    image: 'active_bg',
    animation: 'shake',
  },
  'Task/Task': {
    any: 'activeItemBox progress_img rotate_ani adapter',
    button: 'close_btn',
    label: 'active_txt',
    list: 'taskItem_list',
  },
  'Task/TaskItem': {
    any: 'adNormal adSpecial lightningIcon_img normalBox redpoint_img',
    button: 'click_btn',
    label: 'activeNum_txt btn_txt cd_txt diamondNum_txt limitCD_txt taskName_txt taskPro_txt',
    image: 'limitFlag_img',
  },
  'TextDelayShow/TextDelayShow': {
    any: 'image_mask',
    button: 'btn_close',
    label: 'text_btn text_str',
    animation: 'ani1',
  },
  'TreasureShop/ChestItem': {
    any: 'chestIcon_img',
    button: 'buy_btn',
    label: 'count_txt price_txt',
    image: 'tip',
  },
  'TreasureShop/CoinItem': {},
  'TreasureShop/EquipItem': {
    any: 'icon saleOut_img',
    button: 'ad_btn buy_btn free_btn',
    label: 'career_txt price_txt text_lv',
    image: 'bg',
  },
  'TreasureShop/ExtraChestItem': {},
  'TreasureShop/FreeItem': {
    any: 'adBox adNormal adSpecial bonus_img redpoint',
    button: 'buy_btn',
    label: 'itemCount_txt',
    image: 'itemIcon',
  },
  'TreasureShop/GemItem': {
    any: 'bonus_img',
    button: 'buy_btn iap_btn',
    label: 'count_txt price_txt',
    image: 'itemIcon',
  },
  'TreasureShop/IAPShop': {
    any: 'iapPanel list packPanel unlock_btn adapter',
    button: 'close_btn pass_btn pass_week_btn',
    label: 'last_txt passPrice_txt passPrice_week_txt unlock_txt',
    view: 'currencyView',
  },
  'TreasureShop/PackItem': {
    any: 'itemSet',
    button: 'ad_btn iap_btn',
    label: 'daily_tip_txt price_txt',
    image: 'packIcon_img packName_img',
  },
  'TreasureShop/PackItemItem': {},
  'TreasureShop/Shop': {
    any: 'equipPanelBox freeItemBox itempanelBox list adapter',
    button: 'close_btn refresh_btn',
    label: 'limitTime_txt',
    view: 'currencyView',
  },
  'TreasureShop/SkinItem': {},
  'WeaponShop/WeaponItem': {
    any: 'weapon',
    button: 'BuyBtn',
    label: 'fightNum lockTxt price text_Level weaponName',
    image: 'bg moneyIcon',
  },
  'WeaponShop/WeaponShop': {
    any: 'adapter',
    button: 'btn_close',
    list: 'list',
    view: 'CurrencyView',
  },
  'WeaponSkin/NewWeaponSkin': {
    any: 'ImgWeapon adapter',
    button: 'btnContinue btnDouble',
    label: 'career_txt PropName RewardNum',
    image: 'rate_img',
    list: 'list',
  },
  'WeaponSkin/WeaponSkin': {
    any: 'adapter',
    button: 'btn_close',
    label: 'text_weapon_0 text_weapon_1 text_weapon_2',
    list: 'list',
    tab: 'tab',
  },
  'WeaponSkin/WeaponSkinItem': {
    any: 'bg image_fragment image_pre_mask pre_bg text_define using',
    button: 'btn_unlock btn_way',
    label: 'career_txt text_fragment_num text_name text_tip',
    image: 'Icon image_pre weapon_bg',
    list: 'attr_list',
  },
  'WeapSkinTrial/WeapSkinTrial': {
    any: 'pre_mask',
    button: 'btn_close btn_trial',
    label: 'career_txt text_attr text_des text_name text_tip_bottom',
    html: 'html_fragmentCount',
    image: 'pre weapon_bg weapon_icon',
    list: 'list_attr',
  },
};
