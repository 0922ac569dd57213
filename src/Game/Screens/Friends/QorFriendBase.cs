/*
 * Fills a list row from a helper's table and hands that helper to Run when the row is tapped.
 * CreationStep stores the resting place of the name and leaves the row blank with its controls
 * off; SetMyData then fills it, and EnabledSet turns the controls on. SetMyData ends with
 * SecondInit, which can also run alone to return to the first panel and check the ban again.
 * FrameStep changes panels only for a recommended helper. Choose is static because rows of other
 * kinds use it too.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Friends;

/// <summary>One player who can be chosen as helper for the next battle.</summary>
public partial class QorFriendBase : Component
{
    const int NoneText = 4000052, AloneText = 20000174, RefusedText = 20000175;

    /// <summary>Values of the friend flag; 0 is a stranger.</summary>
    const int OfFriend = 1, OfRecommended = 2;

    /// <summary>Longer names are pushed to the right, by so much for each letter.</summary>
    const int MAX_DISP_CHARACTERNAME_LENGTH = 8, LetterWidth = 5;

    /// <summary>Between the name and the title.</summary>
    const float TitleGap = 6;

    public Label PopularName, CharacterName, Friend, Atk, HP, FriendPoint;

    /// <summary>Two effects of the dress, and one of the accessory.</summary>
    public Label AvatarParamLabel, AvatarParamLabel2, AvatarParamLabel3;

    public Label SupporterLabel, PrincessSkillName;
    public QorBattleRouletteIcon Icon;
    public Sprite Base;
    public Sprite TicketSprite;

    /// <summary>Two panels with the helper's equipment, and two with their strength.</summary>
    public Panel[] ParamPanel = [];

    public Panel MainPanel, StatusPanel;
    public BoxCollider bCollider;

    /// <summary>The helper may not join this stage.</summary>
    public Sprite BanKakuseiSPrite;

    public Sprite SkillChangeIcon;

    /// <summary>The panels of the recommended helper take turns unless the scene says otherwise.</summary>
    public bool isNPCNoneUpdate = true;

    internal QorSelectBacker? SelectBacker;

    /// <summary>Told to the list when the row is tapped.</summary>
    internal string FunctionName = "";

    internal int FriendCode;
    internal JsonTable FriendData = [];

    /// <summary>The panel in front.</summary>
    internal int type;

    int FriendFlag;

    /// <summary>
    /// Time the current panel has been in front, compared with Run.ParamChangeWaitTime.
    /// </summary>
    float shownFor;
    /// <summary>
    /// UpdateLabel picks the rotation: true goes through all panels, false swaps the first two.
    /// isNotOver9Dress means that the dress has no second effect.
    /// </summary>
    bool UpdateLabel, isNotOver9Dress, isChangeToAttackPowerSort;
    /// <summary>
    /// True until data arrives, which keeps FrameStep idle on a blank row.
    /// </summary>
    bool isNotOsusume = true;
    string over9Dress2ndParam = "";

    Vector3 CharacterNamePos;

    static string None => Tables.GetText(NoneText);

    int Job => FriendData.Int("job_id");

    Label[] Labels =>
        [
            PopularName, CharacterName, Friend, Atk, HP, FriendPoint, AvatarParamLabel, AvatarParamLabel2, AvatarParamLabel3,
            SupporterLabel, PrincessSkillName,
        ];

    protected override void CreationStep()
    {
        // Taken before ShowName can move the label, since each later shift is counted from this
        // place.
        CharacterNamePos = CharacterName.Transform.LocalPosition;
        SetControls(false);
        Init();
    }

    protected override void FrameStep()
    {
        if (isNotOsusume || isNPCNoneUpdate)
            return;
        // Puts the plain second effect back, because the two-panel rotation below writes other
        // text into this label.
        if (isChangeToAttackPowerSort)
            AvatarParamLabel2.Text = over9Dress2ndParam;
        isChangeToAttackPowerSort = false;
        shownFor += Time.Frame;
        if (shownFor < Run.ParamChangeWaitTime)
            return;
        shownFor = 0;
        // With four panels the full rotation runs 0, 1, 2, 3, 0; the short one turns 0 into 1 and
        // 1 into 0.
        UpdateParamPanelType(UpdateLabel ? (type + 1) % ParamPanel.Length : 1 - type);
        // In the short rotation the second panel repeats the first effect if the dress has no
        // second one, and otherwise shows the second in colour.
        if (!UpdateLabel && type == 1)
            AvatarParamLabel2.Text = isNotOver9Dress ? AvatarParamLabel.Text : $"[00DFFF]{over9Dress2ndParam}[-]";
    }

    /// <summary>
    /// Blanks only what is shown; FriendData, FriendCode and FriendFlag keep their values.
    /// </summary>
    public void Init()
    {
        foreach (var label in Labels)
            label.Text = "";
        Icon.SetLevel(0);
        Icon.SetAttribute(-1);
        Icon.SetIconQuestion();
        TicketSprite.Enabled = UpdateLabel = isNotOver9Dress = isChangeToAttackPowerSort = BanKakuseiSPrite.Enabled = false;
        over9Dress2ndParam = "";
    }

    public void SetMyData(JsonTable? ht)
    {
        // Null leaves the row as it was. Otherwise the fields are stored before anything is drawn,
        // because Job, ShowName and ShowThings read them instead of taking the table.
        if (ht == null)
            return;
        (FriendData, UpdateLabel, FriendCode, FriendFlag) = (ht, true, ht.Int("friend_cd"), ht.Int("friend_flg"));
        PopularName.Text = Tables.IsCollaborationCharacterByNpcEquipItemCategories(Job) ? None : Rules.GetTitleName(ht.Int("title_name_id"));
        (Atk.Text, HP.Text) = ($"{ht.Int("atk"):N0}", $"{ht.Int("hp"):N0}");
        ShowName(ht.Text("user_name") ?? "");
        Icon.SetLevel(ht.Int("level"));
        Icon.SetIconJob(Job, Tables.IsMusuMemberJobIDCheck(Job) || Tables.IsCollaborationCharacterByNpcEquipItemCategories(Job));
        SetAttribute();
        SkillChangeIcon.Enabled = ChangesSkill(ht.Int("weapon_id"));
        ShowThings();
        // Comes last: the ban is judged by the new Job, and a banned helper must lose the
        // attribute that SetAttribute has just set.
        SecondInit();
    }

    public void EnabledSet() => SetControls(true);

    /// <summary>Attributes matter once the first technical battle is open.</summary>
    public void SetAttribute() => Icon.SetAttribute(Rules.CheckOpenRank6() ? Rules.GetCharaAttributeID(Job) : -1);

    /// <summary>The list is shown again, perhaps for another stage.</summary>
    public void SecondInit()
    {
        UpdateParamPanelType(0);
        BanKakuseiSPrite.Enabled = IsBanned();
        if (BanKakuseiSPrite.Enabled)
            Icon.SetAttribute(-1);
    }

    /// <summary>A stage that lends a party also decides how strong a helper is there.</summary>
    internal void ShowStrength()
    {
        int level = FriendData.Int("level"), atk = FriendData.Int("atk"), hp = FriendData.Int("hp");
        // On a stage listed in this table all three numbers are replaced: the level is returned,
        // attack and health come back through the out parameters. FriendData itself is not written
        // here.
        if (Tables.ContainsId("mst_fixed_deck_stage_datas", Run.SelectStageID))
            level = User.GetFriendFixedDeckParamater(out atk, out hp, FriendData);
        Icon.SetLevel(level);
        (Atk.Text, HP.Text) = ($"{atk:N0}", $"{hp:N0}");
    }

    public void ChangeDispType(bool isDress) => StartRoutine(ChangeDispAnim(isDress));

    IEnumerator ChangeDispAnim(bool isDress)
    {
        yield return null;
        ChangeDispNoAnim(isDress);
    }

    /// <param name="isDress">Shows the equipment; otherwise the strength.</param>
    public void ChangeDispNoAnim(bool isDress)
    {
        for (var i = 0; i < ParamPanel.Length; i++)
        {
            // Reads as (i < 2) == isDress, so true turns on panels 0 and 1, false panels 2 and 3.
            // Unlike UpdateParamPanelType this shows two at once, hence the different heights: 22
            // for the even one, -3 for the odd one, 0 for those that are off.
            var on = i < 2 == isDress;
            ParamPanel[i].Enabled = on;
            MoveTo(ParamPanel[i].Object, on ? i % 2 == 0 ? 22 : -3 : 0);
        }
    }

    public void EnabledFriendBase()
    {
        ShowRow(true);
        Icon.Object.SetActive(true);
        // ShowRow has turned on all the panels, so the one in front must be picked again.
        UpdateParamPanelType(type);
    }

    public void UpdateParamPanelType(int _type)
    {
        type = _type;
        for (var i = 0; i < ParamPanel.Length; i++)
            ParamPanel[i].Enabled = i == type;
    }

    /// <summary>Entries that don't pass the filter stay in the list, on grey felt.</summary>
    public void SetFilter(bool isFilter) => Base.Color = isFilter ? Color.White : new(.82f, .80f, .84f, 1);

    public void TapBase() => Choose(SelectBacker, FriendData, FriendCode, FriendFlag, FunctionName, this, BanKakuseiSPrite.Enabled);

    /// <summary>The same for every row of the list.</summary>
    internal static void Choose(QorSelectBacker? list, JsonTable helper, int code, int flag, string call, Component row, bool isBanned)
    {
        // Ignores the tap while the battle panel is still moving, or if the row belongs to no
        // list.
        if (list == null || list.sManager.WaitBattlePanelTween)
            return;
        QorSoundManager2.Instance.PlayPresetSe(isBanned ? ButtonSounds.No : ButtonSounds.Yes, 1, 1);
        if (isBanned)
        {
            // If the stage allows no helper at all, that text is shown even when this helper's job
            // is refused as well.
            QorPopUpManager.Instance.Hint(Rules.IsWithoutHelper ? AloneText : RefusedText);
            return;
        }
        list.StopBaseMove();
        // The helper is stored before the list is told, so the method named by call already finds
        // the choice in Run.
        Run.TakeHelper(helper, code, flag);
        list.Object.Send(call, row);
    }

    static void MoveTo(SceneObject thing, float y) => thing.Transform.LocalPosition = thing.Transform.LocalPosition with { Y = y };

    void SetControls(bool on)
    {
        foreach (var label in (ReadOnlySpan<Label>)[PopularName, CharacterName, Friend, Atk, HP])
            label.Enabled = on;
        Icon.SetDrawLevel(on);
        bCollider.Enabled = on;
    }

    void ShowRow(bool on)
    {
        // The object is activated before its parts are enabled, and deactivated only after they
        // are disabled.
        if (on)
            Object.SetActive(true);
        MainPanel.Enabled = StatusPanel.Enabled = bCollider.Enabled = on;
        foreach (var panel in ParamPanel)
            panel.Enabled = on;
        if (!on)
            Object.SetActive(false);
    }

    void ShowName(string name)
    {
        var isFriend = FriendFlag == OfFriend;
        // Only a recommended helper clears this, which lets FrameStep change the panels.
        isNotOsusume = FriendFlag != OfRecommended;
        // Dark enough for the paper of the rows.
        CharacterName.Text = $"[{(isFriend ? "2f8a3a" : "c8402f")}]{name}[-]";
        FriendPoint.Text = isFriend ? FriendData.Int("get_point").ToString() : "";
        TicketSprite.Enabled = isFriend;
        // A name of 11 letters is 3 over the limit and moves 15 to the right; one of 8 or fewer
        // stays in place, as does any recommended helper's.
        var more = isNotOsusume ? Math.Max(name.Length - MAX_DISP_CHARACTERNAME_LENGTH, 0) : 0;
        CharacterName.Transform.LocalPosition = CharacterNamePos + new Vector3(more * LetterWidth, 0, 0);
        CharacterName.Transform.LocalScale = isNotOsusume ? new(17, 18, 1) : new(16, 17, 1);
        // A short name leaves its room to a long title.
        var nameEnd = CharacterName.Transform.LocalPosition.X + CharacterName.RelativeSize.X * CharacterName.Transform.LocalScale.X;
        // Needs the name's text, position and scale set above, as its right end follows from them.
        // With the title at 200 and the name ending at 120, the title gets 74.
        PopularName.LineWidth = (int)(PopularName.Transform.LocalPosition.X - nameEnd - TitleGap);
    }

    /// <summary>Shows the helper's equipment and skills.</summary>
    void ShowThings()
    {
        var helper = FriendData;
        int dress = helper.Int("princess_id"), level = helper.Int("princess_level"), accessory = helper.Int("acce_id"), pet = helper.Int("chara_sup");
        // The level is part of the column name: level 3 reads "power_lv3". The text and the number
        // may come from different tables.
        AvatarParamLabel.Text = Bonus("mst_princess_datas", dress, "param_text", "itemdatas", "power_lv" + level);
        AvatarParamLabel2.Text = over9Dress2ndParam = Bonus("mst_expower_itemdatas", dress, "param2_text",
            "mst_expower_itemdatas", "power2_lv" + level);
        isNotOver9Dress = over9Dress2ndParam == None;
        AvatarParamLabel3.Text = Bonus("mst_accessory_datas", accessory, "param_text", "mst_accessory_datas",
            "pow_param_lv" + helper.Int("acce_level"));
        SupporterLabel.Text = PetSkillOf(pet, helper.Int("chara_sup_lv", 1));
        PrincessSkillName.Text = PrincessSkillOf(dress);
        // Without a second dress effect its label shows the supporter's skill instead.
        if (isNotOver9Dress)
            AvatarParamLabel2.Text = SupporterLabel.Text;
    }

    /// <summary>The text of a thing with its value, or that there is none.</summary>
    internal static string Bonus(string texts, int item, string text, string values, string value)
    {
        // An item missing from the text table counts as 0, and any value below 1 gives the text
        // for none.
        var power = Tables.ContainsId(texts, item) ? Tables.GetIntFromLabel(values, item, value) : 0;
        return power < 1 ? None : EffectText.With(Tables.GetText(Tables.GetIntFromLabel(texts, item, text)), power);
    }

    /// <summary>
    /// The data is looked up by pet and level together, so a pet without an entry for its level
    /// also gives the text for none.
    /// </summary>
    internal static string PetSkillOf(int pet, int level) =>
        pet != 0 && Tables.ContainsId("supporter_data", Tables.GetSupporterDataID(pet, level))
            ? Rules.GetSupporterSkillNameWithEffect(pet, level) : None;

    /// <summary>
    /// A dream is named before an order if a dress has both.
    /// </summary>
    internal static string PrincessSkillOf(int dress) =>
        Rules.HasDream(dress) ? Rules.GetPrincessDreamName(dress)
        : Rules.HasOrder(dress) ? Rules.GetPrincessSkillName(dress)
        : None;

    /// <summary>True for some weapons of evolved heroes.</summary>
    internal static bool ChangesSkill(int weapon) =>
        weapon > QorDataTableManager.EVOLVE_HERO_WEAPON_ID_BASE && Tables.SpecialSkills.OfWeapon(weapon) != null;

    /// <summary>
    /// Job 0 is never banned; any other is banned by its own refusal or by a stage without helpers.
    /// </summary>
    bool IsBanned() => Job != 0 && (Rules.IsRefused(Job) || Rules.IsWithoutHelper);
}
