/*
 * Lays out a stage with a curtain, the words about a skill and the button that pays for its next
 * level, all on the card of a room. Theatre adds the component of the wanted type to the given
 * object, fills its fields from the strips and the footer, and returns it. LiftCurtain is a second
 * step, to be called after the layers of the whole scene have been set.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Loft;

/// <summary>The small theatre that plays the skill of the player's trade, on the card of a room.</summary>
internal static class SkillStage
{
    const float Left = -Room.Inner / 2;

    /// <param name="o">Carries the component.</param>
    public static T Theatre<T>(this Room room, SceneObject o) where T : SkillTheatre
    {
        const float width = Room.Inner - 12, height = 258, middle = 190;
        var theatre = o.With<T>();
        theatre.SkillName = room.Strip("Name", 32).Text("Skill", "", 0, 0, 28, width: width);
        var stage = room.Strip("Stage", middle, middle + 20);
        stage.Box("bar", 0, 0, width + 12, height + 12, -1, "Frame");
        // The touch area has the size of the picture, 12 less each way than the bar around it.
        theatre.PreViewColider = stage.Child("Picture").With<BoxCollider>(area => area.Size = new(width, height, 1));
        theatre.SkillPreviewRss = CharacterHelpScreen.Ticker(room.Strip("Words", middle + height / 2 + 28, middle + height / 2 + 88), width);
        theatre.SkillDetailPrefab = SkillDetailWindow.OverSkill;
        theatre.Curtain = [Half(-1, Pivot.Left), Half(1, Pivot.Right)];

        var foot = room.Footer();
        foot.Button("Detail", Look.Blue, ("In words", "くわしく"), Left + 95, 0, 190, theatre, nameof(theatre.TapSkillDetailButton), 60);
        theatre.LVUPButton = foot.Pay("Learn", Look.Go, 4000083, -Left - 135, 0, 270, "ic_coin", 1, 1, theatre, nameof(theatre.ButtonTap));
        theatre.CostOffPopUp = theatre.LVUPButton.Object.CostOff(-104, -22);
        theatre.CostOffPopUp.Object.Scaled(.66f, .66f);
        // It has the same place as the button that pays, so the two would cover each other if both
        // were visible.
        theatre.Highest = foot.Child("Highest").At(-Left - 135, 0);
        theatre.Highest.Text("Words", ("All learned: this is its strongest form.", "極めました。これがいちばん強い形です。"), 0, 0, 20, Ink.Soft, 260, 2);

        return theatre;

        ScaleTween Half(int side, Pivot pivot)
        {
            const float open = 26;
            // Each half hangs by its outer edge, a margin beyond the picture, because its pivot is
            // on that side. Growing therefore moves the inner edge alone, towards the middle.
            var cloth = stage.Sheet("mat", side * (width / 2 + RoomArt.Margin), 0, open, height, 4, side < 0 ? "CurtainL" : "CurtainR");
            (cloth.Pivot, cloth.Color) = (pivot, Kit.Rgb(0xC8483E));
            var drawn = cloth.Transform.LocalScale;
            // Closed, the left half runs from -(width / 2 + Margin) to +Margin. The right one
            // mirrors it, so they overlap by two margins and leave no gap.
            return cloth.Object.Grows(drawn, drawn with { X = width / 2 + 2 * RoomArt.Margin }, .35f, TweenMethod.EaseInOut);
        }
    }

    /// <summary>It lies over the picture of the theatre, which has a camera of its own. Called once everything else has its layer.</summary>
    public static void LiftCurtain(this SkillTheatre theatre)
    {
        // SetLayerTree on a parent of the curtain would put the halves back on the layer of the
        // rest, hence the separate step.
        foreach (var half in theatre.Curtain)
            half.Object.SetLayerTree((int)Layer.UI2D_2);
    }
}
