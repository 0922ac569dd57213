using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A unit that does something when the water has moved, or stayed.</summary>
public interface ITidal
{
    IEnumerator MeetTide(TideClock tide);
}
