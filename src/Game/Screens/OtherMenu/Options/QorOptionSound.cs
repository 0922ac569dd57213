namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>What is heard, and how loud.</summary>
public class QorOptionSound : QorOtherBase
{
    public OptionVolume[] Channels = [];

    public override void ProcessStart()
    {
        foreach (var channel in Channels)
            channel.Show();
    }
}
