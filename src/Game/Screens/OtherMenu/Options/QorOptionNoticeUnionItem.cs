namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Option: announces recipes for which the player has all materials.</summary>
public class QorOptionNoticeUnionItem : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetOptionNoticeUnionItem();

    public override void SetFlag(bool flag) => Options.SetOptionNoticeUnionItem(Number(flag));
}
