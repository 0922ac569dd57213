using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>The bars over the heads: attribute, hit points and name.</summary>
internal static class UnitBars
{
    const float Height = 13, Rim = 4;

    /// <summary>In the order in which they stand beside the bar. Code counts on the places of weakened attack and defence.</summary>
    static readonly (BuffType Effect, string Sign)[] effects =
    [
        (BuffType.Poison, "poison"), (BuffType.DeadlyPoison, "poison"), (BuffType.Stun, "stun"), (BuffType.Curse, "curse"), (BuffType.Burn, "burn"),
        (BuffType.Darkness, "dark"), (BuffType.NotRecoveryHp, "unhealed"), (BuffType.Regenerator, "healing"), (BuffType.AttackUp, "attack_up"),
        (BuffType.CriticalUp, "critical"), (BuffType.AttackDown, "attack_down"), (BuffType.DefenceDown, "defence_down"), (BuffType.AvoidanceUp, "nimble"),
    ];

    public static void Build(SceneObject screen)
    {
        var edge = screen.Edge("UnitBars", AnchorSide.Bottom);
        var bars = edge.With<QorBattleHpManagerGUI>();
        bars.panelTransform = edge.Child("Bars").Transform;
        bars.charaHpTemplate = Bar();
        bars.editorSetup();
    }

    static Template Bar() => HudKit.Template("UnitBar", o =>
    {
        var gauge = o.With<QorBattleHpGUI>();
        gauge.panel = o.With<Panel>();
        gauge.offsetTransform = o.Child("Offset").Transform;
        var inner = gauge.offsetTransform.Object;
        gauge.nameLabel = inner.Text("Name", "", 0, 20, 19, Ink.White);
        gauge.rareLabel = inner.Text("Rare", "", 0, 42, 18, Ink.Number);
        (gauge.lvDifferenceLow, gauge.lvDifferenceHigh) = (5, 10);
        (gauge.colorLvDifferenceLow, gauge.colorLvDifferenceHigh, gauge.colorThirdForce) = (Kit.Rgb(0xFFD54A), Kit.Rgb(0xFF8A80), Kit.Rgb(0xB8F29A));
        (gauge.colorOwnSide, gauge.colorOtherSide) = (Kit.Rgb(0x6FD25E), Kit.Rgb(0xF0524A));

        var bar = gauge.hpAnimation = inner.Child("Bar").With<QorBattleHpAnimation>();
        var frame = bar.Object.Long("unit_bar", -Rim / 2 - Art.Pictures.HudArt.Margin, 0, 78, Height, 0, "Frame");
        frame.Pivot = Pivot.Left;
        (bar.hpFrame, bar.hpFrameRim) = (frame.Transform, Rim + 2 * Art.Pictures.HudArt.Margin);
        bar.hpSlicedSprite = bar.Object.Fill("Fill", 0, Height - Rim, 0xFFFFFF);
        bar.hpForeground = bar.hpSlicedSprite.Transform;
        bar.hpSlider = bar.Object.With<Slider>(s => (s.Foreground, s.FullSize, s.Value) = (bar.hpForeground, new(80, Height - Rim), 1));
        bar.attributeIconSprite = bar.Object.Piece("sign_wood", -10, 0, 24, 24, 3, "Attribute");
        bar.atlas01 = bar.atlas02 = HudKit.Art;

        bar.rightSideIconRoot = bar.Object.Child("Effects").At(80, 0).Transform;
        bar.rightSideIconIntervalPosition = new(25, 0, 0);
        bar.rightSideIcons = [.. effects.Select((effect, i) => Effect(bar.rightSideIconRoot.Object, effect.Effect, effect.Sign, i))];

        gauge.attributeUpDown = inner.Child("Relation").With<QorBattleAttributeUpDown>(mark =>
            mark.relationObjects = [Mark(mark, "strong"), Mark(mark, "weak"), null, Mark(mark, "strong", "Multi")]);
    });

    /// <summary>With the turns that it still lasts.</summary>
    static RightSideIcon Effect(SceneObject row, BuffType effect, string sign, int place)
    {
        // The sign stands beside its object, so that the first one clears the end of the bar.
        var icon = row.Child(effect.ToString()).At(25 * place, 0);
        var picture = icon.Piece("effect_" + sign, 17, 0, 22, 22, 4, "Sign");
        var turns = icon.Number("Turns", 25, -8, 15, Pivot.Center);
        turns.label!.Depth = 5;
        return new()
        {
            m_BuffType = effect, m_IconObject = icon, m_IconSprite = picture, m_NumberAnimationGUI = turns,
            m_NumberDisplayType = RightSideIcon.NumberDisplayType.RestTurn,
        };
    }

    static SceneObject Mark(QorBattleAttributeUpDown mark, string sprite, string? name = null) =>
        mark.Object.Piece(sprite, 58, 22, 22, 22, 3, name).Object.Off();
}
