namespace Vantoria.Game.Screens;

/// <summary>Dims and blocks what lies behind a window.</summary>
public partial class QorMaskManager : Component
{
    static QorMaskManager? instance;

    public static QorMaskManager Instance => Objects.Only(ref instance);

    public void OpenMask(QorMaskAnimation ma, float ftime, float a) => ma.StartMask(ftime, a);

    public void CloseMask(QorMaskAnimation ma, float ftime) => ma.CloseMask(ftime);
}
