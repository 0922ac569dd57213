using Vantoria.Content.Art.Toys;
using Vantoria.Content.Managers;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview;

/// <summary>Companions that are made and dressed as the game does it, out of packed bundles.</summary>
internal sealed class Party
{
    public const string Presets = QorAvatarManager.PresetPath;

    readonly QorAvatarManager avatars;

    public Party(string outFolder)
    {
        var patches = new SceneObject("Patches").Add<QorPatchManager>();
        (patches.SaleUrl, patches.loadingResourcePatchList) = (new Uri(Path.GetFullPath(Path.Combine(outFolder, "patch") + "/")).AbsoluteUri, false);
        avatars = Objects.Instantiate(Author.Template("Avatars", o => o.With<QorAvatarManager>(Figures.Fill))).Get<QorAvatarManager>()!;
        avatars.SetPresets();
        WaitFor(() => avatars.CheckPreset(Fighters.CommonPreset));
    }

    public List<QorAvatar> Members { get; } = [];

    public QorAvatar Add(string name, Vector3 place = default)
    {
        var member = AddEmpty(place);
        Dress(member, name, name, name);
        return member;
    }

    /// <summary>A guest as it stands in a battle, with all that its role needs.</summary>
    public void AddFighter(string guest, Vector3 place)
    {
        var job = Of(guest).Job;
        AddEmpty(place, Fighters.PresetOf(job)).LoadAvatar(UnitSteps.BodyName(job), [UnitSteps.SkinName(job, isPlayer: false)]);
    }

    /// <summary>The bell-warden in a dress, with things that she wears besides.</summary>
    public void AddWarden(int dress, int[] goods, Vector3 place) =>
        AddEmpty(place).LoadAvatar(UnitSteps.WardenBodyIn(dress), [UnitSteps.DressName(dress), .. goods.Select(id => "P_PA" + id)]);

    /// <summary>An enemy or a pet, which come in one piece.</summary>
    public void AddCreature(string bundle, Vector3 place)
    {
        var name = "Member" + Members.Count;
        avatars.StartRoutine(avatars.CreateAssetBundleAvatar(avatars.Object, name, bundle, place, Quaternion.Identity, true));
        WaitFor(() => avatars.CheckAvatar(name));
        Members.Add(avatars.GetAvatar(name, false)!);
    }

    QorAvatar AddEmpty(Vector3 place, string preset = Fighters.CommonPreset)
    {
        var member = avatars.CreatePresetAvatar("Member" + Members.Count, preset, place, Quaternion.Identity, true)!;
        Members.Add(member);
        return member;
    }

    /// <summary>Clothes and tools fit every body.</summary>
    public static void Dress(QorAvatar member, string body, string clothes, string tool, bool asPlayer = false)
    {
        var bundles = Bundles(body, clothes, tool, asPlayer);
        member.LoadAvatar(bundles[0], bundles[1..]);
    }

    /// <summary>The bundles of the body, and of its clothes and tool.</summary>
    public static string[] Bundles(string body, string clothes, string tool, bool asPlayer = false) =>
        [UnitSteps.BodyName(Of(body).Job), UnitSteps.SkinName(Of(clothes).Job, asPlayer), UnitSteps.ToolName(Of(tool).WeaponId)];

    public void WaitUntilDressed() => WaitFor(() => Members.TrueForAll(member => member.CheckCompleteEquip()));

    public void Leave()
    {
        avatars.DestroyAllAvatar();
        Members.Clear();
    }

    static UnitDef Of(string name) => Units.All.First(unit => unit.Name.En == name);

    static void WaitFor(Func<bool> test)
    {
        // On a busy machine a bundle may come late.
        for (var end = Time.Now + 60; !test();)
        {
            if (Time.Now > end)
                throw new TimeoutException("Something that the party needs is not packed");
            Host.StepFrame();
        }
    }
}
