/*
 * Builds the card from the chosen stage and the player's own character, then decides where it
 * leads. The OK button goes on to the ranks only while the map's HasNeededMember holds. Otherwise
 * it opens a dialog, whose answer takes the same way back to the map as GoBack. Fill reads
 * Map.StageNeedNPC and Run.SelectStageID, so both must be set before the card is filled.
 */
namespace Vantoria.Game.Screens.Older.Map;

/// <summary>Tells that a stage asks for a certain member, and shows the present party.</summary>
public class QorNeedNPCPopUp : MapNotice
{
    const int NeededText = 2002075, TimeText = 2002105, MissingMember = 20000058;

    /// <summary>Minutes for which a stage stays open that doesn't say.</summary>
    const int UsualTime = 60;

    public Label InfoLabel, MemberLabel;

    /// <summary>The player, and the four members.</summary>
    public QorBattleRouletteIcon[] CharaIcon = [];

    /// <summary>Opens the ranks, if the member is there.</summary>
    public void TapOKButton()
    {
        if (IsMoving)
            return;
        var map = (QorStageSelect)Map;
        // UpdateLevelBase is handed over as the step that follows closing; it also changes the
        // phase from NEED_NPC to LEVEL_SELECT.
        if (map.HasNeededMember)
            Close(map.UpdateLevelBase);
        else
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, CloseNeedNPCError, MissingMember,
                [Tables.GetItemNameFromID(Map.StageNeedNPC)]);
    }

    public override void GoBack(TapBackButtonType type) => Close(Map.ReturnToMap);

    protected override bool Fill()
    {
        MemberLabel.Text = Tables.GetText(NeededText).Put("%s", $"[ff9600]{Tables.GetItemNameFromID(Map.StageNeedNPC)}[-]");
        InfoLabel.Text = Tables.GetText(Tables.GetIntFromLabel("stagedatas", Run.SelectStageID, "event_stage_text"));
        if (Rules.GetEventStageData(Run.SelectStageID) is { } told && told.Int("event_type") == (int)EventStageType.Guerrilla)
            InfoLabel.Text += "\n" + Tables.GetText(TimeText).Replace("%d0", told.Int("time_limit").ToString())
                .Replace("%d1", told.Int("event_playtime", UsualTime).ToString());

        var hero = User.CharaInfo!;
        Show(CharaIcon[0], hero.charaJob, isMember: false, hero.charaLevel);
        // Icon 0 is the hero's, so member i stands at i + 1, and four members need five icons. A
        // member without item info gets level 0, for which Show hides the level.
        for (var i = 0; i < hero.partyNpcIds.Length; i++)
            Show(CharaIcon[i + 1], hero.partyNpcIds[i], isMember: true, User.GetItemInfo(hero.partyNpcIds[i])?.itemLevel ?? 0);
        return true;
    }

    static void Show(QorBattleRouletteIcon icon, int job, bool isMember, int level)
    {
        icon.ShowFace(job, isMember);
        icon.SetLevel(level);
        icon.SetDrawLevel(level > 0);
    }

    /// <summary>
    /// The kind of answer is ignored, so each one leads back to the map.
    /// </summary>
    void CloseNeedNPCError(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        GoBack(TapBackButtonType.NONE);
    }
}
