using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

// The bundles: where they hang, when they open, and how a tap opens them at once.
public partial class QorSlotRun
{
    /// <summary>The bundles have not opened yet.</summary>
    internal bool WaitRotationEffect;

    /// <summary>A tap opens all bundles.</summary>
    internal bool NowRotationEffect;

    internal float showTime, addTime;

    /// <summary>Drops a bundle for each of <see cref="m_ResultSlotItemDatas"/> and waits until all are open.</summary>
    internal IEnumerator ShowCards(int num) => throw new NotImplementedException();

    /// <summary>The open bundles make room.</summary>
    internal IEnumerator ReleaseCards() => throw new NotImplementedException();

    /// <summary>The player has seen enough of the turning.</summary>
    public void StopRotationEffect() => throw new NotImplementedException();

    internal void SetSlotItemPosition(int size) => throw new NotImplementedException();
}
