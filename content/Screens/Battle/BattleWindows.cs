using Vantoria.Content.Art;

namespace Vantoria.Content.Screens.Battle;

/// <summary>The windows over a battle. They lie in front of the battle's interface, later ones in front of earlier ones.</summary>
internal static class BattleWindows
{
    /// <summary>The pause button lies among the signs of the battle, the others in front of them.</summary>
    const float ButtonZ = -300, MenuZ = -720, FrontZ = -760;

    public const float MaskZ = -700;

    /// <summary>Puts all of them under an object in design units.</summary>
    public static void AddTo(SceneObject space)
    {
        space.Child("Pause", PauseWindows.Button).At(0, 0, ButtonZ);
        space.Child("MenuMask", PauseWindows.Mask).At(0, 0, MaskZ);
        var lying = space.Child("MenuH", menu => PauseWindows.Menu(menu, upright: false)).At(0, 0, MenuZ).Get<QorBattleMenuGUI>()!.howToPlay!;
        var upright = space.Child("MenuV", menu => PauseWindows.Menu(menu, upright: true)).At(0, 0, MenuZ).Get<QorBattleMenuGUI>()!.howToPlay!;
        (lying.OtherHowToPlay, upright.OtherHowToPlay) = (upright, lying);
        var button = space.GetBelow<QorBattlePauseGUI>()!;
        (button.OtherHowToPlay_H, button.OtherHowToPlay_V) = (lying, upright);
        space.Child("Missions", PauseWindows.Missions).At(0, 0, MenuZ);
        space.Child("Over", LossWindows.Over).At(0, 0, FrontZ);
        space.Child("Continue", LossWindows.Continue).At(0, 0, FrontZ);
        space.Child("Clear", ClearWindow.Build).At(0, 0, FrontZ);
        space.Child("Score", ScoreWindows.Score).At(0, 0, FrontZ);
        space.Child("ScoreBonusesH", gifts => ScoreWindows.Bonuses(gifts, upright: false)).At(0, 0, FrontZ);
        space.Child("ScoreBonusesV", gifts => ScoreWindows.Bonuses(gifts, upright: true)).At(0, 0, FrontZ);
        space.Child("DamageTrial", ScoreWindows.DamageTrial).At(0, 0, FrontZ);
        space.Child("ExtraBoss", OfferWindows.ExtraBoss).At(0, 0, FrontZ);
        space.Child("PaidWave", OfferWindows.PaidWave).At(0, 0, FrontZ);
    }

    /// <summary>Ground under a page that fills the screen, and takes the touches.</summary>
    public static SceneObject Cover(this SceneObject o) => o.Child("Back", back =>
    {
        const float size = 2304;
        back.Back(Backs.Quilt, size, -20);
        back.Child("Touch").At(0, 0, 5).With<BoxCollider>(area => area.Size = new(size, size, 1));
    });

    /// <summary>Something that a window makes while it runs, seen by the same camera.</summary>
    public static Template Piece(string name, Action<SceneObject> build) => Author.Template(name, o =>
    {
        build(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A button with a text in the player's language.</summary>
    public static SceneObject Press(this SceneObject o, string name, Look look, int text, float x, float y, float w, Component target,
        string call, float h = 60)
    {
        var button = o.Button(name, look, text, x, y, w, target, call, h);
        button.GetBelow<Label>(inactive: true)!.Says(text);
        button.With<QorUIButtonSound>(sound => sound.sePath = look is Look.Quiet or Look.Back ? ButtonSounds.No : ButtonSounds.Yes);
        return button;
    }

    /// <summary>A button with the pale one that stands in its place while it cannot be used.</summary>
    public static (Collider Button, SceneObject Cross) Choice(this SceneObject o, string name, Look look, int text, float x, float y, float w,
        Component target, string call)
    {
        var button = o.Press(name, look, text, x, y, w, target, call);
        var cross = o.Child(name + "Off", off =>
        {
            off.Box("btn_quiet", 0, 0, w, 60).Alpha = 0.55f;
            var words = off.Text("Text", text, 0, 3, 24, Ink.White, w - 40);
            words.Says(text).Alpha = 0.6f;
        }).At(x, y).Off();
        return (button.Get<Collider>()!, cross);
    }

    /// <summary>The last step of every window: sets its lists of parts. Only its children are hidden with it.</summary>
    public static void Seal(this QorBattleGUIBase window, params Tweener[] tweens)
    {
        window.myTweens = tweens;
        window.closeStart = true;
        window.Object.SetLayerTree((int)Layer.UI2D);
        window.editorSetup();
    }
}
