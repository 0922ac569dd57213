using System.Collections;

namespace Vantoria.Game.Ui;

/// <summary>Anything that can be owned, as the toy that it is. Figures stand on this place; all other things have their middle there.</summary>
public class ThingToy : Component
{
    /// <summary>Holds everything that no figure wears, carries or is.</summary>
    public const string Bundle = "P_Things";

    /// <summary>A little from the side, so that one sees how thick it is.</summary>
    const float Facing = 200;

    const float Thickness = 0.7f;

    /// <summary>Size of a figure's own unit, and of the longest side of a thing, in units of this place.</summary>
    public float FigureSize = 150, ThingSize = 190;

    /// <summary>Degrees by which a tool leans to the side.</summary>
    public float ToolLean = 38;

    int shown;
    QorAvatar? figure;

    /// <summary>Name under which a pet is loaded.</summary>
    string petName = "";

    SceneObject? thing;

    internal bool IsFigure { get; private set; }

    internal bool IsTool { get; private set; }

    /// <summary>False while it is loaded, and for good when there is no such toy.</summary>
    internal bool IsThere => figure.Alive() is { } toy ? toy.CheckCompleteEquip() : thing.Alive() != null;

    static QorAvatarManager? Figures => QorAvatarManager.Instance.Alive();

    public static string NameOf(int item) => "Thing" + item;

    public void Show(int item)
    {
        if (shown == item && IsThere)
            return;
        Remove();
        shown = item;
        var category = User.GetItemCategory(item);
        var isPet = Rules.SupporterCategoryCheck(category);
        var isDress = Rules.CheckPrincessDressCategory(category);
        IsFigure = item <= QorNewItemGet.LastCompanion || isPet || isDress;
        IsTool = !IsFigure && Rules.WeaponCategoryCheck(category);
        if (isPet)
            StartRoutine(nameof(BringPet), BringPet(item));
        else if (IsFigure && Figures is { } figures)
        {
            // Without a unit's controller: the figure is only shown.
            var made = figures.CreateAvatar(null, true);
            if (isDress)
                made.LoadAvatar(Rules.GetPrincessBodyAssetName(item), [User.GetPrincessDressModelID(item)]);
            else
                figures.Dress(made, true, item, Rules.GetNPCDefaultWeapon(item, 1));
            Place(made);
        }
        else
            StartRoutine(nameof(BringThing), BringThing(item));
    }

    /// <returns>False for a figure without a clip for it.</returns>
    public bool Rejoice()
    {
        const string cheer = "win";
        if (figure.Alive() is not { } toy)
            return false;
        toy.ChangeFace(QorAvatar.LooksType.Joy, 0);
        if (toy.GetAnimation()?[cheer] == null)
            return false;
        toy.SetSkillAnimation(cheer, WrapMode.Loop, 0.1f, false);
        return true;
    }

    public void Remove()
    {
        StopRoutine(nameof(BringPet));
        StopRoutine(nameof(BringThing));
        Figures?.DestroyAvatar(figure.Alive());
        // The figure may still be loading.
        Figures?.DestroyAvatar(petName);
        Destroy(thing.Alive());
        QorPatchManager.Instance.Alive()?.ReleaseAssetBundleObject(Object);
        (figure, thing, shown, petName) = (null, null, 0, "");
    }

    protected override void DestructionStep() => Remove();

    /// <summary>A pet comes as it is in a battle, and must not fall.</summary>
    void Place(QorAvatar? made)
    {
        figure = made;
        if (made == null)
            return;
        made.Get<RigidBody>()?.IsKinematic = true;
        made.Transform.SetParent(Transform, keepWorld: false);
        (made.Transform.LocalPosition, made.Transform.LocalEuler) = (Vector3.Zero, new(0, Facing, 0));
        made.SetScale(FigureSize, FigureSize, Thickness);
        made.SetRendererLayer(Object.Layer);
    }

    IEnumerator BringPet(int pet)
    {
        if (Figures is not { } figures)
            yield break;
        petName = figures.CreateAutoAvatarName();
        yield return StartRoutine(figures.CreatePetEmptyAvatar(Object, petName, pet, Vector3.Zero, Quaternion.Identity));
        Place(figures.GetAvatar(petName, true));
    }

    IEnumerator BringThing(int item)
    {
        var path = IsTool ? Figures?.GetWeaponEquipAssetName(item) ?? "" : $"{Bundle}:{NameOf(item)}";
        if (path == "" || QorPatchManager.Instance.Alive() is not { } patches)
            yield break;
        yield return StartRoutine(patches.WaitLoadAssetBundleObject(Object, path, false));
        if (patches.GetAssetBundleObject(Object, path) is not Template template)
        {
            Log.Warn($"There is no toy {path}");
            yield break;
        }
        thing = Instantiate(template, Transform);
        thing.SetLayerTree(Object.Layer);
        var shape = thing.Get<MeshHolder>()!.SharedMesh!.Bounds;
        var size = ThingSize / 2 / Math.Max(Math.Max(shape.Extents.X, shape.Extents.Y), Math.Max(shape.Extents.Z, 0.1f));
        var turn = Maths.Euler(0, Facing, IsTool ? ToolLean : 0);
        (thing.Transform.LocalScale, thing.Transform.LocalRotation) = (new(size), turn);
        thing.Transform.LocalPosition = Vector3.Transform(-shape.Center * size, turn);
    }
}
