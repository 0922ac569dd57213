namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Volumes and switches of music, sounds and voices.</summary>
public class QorOptionSound : QorOtherBase
{
    public OptionVolume[] Channels = [];

    public override void ProcessStart()
    {
        foreach (var channel in Channels)
            channel.Show();
    }
}
