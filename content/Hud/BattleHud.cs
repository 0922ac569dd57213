using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>All that lies over the field of a battle. Each part tells the battle that it is there.</summary>
internal static class BattleHud
{
    public static Template Screen() => Author.Template(nameof(QorBattleScene), o =>
    {
        o.With<QorBattleScene>();
        Build(o);
        BattleWindows.AddTo(o);
    });

    public static void Build(SceneObject screen)
    {
        screen.Child("Faces").With<QorCharaIconList>(faces => faces.atlasNameArray = IconSteps.Faces);
        UnitBars.Build(screen);
        DamageNumbers.Build(screen);
        StageStrip.Build(screen);
        BellWheel.Build(screen);
        DressSkills.Build(screen);
        MemberSkills.Build(screen);
        ShotWidgets.Build(screen);
        Balloons.Build(screen);
        Announcements.Build(screen);
        PauseBuffs.AddPool(screen);
        screen.SetLayerTree((int)Layer.UI2D);
        // This lies among the units, and the battle's own eye sees it.
        ShotGuide.Build(screen);
    }
}
