using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Units;
using ActionType = Vantoria.Game.Battle.Hud.Life.QorTotalHPGauge.ActionType;

namespace Vantoria.Game.Tests.Battle.Hud;

public class WaveGaugeTests
{
    static QorTotalHPGauge Gauge(HeadlessRun run, long hp) => run.Make<QorTotalHPGauge>(gauge =>
    {
        gauge.hpSlider = gauge.Object.With<Slider>(s => (s.FullSize, s.Value) = (new(100, 10), 1));
        gauge.ResetHp(hp, hp, QorBattleStageGUI.TotalHpGaugeTypes.ReactionRatioValue, 50_000);
    });

    [Theory]
    [InlineData(ActionType.Small, 39_000)]
    [InlineData(ActionType.Medium, 41_000)]
    [InlineData(ActionType.Large, 95_000)]
    [InlineData(ActionType.Medium, 30_000, 30_000)]
    [InlineData(ActionType.Large, 30_000, 30_000, 30_000)]
    public void Hits_that_follow_each_other_add_up_to_a_harder_one(ActionType kind, params int[] hits)
    {
        using var run = new HeadlessRun();
        var gauge = Gauge(run, 2_000_000);
        foreach (var hit in hits)
        {
            run.Seconds(0.3f);
            gauge.AddDamage(-hit);
        }
        Assert.Equal(kind, gauge.currentActType);
        run.Seconds(0.6f);
        Assert.Equal((ActionType.Common, 0), (gauge.currentActType, gauge.processingDamageValue));
    }

    [Fact]
    public void The_bar_shows_what_is_left_down_to_the_last_point()
    {
        using var run = new HeadlessRun();
        var gauge = Gauge(run, 1000);
        float After(long change)
        {
            gauge.AddDamage(change);
            run.Seconds(0.5f);
            return gauge.hpSlider!.Value;
        }
        Assert.Equal(0.01f, After(-997), 3);
        Assert.Equal(0, After(-50));
        // More than full is full: the next hit is seen at once.
        Assert.Equal(1, After(5000));
        Assert.Equal(0.5f, After(-500), 3);
    }

    [Fact]
    public void Every_defeated_enemy_opens_a_present_when_the_one_before_is_open()
    {
        using var rules = new RulesRun();
        var (run, record) = (rules.Run, rules.State.BattleData);
        rules.State.IsAnniv17Gauge = true;
        var strip = StageStripTests.Strip(run);
        run.Frames(1);
        strip.Init(1000, 1000, 0, false);

        // What an enemy drops is looked up after it has told that it falls.
        void Defeat(params DropItemType[] drops)
        {
            List<QorDropItem> dropped = [.. drops.Select(type => new QorDropItem(DropItemType.None, default, 0, false))];
            strip.AddGaugeAnniv17(dropped);
            foreach (var (i, type) in drops.Index())
                dropped[i].setDropItemType(type);
        }

        Defeat(DropItemType.GoldBox, DropItemType.Coin);
        Defeat(DropItemType.GoldBox);
        Defeat(DropItemType.WoodBox);
        Assert.Equal((1, 2), (record.Anniv17GaugeOpenIndex, record.Anniv17GaugeOpenIndexNotYet));
        run.Seconds(8);
        Assert.Equal((3, 0, false), (record.Anniv17GaugeOpenIndex, record.Anniv17GaugeOpenIndexNotYet, strip.IsFinishDisplayAnniv17Box));
        Assert.Equal([(DropItemType.GoldBox, 2L), (DropItemType.WoodBox, 1L)],
            strip.boxScrs.Select(box => (box.GetIconType(), box.numberGUI!.GetNowNumber())));

        Defeat();
        Defeat(DropItemType.WoodBox);
        strip.NextWave(1000, 0, false, false);
        Assert.Equal(0, record.Anniv17GaugeOpenIndex);
        Assert.Equal(2, strip.boxScrs[1].numberGUI!.GetNowNumber());

        // In a battle that is taken up again what waited is open.
        (record.Anniv17GaugeOpenIndex, record.Anniv17GaugeOpenIndexNotYet) = (3, 1);
        strip.Init(1000, 1000, 0, false);
        Assert.Equal((4, 0), (record.Anniv17GaugeOpenIndex, record.Anniv17GaugeOpenIndexNotYet));
    }
}
