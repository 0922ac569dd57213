namespace Vantoria.Game.Screens.Draws.Scene;

// The bells and their boards, as they are leafed through.
public partial class QorSlotScene2
{
    /// <summary>Every bell and its board take their places.</summary>
    internal void PlaceBells()
    {
        for (var i = 0; i < mainFrameManagers.Length; i++)
        {
            var beside = TapManager.Beside(i);
            Stage.Put(i, beside);
            var board = mainFrameManagers[i].Object;
            board.Transform.LocalPosition = new(TapManager.PlaceOf(i), 0, 0);
            var (wasNear, isNear) = (board.ActiveSelf, Math.Abs(beside) < 1);
            board.SetActive(isNear);
            // Inactive boards didn't get the event when the device was turned.
            if (isNear && !wasNear)
                board.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        }
    }

    /// <summary>Another bell is in the middle from now on.</summary>
    internal void ActiveMainFrame()
    {
        FrameManager = mainFrameManagers[TapManager.NowIndex];
        Run.SlotData.nowLvInterval = FrameManager.info.lvInterval;
        PlaceBells();
        setTopInformation();
    }
}
