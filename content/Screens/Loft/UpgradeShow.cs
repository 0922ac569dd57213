/*
 * Builds the scene of a successful upgrade. Build makes the common stage, text area and plate,
 * then this template adds the swinging hammer, the sparks and the two levels. Values adds the
 * paper on which old and new numbers stand in two columns with a step between them. Tween, sounds
 * and measures are only stored in the component here.
 */
using Vantoria.Content.Rooms;
using static Vantoria.Content.Screens.Bells.RevealParts;

namespace Vantoria.Content.Screens.Loft;

/// <summary>A thing has reached a higher level: a hammer strikes it, and old and new values stand side by side.</summary>
internal static class UpgradeShow
{
    const int ImprovedText = 2095648, Hammer = 2470002;

    public static Template Template { get; } = BattleWindows.Piece("P_UpgradePerform", o =>
    {
        var show = o.With<QorUpgradePerform>();
        var (stage, body, plate) = Build(o, show);
        // Build must have run before this, since it supplies the label that is written to here.
        show.messageLabel.Says(ImprovedText);
        (show.itemOldLevelLabel, show.itemNewLevelLabel, show.tweenNewLevelLabel) = Flap(plate);

        const float z = ToyZ - 130;
        var arm = stage.Child("Arm").At(150, -30, z);
        // The arm turns and the toy hangs off its centre, so the hammer swings in an arc. It
        // covers 98 degrees in .13 seconds, and speeds up towards the blow.
        show.hammer = arm.With<RotationTween>(t =>
        {
            t.From = new(0, 0, -40);
            t.To = new(0, 0, 58);
            t.Duration = .13f;
            t.Method = TweenMethod.EaseIn;
            // Switched off, so that the swing does not start as soon as the scene appears.
            t.Enabled = false;
        });
        show.hammerToy = arm.Child("Toy").At(-70, 90).With<ThingToy>(toy => toy.ThingSize = 190);
        show.hammerItem = Hammer;
        // Ten nearer to the viewer than the hammer, so the sparks fly in front of it.
        show.sparks = Scraps(stage.Child("Sparks").At(0, 60, z - 10), p => Bursts(p, 20, 14, 560));
        (show.strikeSound, show.rankSound) = ("P_SE_Hit_Weak_1", "P_SE_LevelUp");
        Values(show, body.Child("PanelPlace").At(0, 0, WordZ).Both(300, 116, 0, -264));
    });

    static void Values(QorUpgradePerform show, SceneObject place)
    {
        const float w = 440, line = 38, half = w / 2;
        (show.paperRim, show.lineHeight) = (40, line);
        // The paper's pivot is at its top, so a new height moves the lower edge and leaves the
        // lines where they are.
        var panel = place.Child("Panel");
        var paper = panel.Box("paper", 0, 0, w, 170, -10);
        (paper.Pivot, show.paper) = (Pivot.Top, paper);
        // The old column covers -200 to -24 and the new one 18 to 194. The step between them is 26
        // wide around -2, from -15 to 11, and touches neither.
        show.oldLabels = Column("Old", 20 - half, 20, Ink.Soft);
        show.newLabels = Column("New", 18, 23, Ink.Body);
        // One step for each new label, at the same height, so the labels must exist first.
        show.steps = [.. show.newLabels.Select((_, i) => panel.Bit("step", -2, -i * line - 39, 26, 20, name: "Step" + i).Object)];
        show.panel = panel.PopIn(.25f);

        Label[] Column(string name, float x, float size, Ink ink) =>
            [.. Enumerable.Range(0, 3).Select(i => panel.Text(name + i, "", x, -i * line - 39, size, ink, half - 44, pivot: Pivot.Left))];
    }
}
