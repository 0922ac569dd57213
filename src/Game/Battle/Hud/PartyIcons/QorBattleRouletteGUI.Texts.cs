/*
 * Writes the name, level and skill of the chosen unit, and opens or closes the graphs of
 * attributes and of a unit's strengths. PlaceFaces calls TellOf when another face reaches the
 * selection point, while Init empties the labels and lets ChooseGraph fit the panels to the
 * battle. The two open flags are shared with the rest of the class: FrameStep uses isGraphOpen to
 * close the attribute graph, and TraitsCorner gives a place only while isDrawCharacteristic is
 * true.
 */
namespace Vantoria.Game.Battle.Hud.PartyIcons;

// Texts about the chosen member.
public partial class QorBattleRouletteGUI
{
    const string UsualBack = "bg_battle_roulet", FrontierBack = "bg_battle_roulet_02";

    /// <summary>Sizes of the name; a longer one is printed smaller, and from some size on only narrower.</summary>
    const float NameSize = 26, NameWidth = 150, LowestName = 18;

    public Label? nameLabel, lvLabel, SkillLevel;
    public Sprite? SkillIcon;

    /// <summary>Picture of the attributes and their order of strength.</summary>
    public Tweener? attributeGraph;

    /// <summary>The graph of the three attributes; that of light and dark.</summary>
    public SceneObject? AttributePanel, ElementHikariPanel;

    /// <summary>Graph of a member's strengths.</summary>
    public Tweener? memberCharacteristicGraph;

    public QorBattleRouletteIcon? CharacteristicIcon;
    public Sprite? forLongDisplaySprite;

    internal bool isDrawCharacteristic;

    bool isGraphOpen;

    /// <summary>
    /// A princess order in use takes precedence, and the id is then ignored; otherwise the id must
    /// belong to a face on the wheel for anything to be listed.
    /// </summary>
    public void OpenMemberCharacteristicGraph(int id)
    {
        if (Battle is not { battleState: not (QorBattleManager.BattleState.None or QorBattleManager.BattleState.Init
            or QorBattleManager.BattleState.Enter) } battle)
            return;
        // A missing princess unit counts as order 0, which is why the branch below can use it
        // without another check.
        var order = battle.princessUnit.Alive()?.UsingPrincessOrder() ?? 0;
        if (order != 0)
        {
            if (battle.princessUnit!.GetPrincessDressSkillData(order) is { } skill)
            {
                // A skill without a job of its own, that is with NpcJobId 0, shows the face of its
                // CharacteristicId instead.
                Tell(skill.NpcJobId != 0 ? skill.NpcJobId : skill.CharacteristicId, true, (int)skill.AttributeType);
                ListTraits(skill.CharacteristicId);
            }
        }
        else if (members.GetValueOrDefault(id)?.Icon.Alive() is { } icon)
        {
            // Stays 0 when no weapon is known. ListTraits uses it only for party members and looks
            // up the weapons of the player's and the friend's characters itself.
            var weapon = QorUserStatusManager.Instance.Alive()?.GetNPCWeaponInfo(icon.IconID)?.Weapon ?? 0;
            Tell(icon.IconID, icon.NPCFlag, QorGenericFunction.Instance.GetCharaAttributeIDByJobAndWeapon(icon.IconID, weapon, icon.NPCFlag));
            ListTraits(icon, weapon);
        }
        isDrawCharacteristic = true;
        memberCharacteristicGraph.Alive()?.Play();
    }

    public void CloseMemberCharacteristicGraph()
    {
        isDrawCharacteristic = false;
        memberCharacteristicGraph.Alive()?.Play(false);
    }

    public void OpenAttributeGraph()
    {
        // Opens only during a pull. FrameStep closes the graph once the shooter is on the field or
        // in Win mode.
        if (!QorBattleManager.HasAttributes || Battle!.nowShotPlayer.Alive() is not { nowMode: CharaMode.Pull })
            return;
        isGraphOpen = true;
        attributeGraph.Alive()?.Play();
    }

    public void CloseAttributeGreaph()
    {
        isGraphOpen = false;
        attributeGraph.Alive()?.Play(false);
    }

    public bool GetisGraphOpen() => isGraphOpen;

    void Tell(int job, bool isNpc, int attribute)
    {
        if (CharacteristicIcon == null)
            return;
        CharacteristicIcon.ShowFace(job, isNpc);
        CharacteristicIcon.SetAttribute(QorBattleManager.HasAttributes ? attribute : -1);
    }

    void ClearLabels()
    {
        foreach (var label in (ReadOnlySpan<Label?>)[nameLabel, lvLabel, SkillLevel])
            label.Alive()?.Text = "";
        if (SkillIcon != null)
            SkillIcon.Enabled = false;
    }

    /// <summary>
    /// Init calls this, so the panels are chosen at creation and again with AllDelIcon. Without a
    /// battle both panels are hidden, since null never equals true.
    /// </summary>
    void ChooseGraph()
    {
        attributeGraph.Alive()?.Object.SetActive(QorBattleManager.HasAttributes);
        AttributePanel.Alive()?.SetActive(Battle?.IsAttributeBattle() == true);
        ElementHikariPanel.Alive()?.SetActive(Battle?.IsNewAttributeBattle() == true);
        var frontier = QorDynamicStatusManager.Instance.Alive()?.SelectBattleType
            is BattleType.FrontierStage or BattleType.FrontierOneTime;
        forLongDisplaySprite.Alive()?.SpriteName = frontier ? FrontierBack : UsualBack;
    }

    /// <summary>
    /// An empty wheel gives id 0, which is no member, and so ends in cleared labels.
    /// </summary>
    void TellOf(int id)
    {
        if (!members.TryGetValue(id, out var member))
        {
            ClearLabels();
            return;
        }
        if (nameLabel != null)
        {
            nameLabel.Text = member.Name;
            // The name is measured at scale 1 and shrunk to fit. A width of 5 would allow 30 and
            // is held at 26; a width of 10 gives 15 across, but 18 in height. The lower bound of 1
            // avoids a division by zero for an empty name.
            var size = Math.Min(NameSize,
                NameWidth / Math.Max((nameLabel.Font.Alive() ?? Font.BuiltIn).PrintedSize(member.Name, colorCodes: false).X, 1));
            nameLabel.Transform.LocalScale = new(size, Math.Max(size, LowestName), 1);
        }
        lvLabel.Alive()?.Text = $"Lv.{member.Icon.Alive()?.level}";
        if (member.Icon.Alive()?.GetTargetBC() is not QorPlayerBattleController2 unit || QorSkillIconManager.Instance.Alive() is not { } icons)
            return;
        if (SkillIcon != null)
            SkillIcon.Enabled = icons.ApplyIcon(SkillIcon, unit.GetJob(), unit.GetEquipWeaponItemId());
        SkillLevel.Alive()?.Text = $"Lv{unit.skillLevel}";
    }
}
