/*
 * Gathers helpers for screens and item rules that share little state. One group moves places of
 * the design to the real screen: the DifferenceGUI overloads take a ratio of aspects, leave the
 * place alone when IsAsDesigned accepts it, and otherwise shift it through Outwards. Another fills
 * the effect icons and labels of dresses and accessories; its public methods choose what may be
 * seen, and the private Show methods read the tables and write the result. The rest looks up table
 * values, tests weapons and members for evolution, and copies arrays into lists and back.
 */
using static Vantoria.Game.Core.Controls.ScreenMeasures;
using static Vantoria.Game.Core.Enums.Things.ItemCategory;
using static Vantoria.Game.Data.MasterTables.QorDataTableManager;

namespace Vantoria.Game.Data.SharedRules;

// Nothing in the game uses these operations yet, and the other files do without them.
public partial class QorGenericFunction
{
    /// <summary>
    /// NothingText stands where there is no effect, HiddenText where the effect of another player
    /// isn't told.
    /// </summary>
    const int NothingText = 4000052, HiddenText = 2002311;

    /// <summary>A job has two evolution weapons of each rank; their ids follow from its own.</summary>
    const int WeaponsOfJob = 10_000, FirstEvolutionWeapon = 2_005_100, SecondEvolutionWeapon = 100;

    /// <summary>
    /// Indexed by the level of the item, so the level decides which column of the row is read.
    /// </summary>
    static readonly NumberedColumns secondPowerColumns = new("power2_lv"), accessoryPowerColumns = new("pow_param_lv");
    /// <summary>
    /// ShowBothMains gives these to the labels: the first to both main effects, the second to the
    /// sub effect.
    /// </summary>
    static readonly Color mainColor = new(252 / 255f, 102 / 255f, 0), subColor = new(34 / 255f, 1, 0);
    static readonly string[] smallStars =
        ["ic_mission_star01_b", "ic_mission_star02_b", "ic_mission_star03_b", "ic_mission_star04_b", "ic_mission_star05_b"];
    static readonly string[] equipStars =
        ["ic_equip_rank_star", "ic_equip_rank_star_2", "ic_equip_rank_star_3", "ic_equip_rank_star_4", "ic_equip_rank_star_5"];

    /// <summary>By <see cref="GET_FIXED_DECK_LEVEL_TYPE"/>.</summary>
    static readonly string[] fixedLevelColumns = ["hero_lv", "help_lv", "chara_1_lv", "chara_2_lv", "chara_3_lv", "chara_4_lv"];

    /// <summary>Table, column and rate of the values that are read by <see cref="DataType"/>.</summary>
    readonly string[] DataTblName = ["itemdatas"], DataTblParamName = ["power_lv0"];
    /// <summary>
    /// Parallel to the two arrays above: entry n of all three belongs to the DataType with the
    /// value n, so a new type needs an entry in each. The rate applies only when a percentage is
    /// asked for.
    /// </summary>
    readonly float[] DataTblValueRate = [0.01f];
    public float MainCameraSize = 15;

    /// <summary>
    /// Looks the attribute up as for an NPC and turns its id into a name.
    /// </summary>
    public string GetCharaAttributeByJobAndWeapon(int id, int weaponId) => Run.zName(GetCharaAttributeIDByJobAndWeapon(id, weaponId, isNpc: true));

    public bool IsElementWeaponForPlayer(int weaponId) => FindElementWeapon(weaponId, null);

    /// <summary>Puts the icon that is drawn over the others last.</summary>
    public List<int> BuffListComparerLarge(List<int> list) => PutLast(list, 5);

    public bool CheckInSessionCasinoCampain(int StageID) => CheckInSessionCasinoCampain(out _, StageID);

    /// <summary>The row of a group.</summary>
    public int GetCompositStageDataID(int stage, int group) => Math.Max(FirstRow(stage, group), 0);

    /// <summary>
    /// Goes through the composite stages until a row with a positive limit_flag has the stage as
    /// its child. A child of unlimited rows alone doesn't count.
    /// </summary>
    public bool CheckLimitedTimeOfferChildID(int cStageId)
    {
        if (Tables.GetTableData(CompositeStages) is { } rows)
            for (var row = 0; row < rows.dataCount; row++)
                if (rows.GetIntFromIndex(row, "limit_flag") > 0 && IsChild(rows, row, cStageId))
                    return true;
        // Also reached when the table isn't there.
        return false;
    }

    /// <summary>
    /// Splits a number by its decimal digits: the last two are the day, the two before them the
    /// month, and what is left above is the year. The parts aren't checked against a calendar.
    /// </summary>
    void getDate(int date, out int year, out int month, out int day) =>
        (year, month, day) = (date / 10_000, date / 100 % 100, date % 100);

    /// <summary>Seconds until the treasure challenge opens again.</summary>
    public int CheckTreasureChallengeAchievementWhetheritCanOpen(string nextOpenTime, out long _endTime)
    {
        // A text that can't be parsed doesn't throw but counts as 0. The caller gets this end time
        // besides the remaining seconds.
        _endTime = DateTime.TryParse(nextOpenTime, out var open) ? Seconds(open) : 0;
        // The difference is a long. Clamping turns a time that has passed into 0 and keeps a very
        // distant one from overflowing the int.
        return (int)Math.Clamp(_endTime - Seconds(GetOffsetNowClientTime()), 0, int.MaxValue);
    }

    /// <summary>One screen pixel in UI units.</summary>
    float ScaleSize => 2f / Display.Height;

    /// <summary>How much wider, or higher in portrait, the screen is than the design.</summary>
    float DifferenceH => Display.Aspect / (DesignWidth / DesignHeight);

    /// <summary>
    /// Counterpart of DifferenceH for an upright screen: 1 means the shape of the design, and
    /// Difference chooses between the two.
    /// </summary>
    float DifferenceV => Display.UprightAspect / (DesignHeight / DesignWidth);

    /// <summary>Difference between the aspect of the screen and that of the design.</summary>
    float GetDifference() => Difference(IsUpright);

    public float GetDifferenceGUI() => GetDifference() * ((IsUpright ? DesignHeight : DesignWidth) - Display.Width);

    /// <summary>Moves a place of the design to where it belongs on this screen.</summary>
    public Vector3 DifferenceGUI(Vector3 Pos) => DifferenceGUI(Pos, IsUpright);

    /// <summary>
    /// Reads the position and returns the converted one; the object itself isn't moved.
    /// </summary>
    public Vector3 DifferenceGUI(SceneObject Obj) => DifferenceGUI(Obj.Transform.Position);

    public Vector3 DifferenceGUI(Transform Trans) => DifferenceGUI(Trans.Position);

    /// <summary>
    /// Converts for the orientation that is asked for, whatever the screen has now. Any type but
    /// VERTICAL counts as landscape.
    /// </summary>
    public Vector3 DifferenceGUI(Vector3 Pos, SCREEN_ACPECT Type) => DifferenceGUI(Pos, Type == SCREEN_ACPECT.VERTICAL);

    /// <summary>
    /// Shifts along the long side: Y when upright, X in landscape. The other coordinates stay as
    /// they are.
    /// </summary>
    Vector3 DifferenceGUI(Vector3 Pos, bool isUpright)
    {
        var difference = Difference(isUpright);
        // Leaves early so that small deviations in shape don't shift anything.
        if (IsAsDesigned(difference))
            return Pos;

        // Narrower than 3:2. This decides below whether the half length is taken from a scaled
        // side of the design, and from which.
        var isNarrow = Display.Aspect < 1.5f;
        if (isUpright)
        {
            // The cast comes before the division, so both the scaled length and its half lose
            // their fractions: 1137.6 becomes 1137 and then 568. On the next line a ratio below 1
            // gives a positive offset: with half 500 and ratio 0.9 it is 50, so Y 200 becomes 250
            // and -200 becomes -250.
            var half = (int)(isNarrow ? DifferenceV * DesignHeight : DifferenceH * DesignWidth) / 2;
            return Pos with { Y = Outwards(Pos.Y, half - difference * half) };
        }
        // In landscape the offset has the opposite sign, and a ratio above 1 moves places
        // outwards. With a half width of 600 and ratio 1.2 it is about 120, so X 300 becomes 420
        // and -300 becomes -420.
        var halfWidth = (int)(isNarrow ? DifferenceH * DesignWidth : DesignWidth) / 2;
        return Pos with { X = Outwards(Pos.X, difference * halfWidth - halfWidth) };
    }

    /// <summary>Converts one coordinate along the long side.</summary>
    public float DifferenceGUI(float Pos)
    {
        // Follows the present orientation of the screen, as a single number can't tell which axis
        // it lies on.
        var difference = GetDifference();
        if (IsAsDesigned(difference))
            return Pos;
        // Unlike the vector version this has no case for narrow screens, so the two can give
        // different places there.
        var half = (int)(IsUpright ? DifferenceH * DesignWidth : DesignWidth) / 2;
        // Has the sign for upright screens; the return negates it for landscape, which gives the
        // same form as in the vector version: difference * half - half.
        var offset = half - difference * half;
        return Outwards(Pos, IsUpright ? offset : -offset);
    }

    public void RotateObject(Transform? trans, Vector3 rot) => RotateObject(trans, rot.X, rot.Y, rot.Z);

    public void UpdateLabelAndSpriteBase(string text, Label? label, Transform? base_sprite_transform) =>
        UpdateLabelAndSpriteBase(text, label, base_sprite_transform, Run.DefaultTitleSize, Run.DefaultTitleNum);

    /// <summary>
    /// The limits are exclusive and tested from the top: 9,999 still gives 22, while 10,000 gives
    /// 18.
    /// </summary>
    public int GetMaterialSetHaveNumTextSize(int haveNum) => haveNum switch
    {
        < 1_000 => 12,
        < 10_000 => 22,
        < 100_000 => 18,
        < 1_000_000 => 15,
        _ => 12,
    };

    /// <summary>
    /// Compares the ratio rounded to tenths: 1.04 becomes 10.4, rounds to 10 and passes, while 1.06
    /// rounds to 11 and doesn't.
    /// </summary>
    static bool IsAsDesigned(float difference) => Maths.Round(difference * 10) == 10;

    /// <summary>
    /// Mirrors the shift around the centre at 0. A positive offset moves a place away from it and a
    /// negative one towards it; a place at exactly 0 goes to the positive side.
    /// </summary>
    static float Outwards(float place, float offset) => place >= 0 ? place + offset : place - offset;

    float Difference(bool isUpright) => isUpright ? DifferenceV : DifferenceH;

    public void SetDressParamater(int id, int lv, Sprite main, Sprite sub, Label mainlabel, Label sublabel)
    {
        // Main and sub effect are judged separately, so a dress can show one and the text for
        // nothing in place of the other.
        ShowDressMain(id, lv, main, mainlabel);
        ShowDressSub(id, sub, sublabel);
    }

    /// <summary>The sub effects of other players stay hidden.</summary>
    public void SetDressParamaterForFriend(int id, int lv, Sprite main, Label mainlabel, Label sublabel, bool isMainDisable = false)
    {
        sublabel.Text = Tables.GetText(HiddenText);
        // A disabled main effect looks the same as a missing dress: the icon goes off and the
        // hidden text appears.
        if (id < 1 || isMainDisable)
            ShowNothing(main, mainlabel, HiddenText);
        else
            ShowDressMain(id, lv, main, mainlabel);
    }

    public void SetDressParamaterDobuleMain(int id, int lv, Sprite main, Sprite main2, Sprite sub, Label mainlabel, Label mainlabel2,
        Label sublabel, bool isDress2Disp = false)
    {
        // Besides both main effects this colours the sub label, whose text ShowDressSub then
        // writes.
        ShowBothMains(id, lv, main, main2, mainlabel, mainlabel2, sublabel, isDress2Disp);
        ShowDressSub(id, sub, sublabel);
    }

    public void SetDressParamaterDobuleMainForFriend(int id, int lv, Sprite main, Sprite main2, Label mainlabel, Label mainlabel2,
        Label sublabel, bool isDress2Disp = false)
    {
        ShowBothMains(id, lv, main, main2, mainlabel, mainlabel2, sublabel, isDress2Disp);
        // Without a dress there is nothing to hide, so the label says that instead. There is no
        // icon parameter for the sub effect, as it is never shown here.
        sublabel.Text = Tables.GetText(id < 1 ? NothingText : HiddenText);
    }

    public void SetMyAccessoryParamater(int id, int lv, Sprite? main, Sprite? sub, Label mainlabel, Label sublabel)
    {
        ShowAccessoryMain(id, lv, main, mainlabel);
        // A screen without a place for the icon writes something else into the label.
        if (id >= 1 && sub == null)
            return;
        // A null icon gets this far only when the id is below 1; both ways of showing accept it
        // and still write the label.
        int type = AccessoryValue(id, "sub_pow_type"), value = AccessoryValue(id, "sub_pow_param");
        if (type < 1 || value < 1)
            ShowNothing(sub, sublabel, NothingText);
        else
            ShowEffect(sub, QorPrincessEquipItem.getIconSpriteNameSubEffectType(type), sublabel,
                QorPrincessEquipItem.getTextValueSubEffectTypeForMyAccessory(type, value));
    }

    public void SetMyAccessoryParamaterForFriend(int id, int lv, Sprite main, Label mainlabel, Label sublabel)
    {
        // The main effect is shown as for the player's own accessory; only the sub effect is
        // withheld.
        ShowAccessoryMain(id, lv, main, mainlabel);
        sublabel.Text = Tables.GetText(id < 1 ? NothingText : HiddenText);
    }

    public void UpdateRankStarSpriteIconSmall(int rank, Sprite[] sprites) => ShowStars(rank, sprites, smallStars);

    public void UpdateRankStarSpriteIconEquipDialog(int rank, Sprite[] sprites) => ShowStars(rank, sprites, equipStars);

    /// <summary>
    /// Types 1 to 3 have the consecutive texts 2090085 to 2090087. Any other type gives an empty
    /// string instead of a neighbouring text.
    /// </summary>
    public string GetParamaterTypeText(QorTableData tdata, int ID) =>
        tdata.GetIntFromId(ID, "type") is >= 1 and <= 3 and var type ? Tables.GetText(2090084 + type) : "";

    static int AccessoryValue(int accessory, string column) => Tables.GetIntFromLabel(Accessories, accessory, column);

    /// <summary>
    /// Shared by the player's own view and that of a friend. It sets the colour of the sub label
    /// but leaves its text to the caller.
    /// </summary>
    static void ShowBothMains(int id, int lv, Sprite main, Sprite main2, Label mainlabel, Label mainlabel2, Label sublabel, bool isDress2Disp)
    {
        (mainlabel.Color, mainlabel2.Color, sublabel.Color) = (mainColor, mainColor, subColor);
        ShowDressMain(id, lv, main, mainlabel);

        // The second effect has its own power columns and type in DressLooks, whereas the first
        // takes its power from User.GetItemPower.
        var value = Tables.GetIntFromLabel(DressLooks, id, secondPowerColumns[lv]);
        if (value >= 1)
            ShowMain(main2, Tables.GetIntFromLabel(DressLooks, id, "pow2_type"), mainlabel2, value);
        else
        {
            // The text written here remains when there is no dress or when isDress2Disp is set;
            // otherwise the lines below empty it again.
            ShowNothing(main2, mainlabel2, NothingText);
            // Most dresses have no second effect: their place stays empty where it is not looked for.
            if (id >= 1 && !isDress2Disp)
                mainlabel2.Text = "";
        }
    }

    static void ShowDressMain(int id, int lv, Sprite main, Label label)
    {
        // A power below 1 means no main effect at this level, and the type isn't even read then.
        var value = User.GetItemPower(id, lv);
        if (value < 1)
            ShowNothing(main, label, NothingText);
        else
            ShowMain(main, DressValue(id, "pow_type"), label, value);
    }

    static void ShowDressSub(int id, Sprite sub, Label label)
    {
        // The type alone decides whether there is a sub effect; its value isn't tested, unlike
        // that of an accessory.
        var type = DressValue(id, "sub_pow_type");
        if (type < 1)
            ShowNothing(sub, label, NothingText);
        else
            ShowEffect(sub, QorPrincessEquipItem.getIconSpriteNameSubEffectType(type), label,
                QorPrincessEquipItem.getTextValueSubEffectType(type, DressValue(id, "sub_pow_param")));
    }

    static void ShowAccessoryMain(int id, int lv, Sprite? main, Label label)
    {
        // Both are needed: a type without power at this level counts as no effect, and so does a
        // power without a type.
        int type = AccessoryValue(id, "pow_type"), value = AccessoryValue(id, accessoryPowerColumns[lv]);
        if (type < 1 || value < 1)
            ShowNothing(main, label, NothingText);
        else
            ShowMain(main, type, label, value);
    }

    static void ShowMain(Sprite? sprite, int type, Label label, int value) =>
        ShowEffect(sprite, QorPrincessEquipItem.getIconSpriteNameMainEffectType(type), label, $"+{value}");

    static void ShowEffect(Sprite? sprite, string name, Label label, string text)
    {
        // The icon is optional, but the label gets its text in either case.
        if (sprite != null)
            Show(sprite, name);
        label.Text = text;
    }

    static void ShowNothing(Sprite? sprite, Label label, int text)
    {
        // Does nothing for a missing sprite, so callers may pass null.
        sprite.Alive()?.Enabled = false;
        label.Text = Tables.GetText(text);
    }

    /// <summary>
    /// Returns the raw clear value and, unlike CheckEldraIsLandStageClear, doesn't test whether the
    /// stage belongs to the island.
    /// </summary>
    public int GetClfEldraIsLandStage(JsonTable stage) => stage.Int("clf");

    public int GetClfChoiStarEggIsLandStage(JsonTable stage) => stage.Int("clf");

    public bool CheckMugenCircusIsLandStageByStageID(int stageId) => mugenCircusStages.Contains(stageId);

    public bool SearchMapCategoryCheck(int category) => (ItemCategory)category == SEARCH_MAP;

    /// <summary>
    /// The category decides which text applies, so it is looked up from the id first.
    /// </summary>
    public string GetItemIDToCategoryText(int itemID, int set_job) => GetCategoryText(set_job, User.GetItemCategory(itemID), itemID);

    public bool CheckItemRankIsOver8(int id) => CheckItemRankIsOverNum(8, id);

    public bool CheckItemRankIsOver9(int id) => CheckItemRankIsOverNum(9, id);

    public bool CheckItemRankIsOver10(int id) => CheckItemRankIsOverNum(10, id);

    /// <summary>
    /// Stored ranks count from 0 and num from 1: a stored 7 matches 8. An item without a rank value
    /// matches no number.
    /// </summary>
    public bool CheckItemRankIsEqualNum(int num, int id) => HasItemValue(id, "rank") && User.GetItemRank(id) + 1 == num;

    /// <summary>
    /// Reads a whole number of a row, as it is or times a rate. A data type other than None brings its own column and rate, and without a
    /// table also its own table, in which the item is looked up.
    /// </summary>
    public bool GetItemTableDataRateVaule(DataType data_type, string targetTableName, QorTableData? tdata, int targetId, int itemID,
        bool percent, out int data_value, bool contains_key_check, int check_category, float value_rate, string get_vaule_key_name)
    {
        // Set before the tests, so a failed lookup leaves 0.
        data_value = 0;
        // None and Max have no entry in the DataTbl arrays and mustn't be used as an index.
        var isKnown = data_type is not (DataType.None or DataType.Max);
        // With a table from the caller, the table name and itemID are ignored and targetId names
        // the row. Without one, itemID takes the place of targetId.
        if (tdata == null)
        {
            if (isKnown)
                targetTableName = DataTblName[(int)data_type];
            // Tested after the name may have come from the data type, so an empty name matters
            // only for an unknown type.
            if (itemID < 1 || string.IsNullOrEmpty(targetTableName))
                return false;
            (tdata, targetId) = (Tables.GetTableData(targetTableName), itemID);
            if (tdata == null)
                return false;
        }
        // A value below 1 switches the category test off.
        if (check_category >= 1)
        {
            // The && binds first: a missing column fails if keys are to be checked, and a
            // different category fails in any case.
            if (contains_key_check && !tdata.ContainsKey("category") || tdata.GetIntFromId(targetId, "category") != check_category)
                return false;
        }

        // A known type overrides the column name from the caller, and below also the rate.
        var column = isKnown ? DataTblParamName[(int)data_type] : get_vaule_key_name;
        if (contains_key_check && !tdata.ContainsKey(column))
            return false;
        data_value = tdata.GetIntFromId(targetId, column);
        // The cast cuts the fraction off instead of rounding: at a rate of 0.01 a value of 250
        // gives 2, and 50 gives 0.
        if (percent)
            data_value = (int)(data_value * (isKnown ? DataTblValueRate[(int)data_type] : value_rate));
        // True means that the value could be read, not that it is above 0.
        return true;
    }

    /// <summary>
    /// Takes the ids from the base upwards and cuts out two ranges of special weapons, whose first
    /// and last ids belong to them.
    /// </summary>
    public bool IsEvolvedWeapon(int weaponID) => weaponID >= EVOLVE_HERO_WEAPON_ID_BASE && !IsSSSHeroWeaponID(weaponID) && !IsDouwaWeaponID(weaponID);

    bool IsSSSHeroWeaponID(int weapon) => weapon is >= SSS_HERO_WEAPON_ID_BASE and <= SSS_HERO_WEAPON_ID_MAX;

    bool IsDouwaWeaponID(int weapon) => weapon is >= DOUWA_WEAPON_ID_BASE and <= DOUWA_WEAPON_ID_MAX;

    public bool IsDoubleIdleSpecialWeaponID(int weaponId) => weaponId == 6_217_700;

    public int GetNPCDefaultWeapon(int npcid, int lv, bool isTrans) => GetNPCDefaultWeapon(npcid, lv);

    /// <summary>Skill level at the member's own level, by its id.</summary>
    public int GetNPCSkillLevelforID(int npcid) => SkillLevelOf(npcid) ?? SkillLevelAt(User.GetItemInfo(npcid)!.itemLevel, !IsBaseID(npcid));

    /// <summary>Whether a member has enough copies for a weapon of this rank.</summary>
    public bool CheckDoubleLimit(int itemId, int JobID) => PlusOf(JobID) >= Math.Max(User.GetItemRank(itemId) + 1, 1);

    /// <summary>Whether the player owns an evolution weapon that the member may take.</summary>
    public bool CheckEquipPossibleMemberEvolutionWeapon(int job)
    {
        // Ownership is tested with the normal job id, while the weapon ids below are built from
        // the id as it was passed.
        if (User.GetItemInfo(ChangeTransJobIDtoNormalJobID(job)) is not { } member)
            return false;
        // For job 12 this is 120,000 + 2,005,100 = 2,125,100. The second series starts 100 higher,
        // at 2,125,200, so the number of ranks must not exceed 100 or the series would overlap.
        var first = job * WeaponsOfJob + FirstEvolutionWeapon;
        for (var rank = 0; rank < Run.EvolutionWeaponNumByRank; rank++)
            if (IsOpen(first + rank) || IsOpen(first + SecondEvolutionWeapon + rank))
                return true;
        return false;

        // The weapon must be owned and also allow the member's present level.
        bool IsOpen(int weapon) => User.GetItemInfo(weapon) != null && CheckLevelLimit(weapon, member.itemLevel);
    }

    /// <summary>Whether a member can evolve, and the level that it has.</summary>
    public bool CheckNPCEvolutionPossible(int npcID, out int lv)
    {
        // An id that fails CheckTransJobCategory is treated like a member that the player doesn't
        // have.
        var member = CheckTransJobCategory(npcID) ? User.GetItemInfo(npcID) : null;
        var isPossible = member != null && CheckEquipPossibleMemberEvolutionWeapon(npcID);
        // The level is 0 whenever the answer is false, so it can't be taken for that of a member
        // who merely lacks a weapon.
        lv = isPossible ? member!.itemLevel : 0;
        return isPossible;
    }

    public int GetPrincessSize(int _id) => Tables.GetIntFromLabel(DressLooks, _id, "size");

    public int GetPrincessRotation(int _id) => Tables.GetIntFromLabel(DressLooks, _id, "rotation");

    /// <summary>Number of events that the first or second level of a dream needs; -1 for other dresses.</summary>
    public int GetPrincessDreamNeedConditionCount(int _id, int _level) =>
        TryValue(Dreams, _id, _level == 0 ? "condition_num1" : "condition_num2", out var count) ? count : -1;

    /// <summary>Signs the parameters of a web address.</summary>
    public string URLParamEncript(string fcd, string entid, string seed) => Md5Sum(fcd + entid + seed);

    string Md5Sum(string strToEncrypt) => QorSecurityManager.Instance.SecurityIns.compleateMenuDengerFive(strToEncrypt);

    public string GetLeaderSkillInfoText(int itemId) => GetLeaderSkillInfoText(itemId, -1);

    /// <summary>The level at which a unit plays a fixed-deck stage, and whether the stage says so.</summary>
    public int GetFixedDeckFriendLevel(int lv, GET_FIXED_DECK_LEVEL_TYPE type, int stageID, out bool fix) =>
        GetFixedDeckFriendLevel(lv, fixedLevelColumns.ElementAtOrDefault((int)type) ?? "", stageID, out fix);

    public int GetTimeLimitSecondTime(QorStageSelectManager sManager) => sManager.SecondsLeftOfChosenStage;

    public bool CheckOpenRank11() => Run.OpenUltimateBattle.Count > 0;

    /// <summary>
    /// Replaces the contents but keeps the list object, so others that hold it see the new values.
    /// </summary>
    public void SetArrayListForInt(JsonList list, int[]? Data) => Refill(list, Data);

    public void SetArrayListForInt(List<int> list, int[]? Data) => Refill(list, Data);

    void SetArrayListForFloat(JsonList list, float[]? Data) => Refill(list, Data);

    void SetArrayListForFloat(List<float> list, float[]? Data) => Refill(list, Data);

    void SetArrayListForString(JsonList list, string[]? Data) => Refill(list, Data);

    void SetArrayListForString(List<string> list, string[]? Data) => Refill(list, Data);

    public int[] SetDataListForInt(JsonList list) => [.. list.Ints()];

    /// <summary>
    /// A copy: later changes to the array don't reach the list.
    /// </summary>
    public int[] SetDataListForInt(List<int> list) => [.. list];

    /// <summary>
    /// Converts entry by entry: null becomes 0, and a text that is no number throws.
    /// </summary>
    public float[] SetDataListForFloat(JsonList list) => [.. list.Select(Convert.ToSingle)];

    public float[] SetDataListForFloat(List<float> list) => [.. list];

    /// <summary>
    /// Casts without converting, so an entry that is neither a string nor null throws.
    /// </summary>
    string[] SetDataListForString(JsonList list) => [.. list.Cast<string>()];

    string[] SetDataListForString(List<string> list) => [.. list];

    /// <summary>Adds to the list of the key.</summary>
    public void SetArrayListForIntToDictionary(int key, Dictionary<int, JsonList> dictionary, int[]? Data)
    {
        // Leaves before the lookup, so a key without data doesn't get an empty list.
        if (Data is not { Length: > 0 })
            return;
        if (!dictionary.TryGetValue(key, out var list))
            dictionary[key] = list = [];
        // Appends, so a second call for the same key adds to the first and duplicates stay. The
        // Refill methods replace instead.
        list.AddRange(Data.Cast<object?>());
    }

    /// <summary>
    /// Overwrites the value of a key that is already there.
    /// </summary>
    public void SetBoolForIntToDictionary(int key, Dictionary<int, bool> dictionary, bool Data) => dictionary[key] = Data;

    /// <summary>
    /// The numbers 3, 5 and 8 give [3,5,8]; an empty list gives [].
    /// </summary>
    public string CreateBannerKPIString(List<int> list) => $"[{string.Join(',', list)}]";

    public int QorIntParse(string str) => NumbersInText.Parse(str);

    public string NumericCharacterReferences(string? str) => NumbersInText.Characters(str);

    public List<Vector2> getBezierCurvePointList(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, int DIVIDE) =>
        BezierCurve.Points(p0, p1, p2, p3, DIVIDE);

    /// <summary>Points of a Bézier curve on a horizontal plane at a height.</summary>
    public List<Vector3> getBezierCurvePointList(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int DIVIDE, float z) =>
        BezierCurve.Points(Flat(p0), Flat(p1), Flat(p2), Flat(p3), DIVIDE).ConvertAll(p => new Vector3(p.X, z, p.Y));

    /// <summary>
    /// Ignores Z: from (0, 0, 5) to (3, 4, 9) the distance is 5.
    /// </summary>
    public float GetTwoPointDistance(Vector3 p1, Vector3 p2) => Vector2.Distance(Flat(p1), Flat(p2));

    /// <summary>
    /// Keeps X and Y. The curve above puts the Y of a point into Z and its height into Y, so the
    /// point (2, 7) at height 1 becomes (2, 1, 7).
    /// </summary>
    static Vector2 Flat(Vector3 p) => new(p.X, p.Y);

    /// <summary>
    /// Null data counts as empty and just clears the list.
    /// </summary>
    static void Refill<T>(List<T> list, T[]? data)
    {
        list.Clear();
        list.AddRange(data ?? []);
    }

    /// <summary>
    /// Needed besides the version above because a JsonList holds plain objects, so numbers must be
    /// boxed by the cast.
    /// </summary>
    static void Refill<T>(JsonList list, T[]? data)
    {
        list.Clear();
        list.AddRange((data ?? []).Cast<object?>());
    }
}
