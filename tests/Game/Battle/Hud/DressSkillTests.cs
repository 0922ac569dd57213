/*
 * Checks the dress skill button, its counter and its window within a battle that is set up but
 * doesn't run by itself. The constructor gives the player a princess, builds the screen and opens
 * the choice. Each test then fills in Dress and calls InitPrincessDressSkillData, since the button
 * shows what it was given at that call. From there kicks, coins and taps are sent by hand, and
 * time is run for the window's animations.
 */
using Vantoria.Content;
using Vantoria.Content.Hud;
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Tests.Battle.Units;
using Conditions = Vantoria.Game.Data.Player.QorPrincessDressSkillData.Rare10DressConditionsType;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Tests.Battle.Hud;

/// <summary>The buttons of the dresses' skills, and the window that they open.</summary>
public sealed class DressSkillTests : IDisposable
{
    readonly UnitRun units = new();
    readonly QorPrincessBattleController2 princess;

    public DressSkillTests()
    {
        units.Rules.State.BattleData.Init(true);
        units.Rules.User.CharaInfo = new() { princessItemId = 40 };
        units.Rules.Own(40, level: 1);
        princess = units.Battle.Field.Princess = units.Rules.Run.Make<QorPrincessBattleController2>();
        Objects.Instantiate(Author.Template("Skills", DressSkills.Build), new SceneObject("Screen").Transform);
        units.Rules.Run.Frames(2);
        // Disabled, since it would end the battle without enemies.
        (units.Battle.battleState, units.Battle.Enabled, princess.Enabled) = (QorBattleManager.BattleState.Battle, false, false);
        // Set is the mode in which the skill can be opened. The last test leaves it for Pull and
        // finds the button without effect.
        princess.nowMode = CharaMode.Set;
        units.Battle.Choice.Open();
    }

    /// <summary>
    /// Read from the battle and not kept, so it can't be used before the constructor has built the
    /// screen.
    /// </summary>
    QorBattlePrincessSkillGUI Buttons => units.Battle.battlePrincessSkillGUI!;

    QorBattlePrincessSkillGUIWindow Window => units.Battle.battlePrincessSkillGUIWindow!;

    QorPrincessDressSkillData Dress => princess.m_PlayerPrincessDressSkillData;

    DressSkillButton Own => Buttons.playerButton!;

    public void Dispose() => units.Dispose();

    [Theory]
    [InlineData(5, 2, 3)]
    [InlineData(2, 5, 1)]
    [InlineData(1, 5, 1)]
    [InlineData(0, 0, 1)]
    public void A_used_skill_waits_for_kicks(int limit, int spared, int kicks)
    {
        (Dress.DressItemId, Dress.SkillLv1LimitKick) = (1, limit);
        // The wait is the limit less the spared kicks, but at least one: 5 less 2 gives 3, while 2
        // less 5 and 0 less 0 both give 1.
        Buttons.SetMinusKickNum(spared);
        Buttons.InitPrincessDressSkillData(false);
        Assert.True(Own.touchArea!.Enabled && !Buttons.friendButton!.Object.Active);

        // Up to here the skill is ready. This begins the wait, as after a use.
        Buttons.ClearKickCount();
        Assert.Equal(kicks.ToString(), Own.kickNum!.Text);
        // Its window opens, but can't use it.
        Buttons.TapSkillButton1();
        units.Rules.Run.Seconds(1);
        Assert.Equal((true, false), (Window.IsPrincessSkillWindowOpen(), Window.okButton!.Enabled));
        // OK is called although its button is disabled, to show that the method itself refuses as
        // well.
        Window.TapOkButton();
        Assert.True(Window.IsPrincessSkillWindowOpen());
        Window.TapCancelButton();
        units.Rules.Run.Seconds(1);
        // One kick more than needed, since the counter has to stop at zero and not go below it.
        for (var i = 0; i <= kicks; i++)
            Buttons.SubKickCount();
        Buttons.Open();
        units.Rules.Run.Seconds(2);
        Assert.Equal((0, 0f, true), (units.Rules.State.BattleData.PlayerPrincessKickNum, Own.kickNum.Alpha, Own.touchArea.Enabled));
        Assert.Empty(units.Rules.Run.Errors);
    }

    [Fact]
    public void A_dream_charges_in_two_steps()
    {
        (Dress.DressItemId, Dress.IsRare10Dress) = (1, true);
        (Dress.ConditionType1, Dress.ConditionNum1, Dress.ConditionType2, Dress.ConditionNum2) = (Conditions.KickNum, 3, Conditions.GetCoinNum, 2);
        Buttons.InitPrincessDressSkillData(false);
        // Coins belong to the second step but are counted before the first is done. The level
        // stays 0 until the kicks are complete.
        Buttons.AddRare10CountPlayerFriend(Conditions.GetCoinNum);
        Buttons.AddRare10CountPlayerFriend(Conditions.GetCoinNum);
        Assert.Equal((0, "3"), (Buttons.GetPdActiveLv(PrincessType.Player), Own.kickNum!.Text));
        for (var i = 0; i < 3; i++)
            Buttons.SubKickCount();
        // The third kick completes the first step, and as the two coins are there already, the
        // level goes from 0 straight to 2.
        Assert.Equal(2, Buttons.GetPdActiveLv(PrincessType.Player));

        // An interrupted battle knows it from its record.
        Buttons.InitPrincessDressSkillData(true);
        Assert.Equal((2, 0f), (Buttons.GetPdActiveLv(PrincessType.Player), Own.kickNum.Alpha));
        Buttons.ClearConditionCount(PrincessType.Player);
        Assert.Equal((0, "3"), (Buttons.GetPdActiveLv(PrincessType.Player), Own.kickNum.Text));

        // Who makes dresses ready sooner does so for this one, too.
        Buttons.SetMinusKickNum(1);
        // Of three kicks one is now spared, so the second completes the step. The level is just 1,
        // because clearing the conditions took the coins away too.
        Buttons.SubKickCount();
        Assert.Equal(0, Buttons.GetPdActiveLv(PrincessType.Player));
        Buttons.SubKickCount();
        Assert.Equal(1, Buttons.GetPdActiveLv(PrincessType.Player));
    }

    [Fact]
    public void The_window_gives_the_battle_back_however_it_closes()
    {
        Dress.DressItemId = 1;
        Buttons.InitPrincessDressSkillData(false);
        // The change of mode has to come last: it isn't set back, and with Pull the button no
        // longer opens the window.
        foreach (var close in (Action[])[Window.TapCancelButton, Window.TapOkButton, () => princess.nowMode = CharaMode.Pull])
        {
            Buttons.TapSkillButton1();
            units.Rules.Run.Seconds(1);
            // While the window is open its flag is set and IsSpecialDialogOpen is false. Once it
            // has closed, both must have changed back.
            Assert.True(Window.IsPrincessSkillWindowOpen() && units.Battle.princessSkillWindowFlag && !units.Battle.IsSpecialDialogOpen());
            close();
            units.Rules.Run.Seconds(1);
            Assert.False(Window.IsPrincessSkillWindowOpen() || units.Battle.princessSkillWindowFlag || !units.Battle.IsSpecialDialogOpen());
        }
        // The skill doesn't wait for a kick now.
        Buttons.TapSkillButton1();
        Assert.False(Window.IsPrincessSkillWindowOpen());
        Assert.Empty(units.Rules.Run.Errors);
    }
}
