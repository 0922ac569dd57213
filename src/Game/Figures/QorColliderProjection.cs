namespace Vantoria.Game.Figures;

/// <summary>Keeps its node at one depth of the battle, wherever the model moves it: parts that can be struck.</summary>
public class QorColliderProjection : Component
{
    public float offsetX;

    Vector3 originPosition;

    protected override void CreationStep() => originPosition = Transform.LocalPosition;

    protected override void LateStep()
    {
        Transform.LocalPosition = originPosition;
        Transform.Position = Transform.Position with { X = offsetX };
    }
}
