namespace Vantoria.Game.Figures;

/// <summary>Size and place of this model in the strength and status views. For template authors; no template uses it yet.</summary>
public class QorAvatarStatusViewParam : Component
{
    public float strengthViewScale = 1;
    public Vector3 strengthViewOffsetPos;
    public float statusViewScale = 1;
    public Vector3 statusViewOffsetPos;
}
