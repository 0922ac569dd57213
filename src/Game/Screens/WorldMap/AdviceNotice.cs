using static Vantoria.Game.Screens.WorldMap.QorEquipRecommendController;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>A question about what is recommended for a stage. The player can do without it from now on.</summary>
public abstract class AdviceNotice : MapNotice
{
    public Label MessageLabel;

    /// <summary>Ticked: not to be asked again.</summary>
    public CheckBox NotificationCheck;

    protected static QorOptionSettings Options => QorOptionSettings.Instance;

    /// <summary>It is about what finds more on the stage, and not about old boxes.</summary>
    protected static bool IsIntruder => Run.EquipRecommendCurrentState == EquipRecommendState.IntrusionBattleState;

    protected QorEquipRecommendController Advice => sManager.EquipRecommendController!;

    /// <summary>Whether the player wants to be asked.</summary>
    protected abstract bool IsWanted { get; set; }

    public virtual void ShowDialog()
    {
        NotificationCheck.IsChecked = !IsWanted;
        SetShown(true);
        tPosition.Play();
    }

    public void TapNoticeCheckButton() => IsWanted = !NotificationCheck.IsChecked;

    /// <summary>The map knows what comes next.</summary>
    public void CloseBack(TapBackButtonType type) => Close(() => { });

    protected void GoToParty() => GoTo("Party");

    /// <summary>To where it is put on; companions are taken along in the party.</summary>
    protected void GoToUse() => GoTo(Run.IsEquipRecommendIntrusionBattleNpc ? "Party" : "EquipUpGrade");

    void GoTo(string screen) => Close(() => sManager.sMenuController.TapMenuButton(screen));
}
