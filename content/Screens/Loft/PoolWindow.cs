/*
 * Builds the window that asks whether to pour experience from a jar into a thing and then shows
 * the result. Build and BuildTurned fill the same fields of the dialog and differ in the order and
 * the sides of the parts: sections are added to the card one after another, so the order of calls
 * decides the layout. Both places jar, thing and bead, Words adds question and answer, and
 * HammerShow supplies the player's gauge. Jar can also be used alone.
 */
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Upgrade.Pool;

namespace Vantoria.Content.Screens.Loft;

/// <summary>Experience that waits in a jar is given to a thing.</summary>
internal static class PoolWindow
{
    /// <summary>Colours for weapons, accessories, dresses and goods.</summary>
    static readonly int[] colors = [0xE8604A, 0x4FA8E0, 0xE87AB0, 0xF2C23E];

    /// <summary>
    /// Size scales the whole jar, so at .8 its 60 by 76 become 48 by about 61. Count stays unset
    /// here; a caller that wants a number gives the jar a label, as Both does.
    /// </summary>
    public static PoolJar Jar(this SceneObject o, string name, float x, float y, float size) =>
        o.Child(name).At(x, y).Scaled(size, size).With<PoolJar>(jar =>
            (jar.Inside, jar.Colors) = (jar.Object.Bit("jar_in", 0, 0, 60, 76, 4), [.. colors.Select(Kit.Rgb)])).WithGlass();

    /// <summary>Jar and thing face each other, and the player's own gauge lies below both.</summary>
    public static QorItemGrantUpgradeCheckDialog Build(SceneObject o)
    {
        var dialog = o.With<QorItemGrantUpgradeCheckDialog>();
        dialog.Card(o, ("From the jar", "びんから注ぐ"), nameof(dialog.TapCancelButton), card =>
        {
            var row = card.Strip("Thing", 104);
            row.Sheet("tray", 0, 0, card.Inner, 100, -6);
            Both(dialog, row, 46 - card.Inner / 2, 150 - card.Inner / 2, card.Inner / 2 - 16);
            dialog.Player = HammerShow.PlayersGrowth(card.Strip("Player", 62), card.Inner);
            Words(dialog, card);
        });
        return dialog;
    }

    /// <summary>The other way round: with the device in the left hand the buttons above are in reach.</summary>
    public static QorItemGrantUpgradeCheckDialog BuildTurned(SceneObject o)
    {
        var dialog = o.With<QorItemGrantUpgradeCheckDialog>();
        dialog.Card(o, ("From the jar", "びんから注ぐ"), nameof(dialog.TapCancelButton), card =>
        {
            Words(dialog, card);
            dialog.Player = HammerShow.PlayersGrowth(card.Strip("Player", 62), card.Inner);
            var row = card.Strip("Thing", 104);
            // Mirrors jar and thing. The words still get card.Inner - 218, as in Build: with 400
            // inside, the thing is at -144 and the right edge at 90, which leaves 182.
            Both(dialog, row, card.Inner / 2 - 46, 56 - card.Inner / 2, card.Inner / 2 - 110);
        });
        return dialog;
    }

    /// <summary>
    /// The three numbers are x positions from the middle of the row: the centres of jar and thing,
    /// and the right end of the words.
    /// </summary>
    static void Both(QorItemGrantUpgradeCheckDialog dialog, SceneObject row, float jar, float thing, float right)
    {
        const float beside = 52;
        dialog.Jar = row.Jar("Jar", jar, 10, .8f);
        // The amount hangs on the row, not on the jar, so the jar's scale does not shrink it.
        dialog.Jar.Count = row.Text("Amount", "", jar, -38, 17, Ink.Soft, 92);
        dialog.Icon = row.Child("Icon").At(thing, 0).Scaled(.82f, .82f).With<IconPlace>();
        var ribbon = row.Child("Master").At(thing, -42, -60);
        ribbon.Box("ribbon", 0, 0, 114, 40, 7);
        var words = ribbon.Text("Text", 2005247, 0, 3, 18, Ink.Title, 78);
        words.Depth = 8;
        (dialog.Master, dialog.masterSound) = (ribbon.PopIn(), "P_SE_Gift_3");
        // Words and gauge begin 52 right of the thing's centre and fill what is left up to the
        // right end. A thing too near to that end would make the width negative.
        var (left, w) = (thing + beside, right - thing - beside);
        dialog.ItemName = row.Text("Name", "", left, 28, 24, width: w, pivot: Pivot.Left);
        dialog.ItemEXPBar = row.Growth("Learned", left + w / 2, 0, w, 0x5BC466, 0, 0, 20);
        dialog.EXPLabel = row.Text("Numbers", "", right, -27, 18, Ink.Soft, w, pivot: Pivot.Right);
        // The bead flies between the transforms of jar and icon, so both must be set before this
        // point. Its light is off until then.
        dialog.Bead = row.With<LightBead>(bead =>
        {
            (bead.From, bead.To, bead.Height) = (dialog.Jar.Transform, dialog.Icon.Transform, 90);
            bead.Light = row.Child("Bead").At(0, 0, -80).Off();
            bead.Light.Light("halo", 96, 0, 9);
            (bead.leaveSound, bead.dropSound) = ("P_SE_Whoosh_1", "P_SE_Bounce_Felt_1");
        });
    }

    /// <summary>The question, and the result that replaces it.</summary>
    static void Words(QorItemGrantUpgradeCheckDialog dialog, Card card)
    {
        dialog.Text = card.Text("Text", "", 2, 22);
        var place = card.Strip("Place", 132);
        // Question and answer share one strip of fixed height, so exchanging them does not move
        // the rest of the card.
        dialog.Question = place.Child("Question");
        dialog.NotificationCheck = dialog.Question.Check("Quiet", ("Don't ask any more", "次から確認しない"), 0, 38, card.Inner, dialog,
            nameof(dialog.TapNoticeCheckButton));
        dialog.Question.At(0, 0).Child("Buttons").At(0, -34).Buttons(0, 0, card.Inner, dialog,
            ("Cancel", Look.Quiet, 2095176, nameof(dialog.TapCancelButton)),
            ("OK", Look.Go, ("Fill it", "注ぐ"), nameof(dialog.TapOkButton)));
        dialog.Answer = place.Child("Answer");
        dialog.Attack = dialog.Answer.Change("Attack", ("Attack", "攻撃"), 0, 57, card.Inner, 0);
        dialog.HP = dialog.Answer.Change("HP", "HP", 0, 26, card.Inner, 0);
        // After the result this button uses the same handler as Cancel, so that handler must cope
        // with both states.
        dialog.Answer.Button("Done", Look.Go, "OK", 0, -36, 220, dialog, nameof(dialog.TapCancelButton), 64);
    }

    static PoolJar WithGlass(this PoolJar jar)
    {
        // Same size as the contents and one step before them, 5 against 4, so the glass covers
        // what is inside.
        jar.Object.Bit("jar", 0, 0, 60, 76, 5);
        return jar;
    }
}
