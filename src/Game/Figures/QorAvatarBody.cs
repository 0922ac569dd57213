namespace Vantoria.Game.Figures;

/// <summary>
/// The index of a model's body: its nodes by name, points, colliders and renderers. Built when the model is packed, to spare searches.
/// </summary>
public partial class QorAvatarBody : Component
{
    /// <summary>Prepared, as all lists here. Every node, the body's own among them.</summary>
    public Transform[] myTransforms = [];

    /// <summary>Entries of weak points are empty, because those handle their own hits.</summary>
    public Collider?[] myColliders = [];

    public Renderer?[] myRenderers = [];
    public QorAvatarTargetPoint? myTargetPoint;
    public QorAvatarNamePoint? myNamePoint;
    public QorAvatarWeakPoint?[] myWeakPoints = [];
    public ClipPlayer? myAnimation;

    /// <summary>Null until one registers.</summary>
    List<QorCharacterComponentBase>? myCharacterComponents;

    QorAvatarParticleScaling[]? myAvatarParticleScalings;

    public List<QorCharacterComponentBase>? CharacterComponents => myCharacterComponents;

    protected virtual void editorSetup()
    {
        myAnimation = Object.Get<ClipPlayer>();
        myTransforms = Object.GetAllBelow<Transform>(inactive: true);
        myWeakPoints = Object.GetAllBelow<QorAvatarWeakPoint>(inactive: true);
        myTargetPoint = Object.GetBelow<QorAvatarTargetPoint>(inactive: true);
        myNamePoint = Object.GetBelow<QorAvatarNamePoint>(inactive: true);
        myRenderers = Object.GetAllBelow<Renderer>(inactive: true);
        myColliders = CollidersWithoutPoints(Object);
    }

    /// <summary>All colliders of a tree in their order; entries of weak points and target points are empty.</summary>
    internal static Collider?[] CollidersWithoutPoints(SceneObject root) => Array.ConvertAll(root.GetAllBelow<Collider>(inactive: true),
        c => c.Object.Get<QorAvatarWeakPoint>() is null && c.Object.Get<QorAvatarTargetPoint>() is null ? c : null);

    /// <summary>Finds a node by name; of several with one name, the last.</summary>
    public Transform? GetNode(string? nodename)
    {
        if (string.IsNullOrEmpty(nodename))
            return null;
        // A body has so few nodes that a dictionary for each would cost more than it saves.
        for (var i = myTransforms.Length - 1; i >= 0; i--)
            if (myTransforms[i].Name == nodename)
                return myTransforms[i].Alive();
        return null;
    }

    public void SetColliderLayer(int layer)
    {
        foreach (var collider in myColliders)
            collider.Alive()?.Object.Layer = layer;
    }

    public void SetColliderEnable(bool sw)
    {
        foreach (var collider in myColliders)
            collider.Alive()?.Enabled = sw;
    }

    public void RegisterCharacterComponent(QorCharacterComponentBase? component)
    {
        if (component != null)
            (myCharacterComponents ??= []).Add(component);
    }

    public void UnRegisterCharacterComponent(QorCharacterComponentBase? component) => myCharacterComponents?.Remove(component!);

    /// <summary>Removes all components of this type.</summary>
    public void UnRegisterCharacterComponent<T>() where T : QorCharacterComponentBase =>
        myCharacterComponents?.RemoveAll(component => component is T);

    /// <summary>The first of this kind.</summary>
    public T? GetCharacterComponent<T>() where T : QorCharacterComponentBase
    {
        if (myCharacterComponents != null)
        {
            foreach (var component in myCharacterComponents)
            {
                if (component is T found)
                    return found.Alive();
            }
        }
        return null;
    }
}
