namespace Vantoria.Game.Ui.Lists;

/// <summary>Faces of companions, row by row.</summary>
public class MemberGrid : ListWindow<QorCharaIcon>
{
    /// <summary>Shortest long press in seconds.</summary>
    const float HoldTime = 0.4f;

    /// <summary>Longest tap in seconds.</summary>
    public float TapTime = 0.6f;

    /// <summary>A companion was tapped: its job.</summary>
    internal Action<int>? Tapped;

    /// <summary>Called at a long press; null if that does nothing.</summary>
    internal Action<int>? Held;

    public void TapMember(int job)
    {
        if (WasTapped(TapTime))
            Tapped?.Invoke(job);
    }

    public void HoldMember(int job)
    {
        if (WasTapped(float.MaxValue))
            Held?.Invoke(job);
    }

    protected override void Dress(QorCharaIcon icon, bool passes)
    {
        icon.SetClick(Object, nameof(TapMember));
        if (Held == null)
            return;
        icon.SetKeepPress(Object, nameof(HoldMember));
        icon.SetKeepPressTime(HoldTime);
    }

    protected override void GiveBack(QorCharaIcon icon)
    {
        if (icon != null)
            QorCharaIconPoolManager.Instance.Alive()?.RecycleCharaIcon(icon.Object);
    }
}
