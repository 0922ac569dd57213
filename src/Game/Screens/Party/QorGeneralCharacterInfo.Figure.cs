/*
 * Fills the page with a member's texts, strength, attribute, traits and figure. CreateAvatar runs
 * the steps in order: it first settles level, weapon and skill level, which the later steps read
 * from fields. Values come from the lent member if there is one, else from the player's own data
 * if the page shows an owned member, and else from defaults. The figure may still be loading when
 * the texts are complete, so one member's toys are set by a routine that waits.
 */
using System.Collections;
using Vantoria.Game.Battle.Families.Neighbours;

namespace Vantoria.Game.Screens.Party;

// Texts about the member, and their figure.
public partial class QorGeneralCharacterInfo
{
    const int StartLevel = 1, ShownSkillLevel = 5;

    /// <summary>Job with toys that follow him on their own.</summary>
    const int ToyWinder = 38;

    /// <summary>The member whose skill has the longest name.</summary>
    const int LongestSkillName = 273;

    QorCharacteristicInfo? CharacteristicInfoScr, CharacteristicInfoPlusScr;

    bool IsOwned => InfoType == INFO_TYPE.NOW;

    void CreateAvatar()
    {
        var level = Lent?.Level ?? (IsOwned ? User.GetItemInfo(JobID)?.itemLevel ?? StartLevel : StartLevel);
        // Set before the rest, because the skill's icon and name, the attribute, the traits and
        // the figure depend on the weapon.
        ItemID = Lent?.Weapon ?? (IsOwned ? Rules.GetNPCWeapon(JobID, level) : Rules.GetNPCDefaultWeapon(JobID, 1));

        Name.Text = Tables.GetItemNameFromID(JobID) + FurtherCopies();
        FitName();
        JobTitle.Text = Rules.GetJobCategoryText(JobID);
        Rules.UpdateJobTitleFontSize(JobTitle, JobID);
        QorSkillIconManager.Instance.ApplyIcon(SkillIcon, JobID, ItemID);
        // Has to precede Skill.Offer and ShowFigure, which pass it on. A member who is neither
        // lent nor owned is shown with skill level 5, though at level 1.
        skillLV = Lent?.SkillLevel ?? (IsOwned ? Rules.GetNPCSkillLevel(JobID, level) : ShownSkillLevel);
        SkillLV.Text = "Lv" + skillLV;
        SKillName.Text = Rules.GetSkillName(JobID, ItemID);
        SKillName.Transform.LocalScale = JobID == LongestSkillName ? new(20, 21, 21) : new(22, 22, 21);
        ShowStrength(level);
        ShowAttribute();
        Skill.Screen = Transform;
        Skill.Offer(new(JobID, skillLV, IsMember: true, ItemID));
        ShowTraits();
        ShowFigure();
    }

    /// <summary>
    /// Four copies give "+3"; one or none gives no text. Copies are counted under the normal job
    /// ID, also when the page shows the evolved self.
    /// </summary>
    string FurtherCopies()
    {
        var copies = IsOwned ? User.GetItemNumInfo(Rules.ChangeTransJobIDtoNormalJobID(JobID)) : 0;
        return copies > 1 ? $"[f05f05]+{copies - 1}" : "";
    }

    /// <summary>Reduces the font size of names that are too long for their line.</summary>
    void FitName()
    {
        // Changes the label's scale, not its font. Members who are not listed keep the scale that
        // the label has already.
        Vector2? size = JobID switch
        {
            73 or 230 or 255 or 275 or 277 or 293 or 294 or 303 or 304 or 315 or 322 => new(22, 26),
            222 or 238 or 257 => new(24, 26),
            224 or 266 => new(25, 26),
            225 => new(23, 26),
            226 or 228 or 323 => new(20, 25),
            256 => new(19, 25),
            258 => new(21, 25),
            279 or 309 or 310 => new(18, 25),
            306 => new(21, 26),
            _ => null,
        };
        if (size is { } fitting)
            Name.Transform.LocalScale = new(fitting, 1);
    }

    /// <summary>
    /// Lent members are checked first, as in CreateAvatar, so their own level and weapon count even
    /// if the player has the same companion. For a member who is neither lent nor owned, attack and
    /// health come from entry 0 of the level table, and the level is just displayed.
    /// </summary>
    void ShowStrength(int level)
    {
        int atk, hp;
        if (Lent != null)
            User.GetFixedMemberStatus(JobID, level, out atk, out _, out hp, ItemID);
        else if (IsOwned)
            User.GetCharacterBaseStatus(JobID, level, out atk, out _, out hp, Rules.CheckTransmigrationItem(ItemID));
        else
            (atk, hp) = (Tables.GetIntFromLabel("levelups", 0, "add_atk_" + JobID), Tables.GetIntFromLabel("levelups", 0, "add_hp_" + JobID));
        (Atk.Text, HP.Text, Level.Text) = ($"{atk:N0}", $"{hp:N0}", level.ToString());
    }

    void ShowAttribute()
    {
        zBG.Enabled = Rules.CheckOpenRank6();
        if (!zBG.Enabled)
            return;
        var attribute = Rules.GetCharaAttributeIDByJobAndWeapon(JobID, ItemID, isNpc: true);
        var isNew = Rules.IsNewAttributeType(attribute);
        // New attributes use the second atlas if it is set, and otherwise fall back to the first.
        // With neither, the sprite keeps the atlas it has.
        var atlas = isNew && atlas02 != null ? atlas02 : atlas01;
        if (atlas != null)
            zBG.Atlas = atlas;
        zBG.SpriteName = Run.zName(attribute);
    }

    void ShowTraits()
    {
        // The traits of the little ones open with further copies.
        var hasPlus = Rules.IsPuchiJobID(JobID);
        CharacteristicInfoPlusRoot.SetActive(hasPlus);
        CharacteristicInfoScr = MakeTraits(CharacteristicInfoRoot);
        CharacteristicInfoScr.Alive()?.CreateCharacteristicInfo(JobID, ItemID, QorCharacteristicInfo.LIST_TYPE.TwoRows, isPlayer: false, state: true, isFriend: false,
            isRankingScene);
        if (!hasPlus)
            return;
        CharacteristicInfoPlusScr = MakeTraits(CharacteristicInfoPlusRoot);
        CharacteristicInfoPlusScr.Alive()?.CreateCharacteristicInfoPlus(JobID, ItemID, QorCharacteristicInfo.LIST_TYPE.TwoRows, isPlayer: false,
            state: true, isFriend: false, isRanking: false, isDisablePlusVew: false);
    }

    /// <summary>
    /// Returns null if the prefab lacks the component. The copy is then destroyed at once, so that
    /// no empty object stays under the root.
    /// </summary>
    QorCharacteristicInfo? MakeTraits(SceneObject root)
    {
        var made = Instantiate(CharacteristicInfoPrafab, root.Transform);
        (made.Transform.LocalScale, made.Transform.LocalPosition) = (Vector3.One, default);
        if (made.Get<QorCharacteristicInfo>() is { } traits)
            return traits;
        Destroy(made);
        return null;
    }

    /// <summary>
    /// Texts and icons are given up before their list is destroyed. The field is emptied through
    /// the reference even if the object is gone already.
    /// </summary>
    void DropTraits(ref QorCharacteristicInfo? traits)
    {
        if (traits.Alive() is { } list)
        {
            list.FoecrDeleateCharacteristicInfoText();
            list.RecycleCharacteristicIcon();
            Destroy(list.Object);
        }
        traits = null;
    }

    void ShowFigure()
    {
        // A living figure is kept as it is, so it has to be removed before another member or
        // weapon can be shown.
        if (ava.Alive() != null)
            return;
        // Such weapons are replaced by -1 for the figure alone; ItemID still holds the real one
        // for texts and traits.
        var inHand = Rules.CheckCollaboCharaOnlyWeapon(ItemID) ? -1 : ItemID;
        ava = QorAvatarManager.Instance.CreateNpcEmptyAvatar("NPC_" + JobID, JobID, inHand, skillLV, true);
        if (ava == null)
            return;
        ava.AdjustEdgeSize();
        SetAvatarPos(ava);
        if (JobID == ToyWinder)
            StartRoutine(nameof(WaitAndSetCyborgEquip), WaitAndSetCyborgEquip(ava));
    }

    /// <summary>Waits for the equipment and shows as many toys as the skill level gives.</summary>
    IEnumerator WaitAndSetCyborgEquip(QorAvatar model)
    {
        const float longest = 10;
        // Looks once per frame until the models are loaded and the equipment exists. It gives up
        // after ten seconds, or as soon as the figure is gone.
        for (var start = Time.Now; model.Alive() != null && (!CheckModelLoading() || model.GetNowEquip() == null) && Time.Now < start + longest;)
            yield return Wait.FrameEnd;
        // Does nothing if the wait ended without a figure or its equipment.
        model.Alive()?.GetNowEquip()?.ShowPieces(QorCyborgBattleController2.getFunnelNumByLevel(skillLV));
    }

    void SetAvatarPos(QorAvatar model)
    {
        var view = Run.GetAvatarStatusViewData(JobID);
        var (scale, offset) = view == null ? (1, default) : (view.strengthViewScale, view.strengthViewOffsetPos);
        model.Transform.SetParent(AvatarRoot.Transform, keepWorld: false);
        // The listed members have fixed places and ignore the offset from their view data. For
        // others it is added: an offset of (10, 20, 0) gives (10, -140, -300).
        model.Transform.LocalPosition = JobID switch
        {
            273 => new(0, -180, -300),
            302 => new(0, -150, -300),
            607 => new(0, -130, -300),
            _ => offset + new Vector3(0, -160, -300),
        };
        model.SetScale(100 * scale, 100 * scale, 0.7f);

        const string turns = "mst_npc_equip_allow_item_categories";
        var row = Tables.ContainsIntData(turns, "npc_id", JobID);
        // Members without an entry in the table are turned by 130 degrees. The angle is also kept
        // in the field.
        rotAnglePlayer = row < 0 ? 130 : Tables.GetIntFromLabel(turns, JobID, "rotation");
        model.Transform.LocalEuler = new(0, rotAnglePlayer, 0);
        model.SetRendererLayer((int)Layer.UI2D);
    }
}
