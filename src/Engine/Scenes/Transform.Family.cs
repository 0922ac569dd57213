using Vantoria.Engine.Physics;

namespace Vantoria.Engine;

// Parent and children.
public sealed partial class Transform
{
    Transform? parent;
    List<Transform>? children;

    /// <summary>Changes whenever a node gets another parent or place among its siblings.</summary>
    internal static int FamilyVersion { get; private set; }

    /// <summary>Index in the whole tree, parents first; assigned when widgets are sorted, and only valid among those.</summary>
    internal int TreePlace { get; set; }

    /// <summary>Setting it keeps the place, rotation and scale in the world.</summary>
    public Transform? Parent
    {
        get => parent.Alive();
        set => SetParent(value);
    }

    public Transform Root
    {
        get
        {
            var root = this;
            while (root.parent is { } next)
                root = next;
            return root;
        }
    }

    /// <summary>Number of children.</summary>
    public int Count => children is null ? 0 : children.Count;

    /// <summary>Index among its siblings.</summary>
    public int Index
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings || !siblings.Remove(this))
                return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            FamilyVersion++;
        }
    }

    /// <summary>The parent without a look whether it is destroyed.</summary>
    internal Transform? ParentNode => parent;

    // Trees outside the scene have none.
    List<Transform>? Siblings => parent is not null ? parent.children : Object.IsLive ? Scene.Roots : null;

    public Transform this[int i] => children is null ? throw new ArgumentOutOfRangeException(nameof(i)) : children[i];

    public Enumerator GetEnumerator() => new(children);

    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        parent = parent.Alive();
        if (ReferenceEquals(parent, this.parent) || Object.IsGoing)
            return;
        if (parent is not null)
            CheckParent(parent);

        var place = LocalToWorld;
        var rotation = worldRotation;
        Siblings?.Remove(this);
        this.parent = parent;
        FamilyVersion++;
        if (parent is not null)
            (parent.children ??= []).Add(this);
        else if (Object.IsLive)
            Scene.Roots.Add(this);
        MarkStale();
        if (keepWorld)
        {
            Position = place.Translation;
            Rotation = rotation;
            KeepScale(place);
        }
        if (HasPhysicsBelow())
            PhysicsWorld.NodeParentChanged(this);
        Object.SettleActive();
    }

    /// <summary>Attaches to a parent's origin, without rotation; the local scale stays.</summary>
    public void AttachTo(Transform parent)
    {
        SetParent(parent, keepWorld: false);
        LocalPosition = default;
        LocalRotation = Quaternion.Identity;
    }

    public void DetachChildren()
    {
        while (Count > 0)
            children![0].SetParent(null);
    }

    /// <summary>Whether it lies in the tree below a node; also true for the node itself.</summary>
    public bool IsBelow(Transform other)
    {
        for (var node = this; node is not null; node = node.parent)
            if (ReferenceEquals(node, other))
                return true;
        return false;
    }

    /// <summary>Finds a node by its path, as "child/grandchild", inactive ones too.</summary>
    public Transform? Find(string path) => FindPath(path);

    /// <summary>Finds a node anywhere below by its name, depth first.</summary>
    public Transform? FindBelow(string name)
    {
        foreach (var child in this)
            if (child.Object.Name == name)
                return child;
            else if (child.FindBelow(name) is { } found)
                return found;
        return null;
    }

    internal Transform? FindPath(ReadOnlySpan<char> path, bool onlyActive = false)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in this)
        {
            if (!name.SequenceEqual(child.Object.Name) || onlyActive && !child.Object.Active)
                continue;
            if (slash < 0)
                return child;
            // Siblings may share a name; the path may lead on from a later one.
            if (child.FindPath(path[(slash + 1)..], onlyActive) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Reserves room for exactly so many children below a node that has none yet.</summary>
    internal void Expect(int count)
    {
        if (count > 0)
            children = new(count);
    }

    /// <summary>Removes it from its parent's or the scene's list, without changing its parent.</summary>
    internal void Leave() => Siblings?.Remove(this);

    /// <summary>The node is destroyed: it keeps its last place in the world and lets go of the others.</summary>
    internal void ForgetFamily()
    {
        Refresh();
        parent = null;
        children = null;
    }

    void CheckParent(Transform parent)
    {
        if (parent.IsBelow(this))
            throw new ArgumentException($"{Name} cannot go below itself.", nameof(parent));
        if (Object.IsLive && !parent.Object.IsLive)
            throw new InvalidOperationException($"{Name} lives and cannot go into the template {parent.Root.Name}.");
        if (Object.IsTemplate && parent.Object.IsLive)
            throw new InvalidOperationException($"{Name} is a template: instantiate it to put a copy under {parent.Name}.");
        if (!Object.IsLive && !parent.Object.IsLive)
            Object.Join(parent.Object);
    }

    // The scale that gives each axis its former length in the world again.
    void KeepScale(in Matrix4x4 place)
    {
        var scale = localScale;
        LocalScale = Vector3.One;
        var now = LocalToWorld;
        for (var i = 0; i < 3; i++)
        {
            var axis = Row(now, i);
            var length = axis.LengthSquared();
            // Below a parent scaled to nothing no scale would do: the old one shows again when the parent grows.
            if (length == 0)
                continue;
            var kept = Vector3.Dot(Row(place, i), axis) / length;
            // Prevents that rounding errors accumulate in objects that are moved often.
            if (MathF.Abs(kept - scale[i]) > 0.00001f * MathF.Abs(kept))
                scale[i] = kept;
        }
        LocalScale = scale;
    }

    bool HasPhysicsBelow()
    {
        if (Physics is not null)
            return true;
        foreach (var child in this)
            if (child.HasPhysicsBelow())
                return true;
        return false;
    }

    /// <summary>Goes through the children without garbage.</summary>
    public struct Enumerator
    {
        readonly List<Transform>? children;
        int next;

        internal Enumerator(List<Transform>? children) => this.children = children;

        public readonly Transform Current => children![next - 1];

        public bool MoveNext() => children is not null && next++ < children.Count;
    }
}
