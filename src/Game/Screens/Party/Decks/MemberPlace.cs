namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>A place for the face of a companion out of the pool. It is given back when the place is out of sight.</summary>
public class MemberPlace : Component
{
    /// <summary>Gives the face its size.</summary>
    public Transform Icons;

    /// <summary>Shown while the place is empty.</summary>
    public SceneObject? Empty;

    QorCharaIcon? face;

    /// <param name="member">0 for an empty place.</param>
    internal void Show(int member)
    {
        Clear();
        Empty.Alive()?.SetActive(member < 1);
        if (member < 1 || QorCharaIconPoolManager.Instance.Alive()?.CreateCharaIcon()?.Get<QorCharaIcon>() is not { } icon)
            return;
        var level = User.GetItemInfo(member)?.itemLevel ?? 1;
        icon.SetCharaIcon(member, level, null, Rules.GetNPCWeapon(member, level));
        icon.SetSelect(false);
        icon.bCollider.Alive()?.Enabled = false;
        icon.Transform.SetParent(Icons, keepWorld: false);
        (icon.Transform.LocalPosition, icon.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        face = icon;
    }

    protected override void DisableStep() => Clear();

    void Clear()
    {
        if (face.Alive() is { } used)
            QorCharaIconPoolManager.Instance.Alive()?.RecycleCharaIcon(used.Object);
        face = null;
    }
}
