using static Vantoria.Game.Screens.WorldMap.QorEquipRecommendController;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>A question about the recommendations for a stage. The player can switch it off.</summary>
public abstract class AdviceNotice : MapNotice
{
    public Label MessageLabel;

    /// <summary>Ticked: not to be asked again.</summary>
    public CheckBox NotificationCheck;

    protected static QorOptionSettings Options => QorOptionSettings.Instance;

    /// <summary>The recommendation is about bonuses on the stage, not about old boxes.</summary>
    protected static bool IsIntruder => Run.EquipRecommendCurrentState == EquipRecommendState.IntrusionBattleState;

    protected QorEquipRecommendController Advice => sManager.EquipRecommendController!;

    /// <summary>False when the player has switched the question off.</summary>
    protected abstract bool IsWanted { get; set; }

    public virtual void ShowDialog()
    {
        NotificationCheck.IsChecked = !IsWanted;
        SetShown(true);
        tPosition.Play();
    }

    public void TapNoticeCheckButton() => IsWanted = !NotificationCheck.IsChecked;

    /// <summary>The map decides how to continue.</summary>
    public void CloseBack(TapBackButtonType type) => Close(() => { });

    protected void GoToParty() => GoTo("Party");

    /// <summary>Leads to the room where the thing is put on; companions are taken along in the party.</summary>
    protected void GoToUse() => GoTo(Run.IsEquipRecommendIntrusionBattleNpc ? "Party" : "EquipUpGrade");

    void GoTo(string screen) => Close(() => sManager.sMenuController.TapMenuButton(screen));
}
