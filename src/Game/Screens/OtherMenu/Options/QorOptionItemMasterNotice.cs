namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Mastered things are told before a battle.</summary>
public class QorOptionItemMasterNotice : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetItemMasterNotice();

    public override void SetFlag(bool flag) => Options.SetItemMasterNotice(Number(flag));
}
