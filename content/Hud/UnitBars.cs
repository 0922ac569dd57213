/*
 * Lays out the template for the bar over a unit's head and hands it to the manager at the bottom
 * edge of the screen. Build is the entry: it calls Bar, which hangs the name, the hit points and
 * the signs under one object and stores each part in the field of the component that uses it. One
 * table, effects, drives the row of signs on the right as well as the two lists that other code
 * can read, so a new row there reaches all three. The column on the left comes from
 * UnitCounters.Build, which fills further fields of the same bar.
 */
using Vantoria.Content.Screens;
using Vantoria.Content.World;
using Tells = Vantoria.Game.Battle.Hud.Life.RightSideIcon.NumberDisplayType;

namespace Vantoria.Content.Hud;

/// <summary>The bars over the heads: attribute, hit points and name.</summary>
internal static class UnitBars
{
    /// <summary>
    /// Rim counts both sides together: the fill is 13 - 4 = 9 high, which leaves 2 above it and 2
    /// below.
    /// </summary>
    const float Height = 13, Rim = 4;

    /// <summary>In the order in which they stand beside the bar. Code counts on the places of weakened attack and defence.</summary>
    static readonly (BuffType Effect, string Sign, Tells Tells)[] effects =
    [
        (BuffType.Poison, "poison", Tells.RestTurn), (BuffType.DeadlyPoison, "poison", Tells.RestTurn), (BuffType.Stun, "stun", Tells.RestTurn),
        (BuffType.TWCurse, "curse", Tells.RestTurn), (BuffType.Burn, "burn", Tells.RestTurn), (BuffType.Darkness, "dark", Tells.None),
        (BuffType.NotRecoveryHp, "unhealed", Tells.RestTurn), (BuffType.Regenerator, "healing", Tells.RestTurn),
        (BuffType.AttackUp, "attack_up", Tells.RestTurn), (BuffType.CriticalUp, "critical", Tells.RestTurn),
        (BuffType.AttackDown, "attack_down", Tells.RestTurn), (BuffType.DefenceDown, "defence_down", Tells.RestTurn),
        (BuffType.AvoidanceUp, "nimble", Tells.RestTurn), (BuffType.Guard, "guard", Tells.RestTurn), (BuffType.ReduceDamage, "guard", Tells.RestTurn),
        (BuffType.Onmyouji, "ward", Tells.Repeat), (BuffType.SuperOnmyouji, "ward", Tells.Repeat),
        (BuffType.InvalidBadStatus, "ward", Tells.RestTurn), (BuffType.BehemothShield, "defence_up", Tells.Repeat),
        (BuffType.SweetsShield, "sweet", Tells.Repeat), (BuffType.ATField, "field", Tells.Repeat), (BuffType.ATFieldEva, "field", Tells.Repeat),
        (BuffType.CounterShield, "reflect", Tells.RestTurn), (BuffType.Revenge, "reflect", Tells.RestTurn),
        (BuffType.PermanentAttackUp, "power", Tells.Level),
        (BuffType.PermanentDefenceUp, "defence_up", Tells.Level), (BuffType.AccumAttackUp, "power", Tells.Level),
        (BuffType.AccumDefenceUp, "defence_up", Tells.Level), (BuffType.PenetrateUp, "pierce", Tells.RestTurn),
        (BuffType.Faint, "stun", Tells.RestTurn), (BuffType.Hypnosis, "sleep", Tells.RestTurn), (BuffType.HeartBreak, "no_life", Tells.RestTurn),
        (BuffType.ForbidShot, "held", Tells.RestTurn), (BuffType.Resurrection, "life", Tells.RestTurn),
        .. Enumerable.Range(1, Treats.Count).SelectMany(planet => new[]
        {
            (Treats.On(planet), planet == 1 ? "honey" : "treat" + planet, Tells.None),
            (Treats.OfHumbugs(planet), planet == 1 ? "humbug" : "humbug" + planet, Tells.None),
        }),
        (BuffType.Checkmate, "defence_down", Tells.None),
        (BuffType.OneMoreAttack, "again", Tells.None), (BuffType.PowerStarter, "attack_up", Tells.None),
        (BuffType.PowerBooster, "attack_up", Tells.None),
        (BuffType.Explosion, "fuse", Tells.RestTurn), (BuffType.PursuitUpDamage, "clash", Tells.RestTurn),
        (BuffType.IronHeartDamage, "iron_life", Tells.None),
        (BuffType.DowaPowerRateUp, "clash", Tells.RestTurn), (BuffType.DownLock, "held", Tells.RestTurn),
        (BuffType.ReduceAttribute, "guard", Tells.ValueToPercent),
        (BuffType.HighDeadlyPoison, "poison", Tells.RestTurn), (BuffType.NonStopStun, "sleep", Tells.RestTurn),
    ];

    /// <summary>
    /// Read from the table anew at each enumeration, in table order. Several effects share one
    /// sign, as Poison and DeadlyPoison do, so look things up by effect and not by sign.
    /// </summary>
    public static IEnumerable<BuffType> Shown => effects.Select(effect => effect.Effect);

    /// <summary>The same signs, cracked, for effects that break.</summary>
    public static IEnumerable<(BuffType Effect, string Sign)> Broken => effects.Select(effect => (effect.Effect, "gone_" + effect.Sign));

    public static void Build(SceneObject screen)
    {
        var edge = screen.Edge("UnitBars", AnchorSide.Bottom);
        var bars = edge.With<QorBattleHpManagerGUI>();
        bars.panelTransform = edge.Child("Bars").Transform;
        // Only the template is handed over; no unit's bar is made here.
        bars.charaHpTemplate = Bar();
        (bars.topH, bars.topV, bars.plateH) = (146, 370, 62);
        // Stays last, so that it runs with the transform, the template and the three measures
        // already set.
        bars.editorSetup();
    }

    /// <summary>
    /// The panel sits on the template's own object, but all that is drawn hangs under Offset.
    /// Moving that one transform therefore shifts name, bar and marks together, while the object
    /// itself keeps its place.
    /// </summary>
    static Template Bar() => HudKit.Template("UnitBar", o =>
    {
        var gauge = o.With<QorBattleHpGUI>();
        gauge.panel = o.With<Panel>();
        gauge.offsetTransform = o.Child("Offset").Transform;
        var inner = gauge.offsetTransform.Object;
        gauge.nameLabel = inner.Text("Name", "", 0, 20, 19, Ink.Bright);
        gauge.rareLabel = inner.Text("Rare", "", 0, 42, 18, Ink.Number);
        // Replaces the bar of invulnerable units.
        gauge.objectNoDamageIcon = inner.Piece("effect_guard", -42, 20, 24, 24, 3, "Unharmed").Object.Off();
        (gauge.lvDifferenceLow, gauge.lvDifferenceHigh) = (5, 10);
        (gauge.colorLvDifferenceLow, gauge.colorLvDifferenceHigh, gauge.colorThirdForce) = (Kit.Rgb(0xFFD54A), Kit.Rgb(0xFF8A80), Kit.Rgb(0xB8F29A));
        (gauge.colorOwnSide, gauge.colorOtherSide) = (Kit.Rgb(0x6FD25E), Kit.Rgb(0xF0524A));

        // The gauge keeps the animation component, and the parts below are stored on that
        // component rather than on the gauge. Its object is the origin from which they are
        // measured: x = 0 is the left end of the fill.
        var bar = gauge.hpAnimation = inner.Child("Bar").With<QorBattleHpAnimation>();
        var frame = bar.Object.Long("unit_bar", -Rim / 2 - Art.Pictures.HudArt.Margin, 0, 78, Height, 0, "Frame");
        // With the pivot on the left, the x above is the frame's left end and not its middle. It
        // begins half a rim (2) plus the picture's margin before the fill, and a change of width
        // moves only the right end.
        frame.Pivot = Pivot.Left;
        (bar.hpFrame, bar.hpFrameRim) = (frame.Transform, Rim + 2 * Art.Pictures.HudArt.Margin);
        bar.hpSlicedSprite = bar.Object.Fill("Fill", 0, Height - Rim, 0xFFFFFF);
        bar.hpForeground = bar.hpSlicedSprite.Transform;
        bar.smallestSeen = .07f;
        // Has the offset and height of the fill, so that it covers it exactly in height; a change
        // to one is needed in the other too.
        bar.shellCover = bar.Object.Fill("Shell", 0, Height - Rim, 0xF2C690, 2).Transform;
        bar.shellCover.Object.Off();
        // Needs hpForeground, so it comes after the fill. The full size is 80 by 9, and the value
        // 1 starts it full.
        bar.hpSlider = bar.Object.With<Slider>(s => (s.Foreground, s.FullSize, s.Value) = (bar.hpForeground, new(80, Height - Rim), 1));
        // 24 wide around -10, it reaches from -22 to 2 and so overlaps the start of the bar a
        // little. The broken signs of UnitCounters use the same place and size and have to move
        // with it.
        bar.attributeIconSprite = bar.Object.Piece("sign_wood", -10, 0, 24, 24, 3, "Attribute");
        bar.atlas01 = bar.atlas02 = HudKit.Art;

        // 80 is the full width given to the slider, so the row starts where a full bar ends.
        // Change both together.
        bar.rightSideIconRoot = bar.Object.Child("Effects").At(80, 0).Transform;
        // The same step as the 25 in Effect.
        bar.rightSideIconIntervalPosition = new(25, 0, 0);
        // The index is both the place in the array and the place in the row: Stun, with i = 2,
        // stands at 50, which is 130 from the start of the bar.
        bar.rightSideIcons = [.. effects.Select((effect, i) => Effect(bar.rightSideIconRoot.Object, effect, i))];
        UnitCounters.Build(bar);

        // The array is read by position: the third entry is left null on purpose of its place, and
        // the fourth repeats the first picture under a name of its own.
        gauge.attributeUpDown = inner.Child("Relation").With<QorBattleAttributeUpDown>(mark =>
            mark.relationObjects = [Mark(mark, "strong"), Mark(mark, "weak"), null, Mark(mark, "strong", "Multi")]);
    });

    /// <summary>With the turns that it still lasts, or how much of it there is.</summary>
    static RightSideIcon Effect(SceneObject row, (BuffType Effect, string Sign, Tells Tells) effect, int place)
    {
        // The sign stands beside its object, so that the first one clears the end of the bar.
        var icon = row.Child(effect.Effect.ToString()).At(25 * place, 0);
        // Covers 6 to 28 of its object. With a step of 25 the next sign begins at 31, which leaves
        // a gap of 3.
        var picture = icon.Piece("effect_" + effect.Sign, 17, 0, 22, 22, 4, "Sign");
        // Where nothing is counted a number would always be 0.
        var turns = effect.Tells == Tells.None ? null : icon.Number("Turns", 25, -8, 15, Pivot.Center, Ink.Bright);
        // One above the sign's 4, or the two would compete for the same depth.
        if (turns != null)
            turns.label!.Depth = 5;
        // For an effect without a count, such as Darkness, the number field stays null; code that
        // reads it has to allow for that.
        return new()
        {
            m_BuffType = effect.Effect, m_IconObject = icon, m_IconSprite = picture, m_NumberAnimationGUI = turns,
            m_NumberDisplayType = effect.Tells,
        };
    }

    /// <summary>
    /// All marks share one spot and start switched off, so two that are on at once would overlap.
    /// </summary>
    static SceneObject Mark(QorBattleAttributeUpDown mark, string sprite, string? name = null) =>
        mark.Object.Piece(sprite, 58, 22, 22, 22, 3, name).Object.Off();
}
