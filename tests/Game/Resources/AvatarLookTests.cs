/*
 * Checks how a dressed model looks and moves over time: fades, colours, dyes, faces, skill clips,
 * and the link between two forms of one figure. A test instance has its own AvatarRun, whose
 * Dressed returns a model that has finished loading. The tests then change something, let
 * simulated time pass, and read the result from materials, textures or clip states. Several
 * effects stand still during a hit stop, which needs a unit from AvatarRun.AddUnit, since the
 * skill manager comes with it.
 */
using static Vantoria.Game.Figures.QorAvatar;

namespace Vantoria.Game.Tests.Resources;

public sealed class AvatarLookTests : IDisposable
{
    readonly AvatarRun run = new(AvatarRun.Body("P_Body", "Grip"), AvatarRun.Clothes("P_Clothes", "Grip"), AvatarRun.Clothes("P_Other", "Grip"),
        AvatarRun.Thing<QorAvatarNormalEquip>("P_Staff", equip => equip.attachNodeName = "Grip"));

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Renderer 0 is that of the clothes when some are worn. Their material 0 is the cloth and 1 is
    /// the face, so Face needs a model with clothes: the body's own renderer has a single material.
    /// </summary>
    static Material MaterialOf(QorAvatar avatar, int index = 0) => avatar.GetNowEquip()!.GetBodyRenderer(0)!.Materials[index];

    /// <summary>
    /// AvatarRun makes face number n a texture n + 1 pixels wide, so a width of 4 means face 3.
    /// Number 0 is the open face and 1 the one with closed eyes.
    /// </summary>
    static int Face(QorAvatar avatar) => MaterialOf(avatar, 1).MainTexture!.Width - 1;

    [Fact]
    public void Two_fades_are_shown_together_and_end_by_themselves()
    {
        var avatar = run.Dressed("P_Body", "P_Clothes", "P_Staff");
        var unit = AvatarRun.AddUnit<ToldUnit>(avatar);
        var staff = avatar.GetNormalEquipObject()!.Get<Renderer>()!;

        avatar.SetAlphaAnimation(.5f, 1, false);
        avatar.SetAlphaAnimation(.5f, 2, true);
        run.Run.Seconds(.99f);
        // After about a second the first fade has reached .5 and the second, twice as long, is
        // halfway from 1 to .5 at .75. Multiplied they give .375.
        Assert.Equal(.5f * .75f, avatar.GetNowModelColor().A, .02f);
        Assert.Equal(("Toon/Figure Fade", "Toon/Figure Fade"), (MaterialOf(avatar).Shader.Name, staff.Material!.Shader.Name));
        run.Run.Seconds(1.1f);
        // Two finished halves would multiply to .25; the .5 shows that just one of them still
        // counts once both have ended.
        Assert.Equal((.5f, .5f), (avatar.GetNowModelColor().A, staff.Material.Color.A));
        Assert.Equal([AvatarModelColorAnimationType.AlphaFade1, AvatarModelColorAnimationType.AlphaFade2], unit.Ended);

        // Changes in the same frame.
        avatar.SetAlphaAnimation(0, 0, false);
        // A duration of 0 takes effect inside the call, without a frame. At alpha 0 the renderers
        // are switched off, and back at 1 they return with the opaque shader.
        Assert.Equal((false, false), (staff.Enabled, avatar.GetNowEquip()!.GetBodyRenderer(0)!.Enabled));
        avatar.SetAlphaAnimation(1, 0, false);
        Assert.Equal((true, "Toon/Figure"), (staff.Enabled, staff.Material.Shader.Name));
        Assert.Empty(run.Run.Errors);
    }

    [Fact]
    public void New_clothes_take_over_colour_layer_outline_and_dye()
    {
        var avatar = run.Dressed("P_Body", "P_Clothes");
        avatar.SetColor("hot", new(1, .5f, .5f), 0);
        avatar.SetRendererLayer(12);
        avatar.SetScale(2, 1, 1);
        avatar.ChangeCostume("night");

        avatar.LoadAvatar("P_Body", ["P_Other", "P_Staff"]);
        run.Run.Until(() => avatar.CheckCompleteEquip());
        // One more frame, in which the new renderers take over the look of the old ones.
        run.Run.Frames(1);

        var staff = avatar.GetNormalEquipObject()!.Get<Renderer>()!;
        // The outline shrinks as the model grows: a scale of 2 gives a ratio of .5.
        Assert.Equal((12, new Color(1, .5f, .5f), .5f), (staff.Object.Layer, staff.Material!.Color, staff.Material.GetFloat("_EdgeRatio")));
        Assert.Equal((12, new Color(1, .5f, .5f)), (avatar.GetNowEquip()!.GetBodyRenderer(0)!.Object.Layer, MaterialOf(avatar).Color));

        // The dye waits half a second, is three quarters there after another half, and stands still with its unit.
        run.Run.Seconds(.96f);
        Assert.Equal(.25f, MaterialOf(avatar).Color.R, .05f);
        AvatarRun.AddUnit<ToldUnit>(avatar).mySkillManager!.StartHitStop(100);
        run.Run.Seconds(1);
        Assert.Equal(.25f, MaterialOf(avatar).Color.R, .05f);
        avatar.mySkillManager!.EndHitStop();
        run.Run.Seconds(1);
        // The dye has run to black on the clothes, while the red of the staff stays at 1: a
        // costume does not colour things that are held.
        Assert.Equal((0, 1), (MaterialOf(avatar).Color.R, staff.Material.Color.R));
        // The plain costume has neither delay nor duration, so white is back within this call.
        avatar.ResetCostume();
        Assert.Equal(("plain", 1), (avatar.GetNowCostumeName(), MaterialOf(avatar).Color.R));
    }

    [Fact]
    public void A_mood_lasts_for_its_time_and_the_eyes_blink_between()
    {
        var avatar = run.Dressed("P_Body", "P_Clothes");
        AvatarRun.AddUnit<ToldUnit>(avatar);
        var closed = 0;
        for (var i = 0; i < 500; i++)
        {
            run.Run.Frames(1);
            // Face is 1 with closed eyes and 0 with open ones, so the sum counts the frames in
            // which they were closed.
            closed += Face(avatar);
        }
        // Two or three times in ten seconds, for a moment each.
        Assert.InRange(closed, 2, 12);

        avatar.ChangeFace(LooksType.Joy, 1);
        avatar.mySkillManager!.StartHitStop(100);
        run.Run.Seconds(3);
        // Three seconds have passed for a mood of one second, but the hit stop held its clock.
        // Afterwards it lasts beyond .9 seconds and is over at 1.2.
        Assert.Equal((int)LooksType.Joy, Face(avatar));
        avatar.mySkillManager.EndHitStop();
        run.Run.Seconds(.9f);
        Assert.Equal((int)LooksType.Joy, Face(avatar));
        run.Run.Seconds(.3f);
        Assert.NotEqual((int)LooksType.Joy, Face(avatar));

        // The end of one mood does not end the next.
        avatar.ChangeFace(LooksType.Hurt, .3f);
        run.Run.Seconds(.25f);
        avatar.ChangeFace(LooksType.Joy, 1);
        run.Run.Seconds(.5f);
        // Hurt would have ended .05 seconds after Joy began; half a second later Joy must still be
        // there.
        Assert.Equal((int)LooksType.Joy, Face(avatar));

        // A time of 0 means without end, not at once.
        avatar.ChangeFace(LooksType.Hurt, 0);
        run.Run.Seconds(10);
        Assert.Equal((int)LooksType.Hurt, Face(avatar));
        // There is no picture for this one.
        avatar.ChangeFace(LooksType.Extra2);
        Assert.Equal((int)LooksType.Hurt, Face(avatar));
    }

    [Fact]
    public void Whoever_is_parked_in_the_moment_of_a_blink_opens_the_eyes_again()
    {
        var avatar = run.Dressed("P_Body", "P_Clothes");
        avatar.SetAvatarName("hero");
        run.Avatars.AddAvatar(avatar);
        // Stops in the very frame in which the eyes are closed, so that parking interrupts the
        // blink.
        run.Run.Until(() => Face(avatar) == 1);

        run.Avatars.RecycleAvatar(avatar);
        run.Run.Seconds(1);
        run.Avatars.GetAvatar("hero", true);
        run.Run.Seconds(.2f);

        Assert.Equal(0, Face(avatar));
        // Open eyes alone are not enough: the blinking itself has to go on after the return.
        run.Run.Until(() => Face(avatar) == 1, 5);
    }

    [Fact]
    public void Skill_clips_play_over_the_base_motion_until_they_run_out()
    {
        var avatar = run.Dressed("P_Body");
        var player = avatar.GetAnimation()!;
        avatar.SetBaseAnimation("idle");
        run.Run.Frames(2);
        Assert.True(player.IsPlaying("idle"));

        avatar.SetSkillAnimation("spin", WrapMode.Loop, 0, false);
        // A clip that the player does not have is ignored, and spin goes on.
        avatar.SetSkillAnimation("no such clip", WrapMode.Loop, 0, false);
        run.Run.Seconds(.5f);
        var spin = avatar.GetEnabledAnimationState()!;
        avatar.SetSkillAnimation("spin", WrapMode.Loop, 0, true);
        // Asking again for the clip that is playing keeps its state. That state is a queued clone
        // with a name of its own, so it cannot be found by comparing it with the clip's name.
        Assert.Equal((spin, "spin - Queued Clone"), (avatar.GetEnabledAnimationState(), spin.Name));

        avatar.SetBlendWeight("spin", 0, 1);
        run.Run.Seconds(.5f);
        Assert.Equal(.5f, spin.Weight, .03f);
        var finished = 0;
        avatar.CurrentAnimationFinishCallback(() => finished++, 0);
        // Without an end of the others: they run out.
        avatar.SetSkillAnimation("idle", WrapMode.Loop, 0, false);
        run.Run.Seconds(1.1f);
        Assert.Null(avatar.GetEnabledAnimationState());
        Assert.Equal((1, true), (finished, player.IsPlaying("idle")));

        avatar.SetSkillAnimation("strike", WrapMode.ClampForever, 0, false);
        run.Run.Seconds(3);
        // The clip is one second long, but ClampForever holds its last pose, so it stays enabled
        // until it is stopped.
        Assert.NotNull(avatar.GetEnabledAnimationState());
        avatar.StopSkillAnimation("strike", true);
        Assert.Null(avatar.GetEnabledAnimationState());
        avatar.SetAnimationSpeed(0);
        // A speed of 0 reaches the states as .0001, so code that reads them must not expect zero.
        Assert.All(player.States, state => Assert.Equal(.0001f, state.Speed));
    }

    [Fact]
    public void The_other_form_takes_strength_and_skill_and_goes_with_the_first()
    {
        run.Run.Make<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        run.Run.Make<QorDynamicStatusManager>();
        QorTransformAvatar[] forms = [Form("player"), Form("playerT")];
        var units = Array.ConvertAll(forms, AvatarRun.AddUnit<ToldUnit>);
        (forms[0].linkAvatar, forms[1].linkAvatar) = (forms[1], forms[0]);
        (units[0].hpPower, units[0].hpMaxPower, units[0].atkPower) = (30, 50, 8);
        units[0].CopyBuff(0, 0, 4, 1);
        (forms[1].hpPowerRate, forms[1].atkPowerRate) = (2, .5f);

        forms[1].CopyAtkHp(forms[0]);
        forms[1].CopyBuffPower(forms[0]);
        // Life is doubled, 30 to 60 and 50 to 100, and attack halved, 8 to 4. The defence buff
        // stays behind, because the setting does not ask for it until the next step.
        Assert.Equal((60f, 100f, 4f, 0f), (units[1].hpPower, units[1].hpMaxPower, units[1].atkPower, units[1].GetDefBuffPower()));
        forms[1].copyBuffFromOwnerSetting = QorTransformAvatar.CopyBuffFromOwnerSetting.All;
        forms[1].CopyBuffPower(forms[0]);
        Assert.Equal(4, units[1].GetDefBuffPower());

        forms[0].TransformedSkillName = "P_Skill";
        forms[0].GoTransformedSkill(true);
        Assert.Equal("", forms[0].TransformedSkillName);

        // Destroying the second form takes the linked first one with it, and frees its name too.
        run.Avatars.DestroyAvatar(forms[1]);
        run.Run.Frames(2);
        Assert.True(forms[0] == null && forms[1] == null);
        Assert.False(run.Avatars.CheckAvatar("player"));

        QorTransformAvatar Form(string name)
        {
            var form = new SceneObject(name).Add<QorTransformAvatar>();
            form.SetAvatarName(name);
            run.Avatars.AddAvatar(form);
            return form;
        }
    }

    sealed class ToldUnit : QorBattleController2
    {
        internal readonly List<AvatarModelColorAnimationType> Ended = [];

        public override void NotifyAvatarModelColorAnimation(AvatarModelColorAnimationType animationType) => Ended.Add(animationType);
    }
}
