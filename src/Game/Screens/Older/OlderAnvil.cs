namespace Vantoria.Game.Screens.Older;

/// <summary>The anvil of the older workshop. Many rare materials are a question of their own.</summary>
public class OlderAnvil : Anvil
{
    const int ManyRare = 3, ManyRareText = 2017008;

    /// <summary>Seconds in which the player sees how far the gauge has come.</summary>
    const float Shown = 1;

    public QorUpGradeScene UpGradeScene;

    private protected override RoomScreen Screen => UpGradeScene;

    protected override int Weapon => User.GetDeckInfo(Math.Max(Run.SelectDeck - 1, 0)).WeaponID;

    public override void TapBackButton() => Finish(hasGrown: false);

    protected override void Ask(int rare)
    {
        if (rare < ManyRare)
        {
            base.Ask(0);
            return;
        }
        PopUps.CreateDialog(DialogType.YES_NO, answer =>
        {
            PopUps.RemoveDialog();
            if (answer == CallBackType.YES)
                base.Ask(0);
        }, ManyRareText, [$"{rare}"]);
    }

    protected override void ShowImproved() => UpGradeScene.Gold.Text = $"{User.Gold:N0}";

    protected override void Finish(bool hasGrown) => UpGradeScene.ReturnToSelectMasterItem(hasGrown);

    protected override void GoOn()
    {
        base.GoOn();
        UpGradeScene.Rest(Shown);
        CallLater(nameof(PutAside), Shown);
    }

    /// <summary>Puts the item aside before its next level is reached.</summary>
    void PutAside() => Finish(hasGrown: false);
}
