/*
 * Checks how party members are called for their skills, from the button through the window to the
 * wait that follows. The constructor sets up a battle that doesn't run by itself, builds the
 * screen and opens the choice. Tests add members first and then call InitBattleNpcSkillDisply, tap
 * the button and wait for the window to open. A member's skillTurn decides what can be used: at 0
 * the skill is ready, above it the icon shows the turns left.
 */
using Vantoria.Content;
using Vantoria.Content.Hud;
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Hud;

/// <summary>The button and the window with which members are called for their skills.</summary>
public sealed class MemberSkillTests : IDisposable
{
    readonly UnitRun units = new();

    public MemberSkillTests()
    {
        units.Rules.State.BattleData.Init(true);
        var princess = units.Battle.Field.Princess = units.Rules.Run.Make<QorPrincessBattleController2>();
        Objects.Instantiate(Author.Template("Skills", MemberSkills.Build), new SceneObject("Screen").Transform);
        units.Rules.Run.Frames(2);
        (units.Battle.battleState, units.Battle.Enabled, princess.Enabled) = (QorBattleManager.BattleState.Battle, false, false);
        princess.nowMode = CharaMode.Set;
        units.Battle.Choice.Open();
    }

    QorBattleNpcSkillGUI Button => units.Battle.battleNpcSkillGUI!;

    QorBattleNpcSkillGUIWindow Window => units.Battle.battleNpcSkillGUIWindow!;

    public void Dispose() => units.Dispose();

    [Fact]
    public void A_party_without_such_skills_has_no_button()
    {
        Button.InitBattleNpcSkillDisply(false);
        Assert.False(Button.button!.Active);
    }

    [Fact]
    public void Members_are_chosen_in_the_window_and_wait_after_their_skill()
    {
        var skill = Member(7);
        // Job 7 stays at 0 turns and is ready, while this one has to wait.
        Member(12).skillTurn = 12;
        Button.InitBattleNpcSkillDisply(true);
        Assert.True(Button.button!.Active);

        Button.TapSkillButton1();
        units.Rules.Run.Seconds(1);
        Assert.True(Window.IsNpcSkillWindowOpen() && units.Battle.npcSkillWindowFlag);
        // The only one that is ready is chosen already.
        Assert.True(Window.okButton!.Enabled);
        var icons = Window.battleNpcSkillIcons;
        // Icons are filled in the order in which the members joined, and the spare ones are
        // hidden.
        Assert.Equal([true, true, false, false, false, false], icons.Select(icon => icon.obj!.Active));
        Assert.Equal((false, "12"), (icons[0].kickObj!.Active, icons[1].kickNum!.Text));

        // A waiting member can be selected, but that takes OK away until a ready one is chosen
        // again.
        Window.TapSkillButton2();
        Assert.False(Window.okButton!.Enabled);
        Window.TapSkillButton1();
        Assert.True(Window.okButton.Enabled);
        // The skill may become unavailable while the player still reads.
        skill.skillTurn = 3;
        Window.UpdateIconAndButtonDisp();
        Assert.Equal((false, "3"), (Window.okButton.Enabled, icons[0].kickNum!.Text));
        // Neither a refresh nor a frame follows before the tap, so OK has to go by the turns
        // themselves and not by the button as it was last drawn.
        skill.skillTurn = 0;

        Window.TapOkButton();
        // A second tap while the window closes must do no harm.
        Window.TapOkButton();
        units.Rules.Run.Seconds(1);
        // Using the skill has set its wait to maxSkillTurn, 5.
        Assert.Equal((5, false, false), (skill.skillTurn, Window.IsNpcSkillWindowOpen(), units.Battle.npcSkillWindowFlag));
        Assert.Empty(units.Rules.Run.Errors);
    }

    [Fact]
    public void The_player_his_helper_and_all_four_members_can_be_called()
    {
        // Six members fill the window's six icons, so the last button has to work too.
        for (var job = 1; job <= 6; job++)
            Member(job);
        Button.InitBattleNpcSkillDisply(true);
        Button.TapSkillButton1();
        units.Rules.Run.Seconds(1);
        Assert.All(Window.battleNpcSkillIcons, icon => Assert.True(icon.obj!.Active));
        Window.TapSkillButton6();
        Assert.True(Window.okButton!.Enabled);
    }

    /// <summary>
    /// Adds a unit whose skill is ready, as skillTurn is left alone. Call it before the button is
    /// set up, and in the order in which the icons are expected.
    /// </summary>
    QorBattleNpcSkillComponent Member(int job)
    {
        var unit = units.Unit(UnitType.Player);
        unit.charaJob = job;
        var skill = unit.Object.Add<QorBattleNpcSkillComponent>();
        skill.maxSkillTurn = 5;
        units.Battle.playerUnits.Add(unit);
        return skill;
    }
}
