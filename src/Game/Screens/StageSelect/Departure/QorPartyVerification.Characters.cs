/*
 * Fills the party display with the leader, the members and the helper for the selected stage.
 * UpdatePartyData, UpdateNPCInfo and UpdateHelperInfo start from the selected deck or the helper's
 * row and share ShowFace, ShowLevel and ShowBonus, so all icons follow the same rules. The stage
 * can replace members through MemberAt and levels through ShowLevel. ShowLevel has to run before
 * attack and HP are coloured, because those labels copy the colour it leaves on the icon.
 * ShowDress and ShowAccessory turn item ids and levels into effect texts, with a placeholder where
 * an effect is absent, hidden or useless.
 */
namespace Vantoria.Game.Screens.StageSelect.Departure;

// The units that enter the battle. On some stages the levels, or even the members, are given.
public partial class QorPartyVerification
{
    const int NoneText = 4000052, HiddenText = 2002311, DeckText = 4000163, AloneText = 20000174, NobodyText = 20000176;

    /// <summary>The frames of the deck and of the helper.</summary>
    const int OwnFrame = 1, HelperFrame = 2;

    static readonly Color bonusColor = new(1, 0.92156863f, 0.015686275f);

    /// <summary>The leader, the members and the helper.</summary>
    public QorBattleRouletteIcon[] CharaIcon = [];

    /// <summary>Cover characters who may not fight here: the leader and the members.</summary>
    public Sprite[] BanKakuseiSPrite = [];

    /// <summary>Over the places that the stage fills.</summary>
    public Sprite[] FixedSPrite = [];

    public Label DeckNO, DeckName;
    public Label PlayerAtk, PlayerHP, PlayerSupporter, PlayerPrincessSkillName;
    public Label FriendAtk, FriendHP, FriendSupporter, FriendPrincessSkillName;

    // The dress, the princess's accessory and the character's own.
    public QorPrincessParam PlayerPrincessDressParam, PlayerPrincessAccessory1Param, PlayerMyAccessory1Param;
    public QorPrincessParam FriendPrincessDressParam, FriendPrincessAccessory1Param, FriendMyAccessory1Param;

    /// <summary>Everything about the helper.</summary>
    public SceneObject Helper;

    /// <summary>In the helper's place when there is none.</summary>
    public Label NoHelper;

    /// <summary>Marks a weapon that changes its owner's skill.</summary>
    public Sprite PlayerSkillChangeIcon, FriendSkillChangeIcon;

    /// <summary>Open the detail of the leader's skills: that of the weapon and that of the dress.</summary>
    public SceneObject SkillBtnObj, SkillBtnObj2;

    public Label SkillNameLabel, SkillNameLabel2;

    /// <summary>Colour of levels that the stage prescribes.</summary>
    public Color FixedColor = new(1, 0.2353f, 0.2353f);

    static string None => Tables.GetText(NoneText);

    /// <summary>In a damage trial nobody falls.</summary>
    static bool HasBoxes => !Run.IsDamageTrialStage();

    int LeaderJob => User.GetJobFromWeaponID(GetSelectDeck().WeaponID);

    /// <summary>
    /// Carries only the equipment, job and level; ShowLeader reads attack and HP from the object
    /// after a User status call has worked on it.
    /// </summary>
    QorCharacterInfo CreateNewCharaInfo(QorDeckInfo deck, QorCharacterInfo chara, int job, int level) => new()
    {
        weaponItemId = deck.WeaponID,
        acceItemId = deck.AccesID,
        princessItemId = deck.DressID,
        princessAcceItemId = deck.PrincessAccesID,
        supporterItemId = deck.SupporterID,
        charaJob = job,
        charaLevel = level,
    };

    void UpdatePartyData()
    {
        var deck = GetSelectDeck();
        // The weapon decides the leader's job, so a deck without one has no leader and job 0
        // stands for the empty place.
        var hasLeader = deck.WeaponID >= 1;
        var job = hasLeader ? LeaderJob : 0;
        DeckNO.Text = Tables.GetText(DeckText).Replace("%d", (NowIndex + 1).ToString());
        // Decks without a name of their own are called by their number, which stands there already.
        DeckName.Text = User.HasDeckName(NowIndex) ? User.LoadDeckNamePlayerPrefs(NowIndex) : "";

        ShowFace(CharaIcon[0], job, isNpc: !hasLeader, OwnFrame, BanKakuseiSPrite[0]);
        CharaIcon[0].Object.Get<StandingFigure>()?.Show(job, deck.WeaponID, isMember: false, User.GetSkillLevel(job - 1));
        ShowBonus(CharaIcon[0], job);
        if (hasLeader)
            ShowLeader(deck, job);
        else
            (PlayerAtk.Text, PlayerHP.Text, CharaIcon[0].iconLabel!.Text) = ("-", "-", "-");

        // An item without info counts as level 0, and that number becomes part of the column name
        // read for its value.
        int Level(int item) => User.GetItemInfo(item)?.itemLevel ?? 0;
        var goods = deck.PrincessAccesID[0];
        // The princess's accessory goes through ShowDress as well, so its effects are looked up in
        // the same tables as those of a dress.
        ShowDress(PlayerPrincessDressParam, deck.DressID, Level(deck.DressID), isOwn: true, HasBoxes);
        ShowDress(PlayerPrincessAccessory1Param, goods, Level(goods), isOwn: true, HasBoxes);
        ShowAccessory(PlayerMyAccessory1Param, deck.AccesID, Level(deck.AccesID), isOwn: true, HasBoxes);
        // A pet whose effect is more boxes gets the placeholder where HasBoxes is false, as
        // dresses and accessories do.
        PlayerSupporter.Text = HasBoxes || !BringsBoxes(QorGenericFunction.EffectOf(deck.SupporterID))
            ? QorFriendBase.PetSkillOf(deck.SupporterID, Level(deck.SupporterID)) : None;
        PlayerPrincessSkillName.Text = QorFriendBase.PrincessSkillOf(deck.DressID);
        PlayerSkillChangeIcon.Enabled = QorFriendBase.ChangesSkill(deck.WeaponID);
        ShowLeaderSkill(deck.WeaponID, SkillBtnObj, SkillNameLabel);
        ShowLeaderSkill(deck.DressID, SkillBtnObj2, SkillNameLabel2);
    }

    void UpdateNPCInfo()
    {
        for (var place = 0; place < Members; place++)
        {
            // Icon 0 belongs to the leader, so members are shifted by one: place 0 uses
            // CharaIcon[1], BanKakuseiSPrite[1] and the column chara_1_lv, but FixedSPrite[0].
            var icon = CharaIcon[place + 1];
            int own = GetSelectDeck().NpcIDs[place], member = MemberAt(place, out var isFixed);
            FixedSPrite[place].Enabled = isFixed;
            icon.CharaID = member;
            ShowFace(icon, member, isNpc: true, OwnFrame, BanKakuseiSPrite[place + 1]);
            // An empty place keeps level 1 for the weapon and skill lookups below.
            var level = 1;
            if (member < 1)
                icon.iconLabel!.Text = "-";
            else
                level = ShowLevel(icon, $"chara_{place + 1}_lv", User.GetItemInfo(own)?.itemLevel ?? 1);
            // Weapon and skill follow the level that ShowLevel returns, which may be the stage's
            // and not the player's own. A member given by the stage gets the default weapon for
            // that level.
            var weapon = isFixed ? Rules.GetNPCDefaultWeapon(member, level) : Rules.GetNPCWeapon(member, level);
            icon.Object.Get<StandingFigure>()?.Show(member, weapon, isMember: true, Rules.GetNPCSkillLevel(member, level));
            ShowBonus(icon, member);
        }
    }

    void UpdateHelperInfo()
    {
        // Icon 5 is the helper's; the leader has 0 and the members follow from 1.
        var (helper, icon) = (FriendData, CharaIcon[5]);
        int job = helper.Int("job_id"), atk = helper.Int("atk"), hp = helper.Int("hp");
        var isMember = QorBattleRouletteIcon.LooksLikeMember(job);
        // Job 0 in the row means that there is no helper, and the notice takes the place of the
        // details.
        Helper.SetActive(job != 0);
        NoHelper.Object.SetActive(job == 0);
        NoHelper.Text = Tables.GetText(Rules.IsWithoutHelper ? AloneText : NobodyText);
        ShowFace(icon, job, isMember, HelperFrame, null);
        icon.Object.Get<StandingFigure>()?.Show(job, helper.Int("weapon_id"), isMember, helper.Int("skill_level"));
        ShowBonus(icon, job);
        // The icon is already reset for job 0 above; the remaining texts keep their old values but
        // belong to the details just hidden.
        if (job == 0)
            return;

        ShowLevel(icon, "help_lv", helper.Int("level"));
        // The row's attack and HP are overwritten on a fixed-deck stage, so this has to come
        // before the labels are filled.
        if (Run.SelectFixedDeckStage)
            User.GetFriendFixedDeckParamater(out atk, out hp, helper);
        (FriendAtk.Text, FriendHP.Text) = ($"{atk:N0}", $"{hp:N0}");
        // Copies the colour set by ShowLevel, so a level given by the stage marks attack and HP
        // too.
        FriendAtk.Color = FriendHP.Color = icon.iconLabel!.Color;

        var dress = helper.Int("princess_id");
        ShowDress(FriendPrincessDressParam, dress, helper.Int("princess_level"), isOwn: false);
        FriendPrincessAccessory1Param.MainLabel.Text = Tables.GetText(HiddenText);
        ShowAccessory(FriendMyAccessory1Param, helper.Int("acce_id"), helper.Int("acce_level"), isOwn: false);
        FriendSupporter.Text = QorFriendBase.PetSkillOf(helper.Int("chara_sup"), helper.Int("chara_sup_lv", 1));
        FriendPrincessSkillName.Text = QorFriendBase.PrincessSkillOf(dress);
        FriendSkillChangeIcon.Enabled = QorFriendBase.ChangesSkill(helper.Int("weapon_id"));
    }

    static void ShowLeaderSkill(int item, SceneObject button, Label name)
    {
        // Items without a leader skill have no name id above 0, and their button disappears.
        button.SetActive(Rules.GetLeaderSkillNameID(item) > 0);
        name.Text = Rules.GetLeaderSkillNameText(item);
    }

    /// <summary>In words: a number beside a small picture tells a player little.</summary>
    /// <param name="isOwn">The second effects of other players stay hidden.</param>
    /// <param name="hasBoxes">False on a stage where nothing brings any.</param>
    internal static void ShowDress(QorPrincessParam place, int dress, int level, bool isOwn, bool hasBoxes = true)
    {
        const string dresses = "mst_princess_datas", great = "mst_expower_itemdatas";
        // Two main effects and a second effect fill the three labels. At level 3 the first main
        // effect reads power_lv3 from itemdatas, the other power2_lv3 from mst_expower_itemdatas.
        place.Show(Main(dresses, "pow_type", "param_text", "itemdatas", "power_lv"), Main(great, "pow2_type", "param2_text", great, "power2_lv"),
            isOwn ? SubEffectOf(dresses, dress, hasBoxes) : None);

        // The effect type is looked up only where boxes are absent; elsewhere the text is built
        // whatever the type.
        string Main(string table, string type, string text, string values, string value) =>
            hasBoxes || !BringsBoxes(Tables.GetIntFromLabel(table, dress, type)) ? QorFriendBase.Bonus(table, dress, text, values, value + level) : None;
    }

    internal static void ShowAccessory(QorPrincessParam place, int accessory, int level, bool isOwn, bool hasBoxes = true)
    {
        const string accessories = "mst_accessory_datas";
        // Accessories have a single main effect, so the middle label always gets the placeholder.
        // Their values stand in the same table as their types, for level 3 in pow_param_lv3.
        place.Show(hasBoxes || !BringsBoxes(Tables.GetIntFromLabel(accessories, accessory, "pow_type"))
                ? QorFriendBase.Bonus(accessories, accessory, "param_text", accessories, "pow_param_lv" + level) : None,
            None, isOwn ? SubEffectOf(accessories, accessory, hasBoxes) : None);
    }

    static bool BringsBoxes(int effect) => (QorPrincessEquipItem.MainEffectType)effect is QorPrincessEquipItem.MainEffectType.GoldBoxUp
        or QorPrincessEquipItem.MainEffectType.RedBoxUp or QorPrincessEquipItem.MainEffectType.WoodenBoxUp;

    /// <summary>
    /// A value of 0 or less means no second effect. The only second effect dropped on a stage
    /// without boxes is GoldBoxUp.
    /// </summary>
    static string SubEffectOf(string table, int thing, bool hasBoxes) => Tables.GetIntFromLabel(table, thing, "sub_pow_param") is > 0 and var value
        && (hasBoxes || Tables.GetIntFromLabel(table, thing, "sub_pow_type") != (int)QorPrincessEquipItem.SubEffectType.GoldBoxUp)
            ? EffectText.With(Tables.GetText(Tables.GetIntFromLabel(table, thing, "sub_param_text")), value)
            : None;

    /// <summary>Heroes from the planets gather more honey there.</summary>
    static void ShowBonus(QorBattleRouletteIcon icon, int job)
    {
        // Both bounds of the job range count. In all other cases the label is hidden, because the
        // icon is reused and could still show an earlier percentage.
        if (Run.WorldMapDrawType == DRAW_MAP_TYPE.P_AREA_SELECT
            && job is >= QorDataTableManager.SSS_HERO_JOB_ID_BASE and <= QorDataTableManager.SSS_HERO_JOB_ID_MAX)
            icon.SetPercentLabel(Rules.GetSSSHeroBonusRate(Rules.GetPlanetId(Run.SelectStageID), job), bonusColor);
        else
            icon.HidePercentLabel();
    }

    void ShowLeader(QorDeckInfo deck, int job)
    {
        var chara = User.CharaInfo!;
        // ShowLevel returns the level actually shown, so attack and HP are worked out for the
        // stage's level where it sets one.
        var info = CreateNewCharaInfo(deck, chara, job, ShowLevel(CharaIcon[0], "hero_lv", chara.charaLevel));
        // Attack and HP are read only after one of these calls; the fixed-deck one also takes the
        // pet.
        if (Run.SelectFixedDeckStage)
            User.SetPlayerFixedDeckCharacterStatus(info, deck.SupporterID);
        else
            User.SetPlayerDeckCharacterStatus(info);
        (PlayerAtk.Text, PlayerHP.Text) = ($"{info.charaAtk:N0}", $"{info.charaHp:N0}");
        PlayerAtk.Color = PlayerHP.Color = CharaIcon[0].iconLabel!.Color;
    }

    void ShowFace(QorBattleRouletteIcon icon, int job, bool isNpc, int frame, Sprite? ban)
    {
        var isBanned = job > 0 && Rules.IsRefused(job);
        // A weapon is looked up only when isNpc is set. The leader therefore passes 0 and gets the
        // plain job icon and the attribute of the job alone.
        var weapon = isNpc ? User.GetNPCWeaponInfo(job)?.Weapon ?? 0 : 0;
        if (weapon > 0 && Rules.CanEquipElementWeapons(job, weapon, out var element))
            icon.SetIconElementJob(job, element);
        else
            icon.SetIconJob(job, isNpc);
        icon.SetIconFrame(frame);
        // -1 stands for no attribute: an empty place, a refused character, or rank 6 not open yet.
        // Otherwise a usable element weapon decides the attribute before the job does.
        icon.SetAttribute(job <= 0 || isBanned || !Rules.CheckOpenRank6() ? -1
            : weapon > 0 && Rules.CanEquipElementWeapons(job, weapon) ? Rules.GetCharaAttributeIDByJobAndWeapon(job, weapon, true)
            : Rules.GetCharaAttributeID(job));
        // The helper has no cover and passes null, which skips this step.
        ban.Alive()?.Enabled = isBanned;
    }

    /// <summary>A level that the stage gives has a colour of its own.</summary>
    int ShowLevel(QorBattleRouletteIcon icon, string column, int level)
    {
        // The column names the place, such as hero_lv, chara_1_lv or help_lv. White has to be set
        // again when the level is not fixed, since the icon may keep the colour of an earlier
        // stage.
        level = Rules.GetFixedDeckFriendLevel(level, column, Run.SelectStageID, out var isFixed);
        icon.SetLevel(level);
        icon.iconLabel!.Color = isFixed ? FixedColor : Color.White;
        return level;
    }

    int MemberAt(int place, out bool isFixed)
    {
        // Place 0 reads chara_1_id. A 0 there, or a stage without a fixed deck, leaves the place
        // to the player's own member, so one stage can mix given and chosen members.
        var given = Run.SelectFixedDeckStage ? Tables.GetIntFromLabel(FixedDecks, Run.SelectStageID, $"chara_{place + 1}_id") : 0;
        isFixed = given != 0;
        return isFixed ? given : GetSelectDeck().NpcIDs[place];
    }
}
