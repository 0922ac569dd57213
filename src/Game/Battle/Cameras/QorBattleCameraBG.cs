namespace Vantoria.Game.Battle.Cameras;

/// <summary>A background that a skill or a stage shows for a while.</summary>
public partial class QorBattleCameraBG : Component
{
    public int bgId;
    public DispMode dispMode;
    public DispType dispType;

    public enum DispMode
    {
        None = 0,

        /// <summary>Stays when a skill ends all backgrounds.</summary>
        IgnoreCancel = 1,
    }

    public enum DispType
    {
        Overlap = 0,

        /// <summary>One that runs already is shown longer in place of a second one.</summary>
        Continue = 1,
    }
}
