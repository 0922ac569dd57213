namespace Vantoria.Game.Data.SharedRules;

/// <summary>Size and place of one job's model in the strength and status views.</summary>
public partial class QorAvatarStatusViewData
{
    public int targetJobID;
    public float strengthViewScale = 1;
    public Vector3 strengthViewOffsetPos;
    public Vector3 statusViewOffsetPos;
}
