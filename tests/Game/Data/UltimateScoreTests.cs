/*
 * Checks the score sheet of a finished stage by setting counters and tables on one battle and
 * reading the points that CalcScore leaves in its properties. The constructor runs anew for each
 * test case and fills in stage, enemy, ratio and step tables, so a test changes only what it is
 * about. Expected points are whole numbers cut from fractions, which makes the order of dividing,
 * cutting and adding part of what is tested.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class UltimateScoreTests : IDisposable
{
    readonly BattleRun run = new();
    readonly UltimateInfo score;

    public UltimateScoreTests()
    {
        score = run.Battle.ultimateInfo;
        // The first string names the columns and each further string is a row. Stage 10101 thus
        // has 3 waves, type 1 and boss 900.
        run.Rules.Table("stagedatas", "stage_id max_wave stage_type_id stage_boss_id", "10101 3 1 900");
        run.Rules.Table("enemys", "id attribute_type", "900 2");
        run.Rules.Table("character_ratio", "id character_ratio character_type", "0 1.5 0", "5 2.5 1");
        (score.NegativeAttributeRatio, score.NormalAttributeRatio, score.PositiveAttributeRatio) = (0.5f, 1, 2);
        // Row 1 is for stage type 1, and the column is the character_type from the table above.
        score.StageCharacterRatio = new float[,] { { 0, 0 }, { 100, 400 } };
        (score.zuboPercent, score.zuboScore) = ([0, 30, 99], [900, 600, 100]);
        (score.coinPercent, score.coinScore) = ([50, 100], [200, 800]);
    }

    public void Dispose() => run.Dispose();

    /// <summary>
    /// A step's percentage is its inclusive upper limit. 4 of 13 is 30.8 %, cut to 30, which still
    /// earns the 600 of step 30; rounded up to 31 it would fall to the 100 of step 99. Coins work
    /// alike: 50 earns 200, 100 earns 800 and 101 nothing.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 100, 1000, 800)]    // no more kicks than the mission
    [InlineData(9, 5, 50, 600, 200)]    // 4 of 13 more: 30 %
    [InlineData(99, 5, 101, 0, 0)]    // above every step
    [InlineData(9, 0, 0, 1000, 200)]    // no mission
    public void Kicks_and_coins_are_scored_by_steps(int kicks, int mission, int coins, int kickPoints, int coinPoints)
    {
        score.CalcScore(10101, kicks, mission, coins);
        Assert.Equal((kickPoints, coinPoints), (score.ZuboCountPoint, score.CoinPoint));
    }

    /// <summary>
    /// With the player's job and party set to -1, only the helper counts. No one gives 100 × 1.5 ×
    /// 0.25 = 37.5, cut to 37. Job 5 gives 400 × 2.5 × 0.25 = 250, and a friend twice that.
    /// </summary>
    [Theory]
    [InlineData(0, false, 37)]    // no one
    [InlineData(5, true, 500)]
    [InlineData(5, false, 250)]    // a helper who is no friend
    public void A_helper_is_worth_less_than_a_friend(int job, bool isFriend, int points)
    {
        score.noraCharacterRatio = 0.25f;
        run.Rules.User.CharaInfo = new() { charaJob = -1, partyNpcIds = [-1, -1, -1, -1] };
        run.Battle.friendInfo = new() { charaJob = job, charaLevel = job, friendFlag = isFriend };
        score.CalcScore(10101, 0, 0, 0);
        Assert.Equal(points, score.CharacterRatioPoint);
    }

    [Fact]
    public void Activities_are_shared_among_the_waves_and_rounded_one_by_one()
    {
        score.IsNoDamageStageClear = score.IsNoUsePlayerCharacter = false;
        score.AddWeakHitCount();
        score.AddAvoidCount();
        score.AddContinueCount();
        score.CalcScore(10101, 0, 0, 0);
        // A weak hit and an avoided attack bring 500 / 3 = 166 each. Cutting after adding would
        // give 333 instead of 332. The 1000 for continuing is not divided by the waves.
        Assert.Equal(166 + 166 - 1000, score.ActivityPoint);

        score.CalcScore(99999, 0, 0, 0);    // a stage that no table knows has one wave
        Assert.Equal(500 + 500 - 1000, score.ActivityPoint);
    }

    /// <summary>
    /// The powers 1, 2 and 3 stand for a bad, an even and a good match, so the result tells which
    /// was chosen. A break turns the bad match into the good one.
    /// </summary>
    [Theory]
    [InlineData(AttributeType.Goo, AttributeType.Choki, false, 3)]
    [InlineData(AttributeType.Goo, AttributeType.Par, false, 1)]
    [InlineData(AttributeType.Goo, AttributeType.Par, true, 3)]
    [InlineData(AttributeType.Multi, AttributeType.Par, false, 2)]
    public void Rock_paper_scissors_decides_how_much_an_attack_does(AttributeType attacker, AttributeType defender, bool breaks, float power)
    {
        (score.AttackNegativeAttributePower, score.AttackNormalAttributePower, score.AttackPositiveAttributePower) = (1, 2, 3);
        Assert.Equal(power, score.GetAttributeAttackPower(player: true, attacker, defender, breaks));
    }

    [Fact]
    public void Tuning_is_read_once()
    {
        run.Rules.Text(800001326, "9");
        run.Rules.Text(800001303, "2");
        run.Rules.Text(800001202, "70");
        run.Rules.Text(800001203, "400");
        score.LoadScoreRatio();
        // The second load must leave the 9 in place, although the text now says 1.
        run.Rules.Text(800001326, "1");
        score.LoadScoreRatio();
        Assert.Equal((9, 70, 400), (score.zuboWaveMul, score.coinPercent![1], score.coinScore![1]));
    }
}
