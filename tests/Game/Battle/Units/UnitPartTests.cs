/*
 * Tests units built from several parts, each with its own QorBattleController2 under an owner. The
 * constructor loads the P_Arm template first and then makes the owner, whose two part groups name
 * that asset and a place to hang it. Hit points belong to the group in QorPartsStatusData2, while
 * mode, layer and body belong to each part. Tests act on the owner and read the parts through
 * PartOf.
 */
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitPartTests : IDisposable
{
    readonly AvatarRun run = new(Author.Template("P_Arm", o =>
    {
        o.With<RigidBody>();
        o.With<MeshRenderer>();
        o.With<QorBattleController2>(unit => unit.partsType = PartsType.Parts1);
    }));

    readonly QorBattleController2 owner;

    public UnitPartTests()
    {
        run.Run.Make<QorSkillPoolManager>();
        run.Run.Make<QorDynamicStatusManager>();
        run.Run.MakeBattle();
        var holder = new SceneObject("Battle");
        // The asset must be loaded before the owner is made, because the owner builds its parts
        // from it by name.
        run.Patches.LoadAssetBundleObject(holder, "P_Arm", false);
        run.Run.Until(() => run.Patches.IsDoneAssetBundleObject(holder));

        owner = run.Run.Make<QorBattleController2>(unit =>
        {
            // The blank entry in the middle ends the group: the third place names a valid asset
            // but never gets a part.
            unit.partsStatus1 = new() { hpMaxPower = 300, partsObjects = [Arm(unit, "Shoulder"), new(), Arm(unit, "After a gap")] };
            unit.partsStatus2 = new() { hpMaxPower = 80, callDeadModeIfParentDead = true, partsObjects = [Arm(unit, "Tail")] };
        });
        // Parts and owner change modes separately, so the tests start from an owner in Standby.
        owner.nowMode = CharaMode.Standby;
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Parts_hang_on_their_places_and_are_shown_with_the_unit()
    {
        var arm = PartOf(owner.partsStatus1);
        Assert.Null(owner.partsStatus1!.partsObjects![2].GetBattleController());
        // Until the unit is shown, its parts are drawn on a layer that is not rendered.
        Assert.Equal((300f, owner, (int)Layer.NoneDraw), (owner.partsStatus1.hpPower, arm.GetTopBattleController(), LookOf(arm)));
        // Physics must not move the part, as it follows its place on the owner from frame to
        // frame.
        Assert.True(arm.GetRigidbody()!.IsKinematic);

        var place = owner.partsStatus1.partsObjects[0].partsAttachTransform!;
        place.Position = new(0, 3, 1);
        run.Run.Frames(1);
        Assert.Equal(new(0, 3, 1), arm.Transform.Position);

        owner.SetDisplay(true, false);
        Assert.Equal(arm.Object.Layer, LookOf(arm));
        owner.ChangePartsVisible(false, 1, 0);
        // There is no group 4, and asking for it must do nothing. The hidden group 1 then stays
        // hidden when the whole unit is shown again.
        owner.ChangePartsVisible(false, 4, 0);
        owner.SetDisplay(true, false);
        Assert.Equal((int)Layer.NoneDraw, LookOf(arm));

        owner.DestroyPartsObject();
        run.Run.Frames(1);
        Assert.True(arm == null);
    }

    [Fact]
    public void Some_parts_fall_with_the_unit_and_broken_ones_stay_broken()
    {
        var (arm, tail) = (PartOf(owner.partsStatus1), PartOf(owner.partsStatus2));
        owner.SetNowModeWithParts(CharaMode.Sleep);
        Assert.Equal(CharaMode.Sleep, arm.nowMode);

        // Less than half a hit point left in the group already counts as broken, so it no longer
        // exists for the AI.
        owner.partsStatus1!.hpPower = .4f;
        Assert.Equal((true, false, true), (owner.CheckAIStatus(EnemyAI.PartsBreake, 1), owner.CheckAIStatus(EnemyAI.PartsExist, 1),
            owner.CheckAIStatus(EnemyAI.PartsExist, 2)));
        // A group the unit does not have is neither there nor broken.
        Assert.False(owner.CheckAIStatus(EnemyAI.PartsExist, 4) || owner.CheckAIStatus(EnemyAI.PartsBreake, 4));
        owner.RecoveryPartsDead();
        // Brings the modes in line with the hit points: the broken arm falls, and the tail with
        // its 80 keeps sleeping.
        Assert.Equal((CharaMode.Dead, CharaMode.Sleep), (arm.nowMode, tail.nowMode));

        // Puts the arm back to sleep so that the owner's fall can be told from the earlier one.
        // Only the tail's group has callDeadModeIfParentDead, so only the tail falls.
        arm.nowMode = CharaMode.Sleep;
        owner.SetDeadMode();
        Assert.Equal((CharaMode.Sleep, CharaMode.Dead), (arm.nowMode, tail.nowMode));
    }

    static QorPartsObjectData2 Arm(QorBattleController2 unit, string place) =>
        new() { partsAssetName = "P_Arm", partsAttachTransform = unit.Object.Child(place).Transform };

    static QorBattleController2 PartOf(QorPartsStatusData2? group) => group!.partsObjects![0].GetBattleController()!;

    /// <summary>
    /// Reads the layer of the renderer's object, which display changes, and not only that of the
    /// part itself.
    /// </summary>
    static int LookOf(QorBattleController2 part) => part.myRenderers[0].Object.Layer;
}
