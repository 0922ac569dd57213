namespace Vantoria.Game.Core.Effects;

/// <summary>Switches touches on or off at the end of an effect. For template authors; no template uses it yet.</summary>
public class WyxTweenCollider : Tweener
{
    const float End = 0.99f;

    public bool from, to = true;

    Collider? myCollider;

    protected override void CreationStep() => myCollider = Get<Collider>();

    protected override void Apply(float factor, bool finished)
    {
        if (myCollider != null)
            myCollider.Enabled = factor < End ? from : to;
    }
}
