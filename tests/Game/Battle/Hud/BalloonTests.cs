/*
 * Checks the speech balloons of a battle: their text, how they keep clear of each other, when they
 * go, and the sums behind their size and position. The first test is one long sequence on a single
 * screen, where each step relies on the balloons left by the one before. The two theories call
 * static functions and need no battle.
 */
using Vantoria.Content;
using Vantoria.Content.Hud;
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Hud;

public sealed class BalloonTests
{
    [Fact]
    public void Units_say_things_until_they_are_silenced_or_done()
    {
        using var units = new UnitRun();
        var run = units.Rules.Run;
        units.Rules.Text(7, "I am %s");
        units.Rules.User.CharaInfo = new() { charaName = "Robin" };
        // Made before the first balloon is asked for, since used balloons are taken up again.
        run.Make<QorObjectPoolManager>();
        Objects.Instantiate(Author.Template("Balloons", Balloons.Build), new SceneObject("Screen").Transform);
        run.Frames(2);
        var all = units.Battle.battleChatManager!;
        var speaker = run.Make<QorBattleController2>();

        var (first, second) = (Say(speaker, 1), Say(null, 2));
        // Both texts with number 7 are joined by a line break, with the user's name in place of
        // %s. Each further balloon lies 0.1 nearer.
        Assert.Equal(("I am Robin\nI am Robin", -0.1f, -0.2f), (first.m_TextLabel!.Text, first.ZOffset, second.ZOffset));
        var (there, apart) = (first.Transform.LocalPosition, first.Size + second.Size);
        // With room above, the second balloon moves up by both sizes; when the limit is the height
        // it already has, it moves sideways instead.
        Assert.Equal(apart.Y, all.ClearOfOthers(second, there, 500, 300).Y - there.Y, 0.01f);
        Assert.Equal(apart.X, Math.Abs(all.ClearOfOthers(second, there, 500, there.Y).X - there.X), 0.01f);
        all.ClearBattleChatGUIFromOwnerId(speaker.GetID());
        run.Seconds(0.5f);
        // The second balloon has no owner and 2 seconds to live, so clearing by the speaker's ID
        // must leave it.
        Assert.Equal([second], all.Object.GetAllBelow<QorBattleChatGUI>());
        // A used balloon comes again, in front of the one that is left.
        Assert.Equal(-0.3f, Say(speaker, 1).ZOffset, 0.001f);
        // Outlasts both remaining balloons, of 1 and 2 seconds.
        run.Seconds(2.5f);
        Assert.Empty(all.Object.GetAllBelow<QorBattleChatGUI>());
        Assert.Empty(run.Errors);

        QorBattleChatGUI Say(QorBattleController2? unit, float seconds)
        {
            var words = new QorBattleChatGUIData(QorDialogBoxTypes.Balloon, QorBalloonEmotionTypes.Sweat, [7, 7], seconds, default, null);
            words.SetTarget(unit);
            return all.CreateBattleChatGUI(words)!;
        }
    }

    /// <summary>
    /// Size 4 is the near end and 50 the far one, where the whole reduction applies: 1 - 0.7 = 0.3.
    /// </summary>
    [Theory]
    [InlineData(0.7f, 4, 1)]
    [InlineData(0.7f, 50, 0.3f)]
    [InlineData(0, 50, 1)]
    public void A_far_camera_makes_balloons_smaller(float reduce, float size, float scale) =>
        Assert.Equal(scale, QorBattleChatGUI.ScaleOf(reduce, size, 4, 50), 0.001f);

    /// <summary>
    /// A balloon reaching 100 to each side has to stay within 400 of the middle when the edge is at
    /// 500, so -480 becomes -400.
    /// </summary>
    [Theory]
    [InlineData(100, 100)]
    [InlineData(-480, -400)]
    [InlineData(500, 400)]
    [InlineData(-700, -400)]
    public void Balloons_beside_the_edge_can_be_read(float speaker, float balloon) =>
        Assert.Equal(balloon, QorBattleChatGUI.Readable(speaker, 100, 500));
}
