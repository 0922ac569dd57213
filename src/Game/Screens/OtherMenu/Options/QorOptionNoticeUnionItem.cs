namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>What can be made of the things at hand is told.</summary>
public class QorOptionNoticeUnionItem : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetOptionNoticeUnionItem();

    public override void SetFlag(bool flag) => Options.SetOptionNoticeUnionItem(Number(flag));
}
