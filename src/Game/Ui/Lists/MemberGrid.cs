namespace Vantoria.Game.Ui.Lists;

/// <summary>Faces of companions, row by row.</summary>
public class MemberGrid : ListWindow<QorCharaIcon>
{
    /// <summary>Longest tap in seconds.</summary>
    public float TapTime = 0.6f;

    /// <summary>A companion was tapped: its job.</summary>
    internal Action<int>? Tapped;

    public void TapMember(int job)
    {
        if (WasTapped(TapTime))
            Tapped?.Invoke(job);
    }

    protected override void Dress(QorCharaIcon icon, bool passes) => icon.SetClick(Object, nameof(TapMember));

    protected override void GiveBack(QorCharaIcon icon)
    {
        if (icon != null)
            QorCharaIconPoolManager.Instance.Alive()?.RecycleCharaIcon(icon.Object);
    }
}
