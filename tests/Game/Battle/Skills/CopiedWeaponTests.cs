/*
 * Checks that a summoned unit takes over the look of its owner's weapon. The owner wears a staff
 * at a node of its body, while the summoned figure has only a stick as its body. A bare skill
 * element, tied to the owner through a skill manager, copies the one onto the other. Mesh and
 * material bear the name of their template, so the names tell which weapon is seen.
 */
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class CopiedWeaponTests
{
    [Fact]
    public void A_summoned_unit_carries_the_weapon_of_its_owner()
    {
        using var run = new AvatarRun(AvatarRun.Body("P_Body", "Grip"),
            Weapon<QorAvatarNormalEquip>("P_Staff", staff => staff.attachNodeName = "Grip"),
            Weapon<QorAvatarBody>("P_Stick", _ => { }));
        // The staff hangs at the node Grip, which the body has to offer under just that name.
        var owner = run.Dressed("P_Body", "P_Staff");
        var summoned = run.Dressed("P_Stick");
        var unit = AvatarRun.AddUnit<CalledUnit>(summoned);

        var element = run.Run.Make<QorSkillBaseElement2>();
        // The element finds the weapon through the avatar of this manager, so it must be set
        // before the copy is made.
        element.SetSkillManager(owner.Object.With<QorSkillManager2>(skills => skills.myAvatar = owner));
        element.CopyOwnerWeaponModel(unit);

        // The body of the summoned figure stays and only what it shows is exchanged: it was
        // P_Stick and now carries the mesh and material of P_Staff.
        var copy = summoned.GetAvatarBody()!.Object;
        Assert.Equal("P_Staff", copy.Get<MeshHolder>()!.SharedMesh!.Name);
        Assert.Equal("P_Staff", copy.Get<MeshRenderer>()!.SharedMaterial!.Name);
        Assert.True(unit.parentCopyWeapon);
    }

    static Template Weapon<T>(string name, Action<T> set) where T : Component => Author.Template(name, o =>
    {
        o.With(set);
        o.With<MeshHolder>(holder => holder.SharedMesh = new Mesh
        {
            Name = name,
            Vertices = [default, Vector3.UnitX, Vector3.UnitY],
            Triangles = [0, 1, 2],
        });
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [new(Shader.Find("Toon/Figure")!) { Name = name }]);
    });

    /// <summary>
    /// The steps are empty, so the unit does nothing of its own and only the copy can change it.
    /// </summary>
    sealed class CalledUnit : QorSummonBattleController2
    {
        protected override void CreationStep() { }

        protected override void StartStep() { }

        protected override void FrameStep() { }

        protected override void LateStep() { }

        protected override void DestructionStep() { }
    }
}
