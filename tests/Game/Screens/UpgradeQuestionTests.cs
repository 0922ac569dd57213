/*
 * Checks the dialogs that ask before an upgrade: when a tap counts as an answer, and which price,
 * text and levels are shown. Each test opens a dialog from a template, gives it the equipment
 * screen as EquipScene and then calls its setter with a callback that receives the answer. Taps
 * are blocked for a while after opening and after other taps in the screen, so the tests let
 * simulated time pass between them.
 */
using Vantoria.Content.Screens;
using Vantoria.Game.Screens.Equipment;

namespace Vantoria.Game.Tests.Screens;

public sealed class UpgradeQuestionTests : IDisposable
{
    readonly RulesRun world = new();
    readonly QorItemEquipUpgrade hub;

    /// <summary>
    /// The controller is added to the hub's own object while the hub is being made.
    /// </summary>
    public UpgradeQuestionTests() =>
        hub = world.Run.Make<QorItemEquipUpgrade>(hub => hub.ActhiveController = hub.Object.Add<QorItemEquipUpGradeActhiveController>());

    public void Dispose() => world.Dispose();

    [Fact]
    public void Many_hammers_are_asked_for_once_and_by_the_back_key_not_at_all()
    {
        List<CallBackType> answers = [];
        var question = Open(UpgradeQuestions.Hammer);
        question.EquipScene = hub;
        Ask();
        Assert.True(question.PerformUpGradeCheck!.IsChecked);

        // Something else in the screen has just been tapped.
        hub.StartWaitBackEffectOther();
        question.TapYesButton();
        // Still empty after two taps on yes: the one in Ask came too early, the other fell into
        // the wait the hub had just started.
        Assert.Empty(answers);
        world.Run.Seconds(0.5f);
        question.TapYesButton();
        // The first answer closes the matter, so this no must not reach the callback.
        question.TapNoButton();
        Assert.Equal([CallBackType.YES], answers);

        world.Run.Seconds(1);
        Ask();
        // Closing this way ends the question without calling back, so the count stays at one.
        question.CloseUpGradePerformSelectDialog();
        world.Run.Seconds(1);
        Assert.Single(answers);
        Assert.False(question.DrawUpGradePerformSelectDialog);

        void Ask()
        {
            question.SetUpGradePerformSelectDialog(answers.Add, 2017043);
            // It has arrived under the second of two quick clicks.
            world.Run.Seconds(0.4f);
            Assert.True(question.IsShowDialog);
            question.TapYesButton();
            world.Run.Seconds(0.2f);
        }
    }

    [Fact]
    public void A_price_is_shown_with_what_it_brings()
    {
        const int sword = 10001;
        world.Table("itemdatas", "item_id category text", $"{sword} 1 0");
        world.Text(2001, "%p0 stones are used up.");
        world.Own(sword, level: 2);
        world.User.Gold = 1_234_567;
        var question = Open(UpgradeQuestions.Cost);
        question.EquipScene = hub;

        // The 3 fills %p0 of text 2001. The levels come from the owned sword, 2 now and 3 after
        // the upgrade.
        question.SetUpGradeConfirmationDialog(sword, 1200, 2001, 3, lvup: true, _ => { });
        Assert.Equal(("3 stones are used up.", "1,234,567", "1,200"), (question.Text.Text, question.CurrentCoin.Text, question.Coin.Count.Text));
        Assert.Equal(("2", "3"), (question.Level.Before.Text, question.Level.After.Text));

        // With a hammer and several items there is no single level to compare, so the level
        // display is hidden.
        question.SetUpGradeConfirmationDialogForHammer(2480001, [sword, sword], 5, 2001, 3, _ => { });
        Assert.False(question.Level.Object.Active);
    }

    /// <summary>
    /// Returns the component of the instantiated copy, not the one that build put on the template.
    /// </summary>
    static T Open<T>(Func<SceneObject, T> build) where T : Component =>
        Objects.Instantiate(Author.Template("Question", o => build(o)))!.Get<T>()!;
}
