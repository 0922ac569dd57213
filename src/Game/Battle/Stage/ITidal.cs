using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A unit that does something when the water has moved, or stayed.</summary>
public interface ITidal
{
    /// <summary>It does so only when one has seen the water come. Nobody else keeps the next throw waiting for that.</summary>
    bool Awaits(TideClock tide) => false;

    IEnumerator MeetTide(TideClock tide);
}
