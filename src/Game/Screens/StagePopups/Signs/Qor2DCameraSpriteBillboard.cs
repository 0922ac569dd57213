namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>Turns an object on the map towards the camera. For template authors; no template uses it yet.</summary>
public class Qor2DCameraSpriteBillboard : Component
{
    /// <summary>Null for the main camera.</summary>
    public Camera? m_Camera;

    public SPRITE_TYPE SpriteType;

    public enum SPRITE_TYPE
    {
        Sprite = 0,

        /// <summary>Lies flat in its model.</summary>
        Mesh = 1,
    }

    protected override void CreationStep()
    {
        if (m_Camera == null)
            m_Camera = Camera.Main;
    }

    protected override void FrameStep()
    {
        if (m_Camera == null)
            return;
        var turn = m_Camera.Transform.Rotation;
        var up = Vector3.Transform(Vector3.UnitY, turn);
        Transform.LookAt(Transform.Position + (SpriteType == SPRITE_TYPE.Sprite ? Vector3.Transform(-Vector3.UnitZ, turn) : up), up);
    }
}
