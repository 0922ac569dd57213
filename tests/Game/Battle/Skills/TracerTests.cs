/*
 * Checks where a tracer puts a skill for each way of linking it to a model or node. The
 * constructor dresses an avatar whose hand, model scale and skill scale give different numbers, so
 * a result shows which of them was used. Tests set a target, move or change it, and compare the
 * tracer's transform after a frame.
 */
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class TracerTests : IDisposable
{
    readonly AvatarRun run = new(AvatarRun.Body("P_Body", "Hand"));
    readonly QorAvatar avatar;
    readonly QorObjectTracer2 tracer;

    public TracerTests()
    {
        avatar = run.Dressed("P_Body");
        avatar.GetNode("Hand")!.LocalPosition = new(0, 1, 0);
        AvatarRun.AddUnit<QorBattleController2>(avatar).mySkillManager!.SetSkillScale(3);
        // The model scale of 2 lifts the hand from its local height of 1 to 2, while the skill
        // scale is 3.
        avatar.Transform.LocalScale = new(2);
        tracer = run.Run.Make<QorObjectTracer2>();
    }

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(LinkMode.RootPosition, "", 0, 0, 1)]                 // placed, not followed
    [InlineData(LinkMode.RootTrace, "", 0, 5, 1)]
    [InlineData(LinkMode.NodeTrace, "Hand", 2, 5, 1)]
    [InlineData(LinkMode.NodeTrace, "Nose", 0, 5, 1)]                // the root in place of a node that is not there
    [InlineData(LinkMode.NodePositionLR, "Hand", 2, 0, 1)]
    [InlineData(LinkMode.CenterTrace, "", 0, 5, 1)]
    [InlineData(LinkMode.NodeTraceModelScale, "Hand", 2, 5, 2)]
    [InlineData(LinkMode.RootTraceModelScale, "", 0, 5, 2)]
    [InlineData(LinkMode.RootTraceSkillScale, "", 0, 5, 3)]
    [InlineData(LinkMode.Custom, "", 9, 9, 1)]
    [InlineData(LinkMode.CameraTrace, "BattleMainCamera", 9, 9, 1)]  // there is no battle
    [InlineData(LinkMode.MyTrace, "", 9, 9, 1)]                      // nothing to follow
    public void A_skill_follows_a_part_of_a_model(LinkMode mode, string node, float y, float z, float scale)
    {
        // A start at 9, 9 reveals the modes that leave the tracer untouched. The model moves after
        // the target is set, so z is 5 if it is followed and 0 if it was just placed.
        tracer.Transform.Position = new(0, 9, 9);
        tracer.SetTraceTarget(avatar, null, mode, node, false, 0, false);
        avatar.Transform.Position = new(0, 0, 5);
        run.Run.Frames(1);
        Assert.Equal((new(0, y, z), new(scale)), (tracer.Transform.Position, tracer.Transform.LocalScale));
    }

    [Fact]
    public void A_place_beside_what_is_followed_turns_with_it()
    {
        var local = new SceneObject("Beside").At(1, 2, 3).Turned(0, 30, 0).Scaled(4, 4, 4).Transform;
        var node = new SceneObject("Node").Turned(0, 180, 0).Transform;
        tracer.SetTraceTarget(node, local, LinkMode.RootTrace, "", true, new Vector3(0, 0, .5f), false);
        // Turned by 180 degrees, the place (1, 2, 3) becomes (-1, 2, -3). The offset of 0.5 is
        // added without being turned, which gives -2.5, and the turns add up to 210.
        Near(-1, 2, -2.5f, 210);
        tracer.SetTraceTarget(node, local, LinkMode.RootTraceLR, "", false, 0, true);
        // This mode drops the sideways part and the place's own turn of 30 degrees.
        Near(0, 2, -3, 180);
        tracer.SetTraceTarget(node, null, true, false, 0, true);
        Near(0, 0, 0, 0);

        // While the node is inactive the tracer stays put, and it catches up once the node is
        // active again.
        node.Object.SetActive(false);
        node.Position = new(0, 0, 7);
        Near(0, 0, 0, 0);
        node.Object.SetActive(true);
        Near(0, 0, 7, 0);
        // After its target is destroyed the tracer keeps the last position and reports that it
        // follows nothing.
        Objects.Destroy(node.Object);
        run.Run.Frames(2);
        Near(0, 0, 7, 0);
        Assert.False(tracer.CheckTrace());

        void Near(float x, float y, float z, float turn)
        {
            run.Run.Frames(1);
            Assert.True(Maths.Near(new(x, y, z), tracer.Transform.Position), $"{tracer.Transform.Position}");
            Assert.Equal(turn, tracer.Transform.Euler.Y, .01f);
        }
    }

    [Fact]
    public void A_growing_unit_takes_its_skill_with_it()
    {
        var skills = avatar.mySkillManager!;
        var skill = skills.ExecParallelSkill(SkillRun.Skill<QorSkill2UpdateScale>("Aura", skill =>
            (skill.endTime, skill.linkMode, skill.updateSkillScale) = (-1, LinkMode.RootTraceSkillScale, true)))!;
        run.Run.Frames(2);
        // The skill began at scale 3, so it must take up the change while it runs.
        skills.SetSkillScale(5);
        run.Run.Frames(2);
        Assert.Equal(new(5), skill.Transform.LocalScale);
    }
}
