using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Results;

namespace Vantoria.Game.Tests.Battle.Hud;

public class StageStripTests
{
    static QorBattleHpAnimation Bar(SceneObject o) => o.Child("Bar").With<QorBattleHpAnimation>(bar =>
        bar.hpSlider = bar.Object.With<Slider>(s => (s.FullSize, s.Value) = (new(100, 10), 1)));

    internal static QorBattleStageGUI Strip(HeadlessRun run) => run.Make<QorBattleStageGUI>(strip =>
    {
        strip.hpGUI = strip.Object.Child("Gauge").With<QorBattleHpGUI>(gauge => gauge.hpAnimation = Bar(gauge.Object));
        strip.hpGUISecondAnimation = Bar(strip.Object);
        strip.boxTransform = strip.Object.Child("Boxes").Transform;
        strip.boxTemplate = Author.Template("Box", o => o.With<QorBattleDropItemDispGUI>(box =>
        {
            box.offsetTransform = o.Child("Offset").Transform;
            box.numberGUI = o.Child("Count").With<QorNumberAnimationGUI>(n => n.label = n.Object.With<Label>());
        }));
    });

    [Fact]
    public void What_a_wave_lost_is_seen_for_a_second()
    {
        using var run = new HeadlessRun();
        var strip = Strip(run);
        run.Frames(1);
        strip.Init(1000, 1000, 0, false);

        strip.AddHp(-300);
        run.Seconds(0.8f);
        strip.AddHp(-300);
        run.Seconds(0.8f);
        Assert.Equal(0.4f, strip.hpGUI!.hpAnimation!.hpSlider!.Value, 0.05f);
        Assert.Equal(1, strip.hpGUISecondAnimation!.hpSlider!.Value);
        run.Seconds(2);
        Assert.Equal(0.4f, strip.hpGUISecondAnimation.hpSlider.Value, 0.01f);

        strip.AddHp(-5000);
        Assert.Equal(0, strip.nowHp);
        strip.AddHp(9000);
        Assert.Equal(1000, strip.nowHp);
    }

    [Fact]
    public void Drops_are_counted_by_kind_and_the_best_come_first()
    {
        using var run = new HeadlessRun();
        var strip = Strip(run);
        run.Frames(1);
        foreach (var drop in (ReadOnlySpan<DropItemType>)
            [DropItemType.WoodBox, DropItemType.ExpWeapon, DropItemType.GoldBox, DropItemType.WoodBox, DropItemType.RainbowBox])
            strip.AddBox(drop);

        Assert.Equal([DropItemType.RainbowBox, DropItemType.GoldBox, DropItemType.WoodBox, DropItemType.ExpWeapon],
            strip.boxScrs.Select(box => box.GetIconType()));
        Assert.Equal([1, 1, 2, 1], strip.boxScrs.Select(box => box.numberGUI!.GetNowNumber()));
    }

    [Fact]
    public void More_kinds_than_fit_are_shown_in_turns()
    {
        using var run = new HeadlessRun();
        var strip = Strip(run);
        run.Frames(1);
        strip.boxWidthH = 100;
        for (var kind = DropItemType.WoodBox; kind <= DropItemType.AncientBox; kind++)
            strip.AddBox(kind);
        Assert.Equal([6, 4], strip.boxDispList.Select(page => page.Count));

        bool[] Shown() => [.. strip.boxScrs.Select(box => box.offsetTransform!.LocalPosition.Y == 0)];
        var first = Shown();
        Assert.Equal(6, first.Count(shown => shown));
        run.Seconds(strip.iconSwitchTime + 0.1f);
        Assert.Equal(first.Select(shown => !shown), Shown());
    }

    [Fact]
    public void News_keeps_clear_of_the_next_name_when_the_device_is_turned()
    {
        using var run = new HeadlessRun();
        var strip = Strip(run);
        strip.exMessageObject = strip.Object.Child("News");
        strip.exMessageTransform = strip.exMessageObject.Transform;
        run.Frames(1);
        strip.ChangeScreenRotation(QorBattleGUIBase.ScreenRotation.H);
        strip.ShowNews("");

        strip.ChangeScreenRotation(QorBattleGUIBase.ScreenRotation.V);
        Assert.Equal(strip.exMessageV, strip.exMessageTransform.LocalPosition.Y);
    }
}
